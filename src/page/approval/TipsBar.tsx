/*
 * Shows a centred white text on a coloured band, marked as an alert for accessibility. An
 * undefined or empty `tips` renders nothing, so callers needn't check it first.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'

/** A warning over the whole width. */
export const TipsBar = ({ tips }: { tips?: string }) =>
  tips ? (
    <View role="alert" style={styles.band}>
      <Text style={styles.text}>{tips}</Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  band: { paddingVertical: 8, paddingHorizontal: 15, backgroundColor: '#FF9E94' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: 'white' },
})
