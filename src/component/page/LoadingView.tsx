/*
 * Lays an opaque cover with a spinner and a text over its parent while isVisible is set.
 */
import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

/** Covers the area of its parent until the first answer. */
export function LoadingView({ isVisible = false, info = '' }: { isVisible?: boolean; info?: string }) {
  if (!isVisible) return null
  return (
    <View style={styles.cover}>
      <Spinner />
      <Text style={styles.info}>{info}</Text>
    </View>
  )
}

/**
 * Placed absolutely, the cover takes its size from the parent and does not move the content beside
 * it.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center', backgroundColor: 'white' },
  info: { marginTop: 10, fontSize: 14, color: Color.grayColor },
})
