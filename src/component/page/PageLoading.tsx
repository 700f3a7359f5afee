import { StyleSheet } from 'react-native'
import { Spinner } from '@/component/base/Spinner'

/** Turns over a page that is on its way. */
export const PageLoading = () => <Spinner style={styles.cover} />

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
