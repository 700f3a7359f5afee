/*
 * Draws a failure message under an icon in a dark box near the middle of the window. `FadeToast`
 * holds the text and the timing; the `ref` passes straight through to it, so callers work with its
 * handle.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { FadeToast } from '@/component/base/FadeToast'
import type { ToastHandle } from '@/component/base/FadeToast'
import { Text } from '@/component/base/Text'

export function ErrorToast({ ref }: { ref?: Ref<ToastHandle> }) {
  return (
    <FadeToast ref={ref} lasts={1500} style={styles.band}>
      {(text) => (
        <View style={styles.box}>
          <Picture name="toast_error" width={34} />
          <Text style={styles.text} numberOfLines={6}>
            {text}
          </Text>
        </View>
      )}
    </FadeToast>
  )
}

/**
 * The band leaves 20 free on both sides, and the box may grow to its full width.
 */
const styles = StyleSheet.create({
  // The lower edge lies 80 below the middle of the window.
  band: { position: 'absolute', left: 20, right: 20, bottom: '50%', marginBottom: -80, alignItems: 'center' },
  box: { maxWidth: '100%', alignItems: 'center', gap: 10, padding: 25, borderRadius: 5, backgroundColor: '#4d4a4e' },
  text: { fontSize: 14, textAlign: 'center', color: 'white' },
})
