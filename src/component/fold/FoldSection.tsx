import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { FoldPanel } from './FoldPanel'
import type { FoldPanelProps } from './FoldPanel'

/** A folding panel with a coloured bar before its title: the sections of the invoice forms. */
export const FoldSection = (props: FoldPanelProps & { style?: StyleProp<ViewStyle> }) => (
  <FoldPanel {...props} headStyle={styles.head} mark={<View style={styles.mark} />} />
)

const styles = StyleSheet.create({
  head: { paddingLeft: 15 },
  mark: { width: 4, height: 15, marginRight: 10, borderRadius: 2, backgroundColor: Color.themeColor },
})
