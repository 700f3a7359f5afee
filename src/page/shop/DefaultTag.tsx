/*
 * Draws the small red 默认 label that the address card on the order page shows while its address has
 * isDefault set.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

/** Marks the address that orders begin with. */
export const DefaultTag = () => (
  <View style={styles.tag}>
    <Text style={styles.text}>默认</Text>
  </View>
)

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 5, borderRadius: 3, backgroundColor: Color.red },
  text: { fontSize: 11, lineHeight: 16, color: 'white' },
})
