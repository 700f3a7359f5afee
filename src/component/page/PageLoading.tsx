import { ActivityIndicator, StyleSheet } from 'react-native'
import { Color } from '@/service/Color'

/** Turns over a page that is on its way. */
export const PageLoading = () => <ActivityIndicator size="small" color={Color.grayColor} style={styles.cover} />

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
