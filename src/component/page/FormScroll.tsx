import type { Ref } from 'react'
import { Platform, ScrollView, StyleSheet } from 'react-native'
import type { ScrollViewProps } from 'react-native'

/** Scrolls rows and inputs as a whole. A tap beside an input reaches what it meets, with the keyboard still up. */
export const FormScroll = (scroll: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    style={styles.scroll}
    keyboardShouldPersistTaps="always"
    // The browser also scrolls by itself, to bring an input into sight.
    keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
    {...scroll}
  />
)

const styles = StyleSheet.create({
  scroll: { flex: 1 },
})
