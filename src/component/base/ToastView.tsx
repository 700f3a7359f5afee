import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { FadeToast } from './FadeToast'
import type { ToastHandle } from './FadeToast'
import { medium } from './fonts'
import { Text } from './Text'

/**
 * A short message near the lower edge of whatever holds it. The app's own shows what `Tool.showToast` is given, and
 * ends the typing. Where that has to go on stands another one.
 */
export function ToastView({ ref }: { ref?: Ref<ToastHandle> }) {
  return (
    <FadeToast ref={ref} lasts={3000} style={styles.band}>
      {(text) => (
        <View style={styles.box}>
          <Text style={styles.text} numberOfLines={6}>
            {text}
          </Text>
        </View>
      )}
    </FadeToast>
  )
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 100, alignItems: 'center' },
  // Not the text's own: the browser would draw the lines left out in it.
  box: {
    maxWidth: '100%',
    paddingVertical: 15,
    paddingHorizontal: 30,
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.67)',
  },
  text: { fontSize: 14, lineHeight: 20, color: 'white', ...medium },
})
