import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

/** Says in a picture and a few words that there is nothing to show. */
export const EmptyView = ({ text = '暂无数据', style }: { text?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.view, style]}>
    <Picture name="no_data" width={187} height={155} />
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  view: { justifyContent: 'center', alignItems: 'center', paddingHorizontal: 50 },
  text: { fontSize: 16, textAlign: 'center', color: Color.grayText },
})
