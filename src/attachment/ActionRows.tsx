/*
 * Draws a list of title and handler pairs as one block of buttons, in the order given. The block
 * keeps no state: a press goes straight to the handler of its pair, and `strong` turns all titles
 * bold at once.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'

interface ActionRowsProps {
  /**
   * Titles serve as React keys, so two rows of one block must not share a title.
   */
  rows: readonly (readonly [title: string, press: () => void])[]
  /** For "取消", which stands by itself. */
  strong?: boolean
}

/** White rounded rows that float over the page. */
export const ActionRows = ({ rows, strong }: ActionRowsProps) => (
  <View style={styles.group}>
    {rows.map(([title, press], index) => (
      <TextButton
        key={title}
        title={title}
        onPress={press}
        activeOpacity={0.6}
        bgStyle={[styles.row, index > 0 && styles.line]}
        textStyle={[styles.text, strong && bold]}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  group: { borderRadius: 14, overflow: 'hidden', backgroundColor: 'white' },
  row: { height: 60 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#d5d8e0' },
  text: { fontSize: 18, color: Color.themeColor },
})
