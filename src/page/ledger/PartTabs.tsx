/*
 * Draws a row of tabs and reports the index of the pressed one; the choice itself is kept by the
 * caller.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface PartTabsProps {
  /**
   * The titles also serve as keys, so they have to differ from one another.
   */
  titles: readonly string[]
  chosen: number
  choose(index: number): void
}

/** Which amount the rows of a ledger show. */
export const PartTabs = ({ titles, chosen, choose }: PartTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {titles.map((title, index) => {
      // Bold text and the coloured underline both follow from this. The underline is rendered for
      // unchosen tabs too, just without a colour, and its absolute position keeps it from moving
      // the text.
      const isChosen = index === chosen
      return (
        <PressArea key={title} role="tab" aria-selected={isChosen} style={styles.tab} onPress={() => choose(index)}>
          <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
          <View style={[styles.line, isChosen && styles.shown]} />
        </PressArea>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', alignSelf: 'stretch' },
  tab: { width: 74, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: Color.quietGray },
  chosen: { ...bold, fontSize: 16, color: Color.themeColor },
  line: { position: 'absolute', bottom: 4, width: 45, height: 2 },
  shown: { backgroundColor: Color.themeColor },
})
