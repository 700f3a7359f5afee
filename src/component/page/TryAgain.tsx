import { StyleSheet } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface TryAgainProps {
  reload: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/**
 * Stands in place of figures that did not come, where those of another choice must not stay, and asks for them again.
 */
export const TryAgain = ({ reload, style, textStyle }: TryAgainProps) => (
  <PressArea style={[styles.area, style]} onPress={reload}>
    <Text style={[styles.text, textStyle]}>没有加载出来，点击重新加载</Text>
  </PressArea>
)

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: Color.quietGray },
})
