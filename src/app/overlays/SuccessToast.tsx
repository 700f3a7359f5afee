/*
 * Draws a success message, or just its icon, in a dark box near the middle of the window.
 * `FadeToast` holds the text and the timing, and the `ref` passes straight through to it.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { FadeToast } from '@/component/base/FadeToast'
import type { ToastHandle } from '@/component/base/FadeToast'
import { Text } from '@/component/base/Text'

export function SuccessToast({ ref }: { ref?: Ref<ToastHandle> }) {
  return (
    <FadeToast ref={ref} lasts={1500} style={styles.band}>
      {(text) => (
        <View style={styles.box}>
          <Picture name="toast_success" width={34} />
          {Boolean(text) && <Text style={styles.text}>{text}</Text>}
        </View>
      )}
    </FadeToast>
  )
}

/**
 * With the icon alone, the content would measure 34 + 2 × 12 = 58 by 34 + 2 × 14 = 62, so the
 * minimum sizes make the box an 80 by 80 square. Longer texts wrap once the box is 180 wide.
 */
const styles = StyleSheet.create({
  // The lower edge lies 80 below the middle of the window.
  band: { position: 'absolute', left: 0, right: 0, bottom: '50%', marginBottom: -80, alignItems: 'center' },
  box: {
    minWidth: 80,
    maxWidth: 180,
    minHeight: 80,
    paddingHorizontal: 12,
    paddingVertical: 14,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 10,
    borderRadius: 5,
    backgroundColor: '#4d4a4e',
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: 'white' },
})
