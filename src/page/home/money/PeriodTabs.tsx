/*
 * Draws a row of tabs and reports the index of the one pressed. It keeps no state: the mark moves
 * when the parent passes another `chosen`, so a press that only navigates leaves it in place.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'

interface PeriodTabsProps {
  /**
   * Names serve as React keys and must differ from each other.
   */
  names: readonly string[]
  /**
   * An index outside `names` marks no tab.
   */
  chosen: number
  /**
   * Called for the chosen tab too, so pressing it again can serve as a reload.
   */
  choose: (index: number) => void
}

/** Names over a line, each with a mark on it. */
export const PeriodTabs = ({ names, chosen, choose }: PeriodTabsProps) => (
  <View role="tablist" style={styles.row}>
    <View style={styles.line} />
    {names.map((name, index) => (
      <PressArea
        key={name}
        role="tab"
        aria-selected={index === chosen}
        style={styles.tab}
        onPress={() => choose(index)}
      >
        <Text style={[styles.name, index === chosen && styles.chosen]}>{name}</Text>
        <View style={styles.place}>
          <View style={index === chosen ? styles.dot : styles.circle} />
        </View>
      </PressArea>
    ))}
  </View>
)

/**
 * The line fills 7 to 8 above the bottom, and `place` is 15 high there, so marks of either size
 * are centred on it at 7.5.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 54 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 7, height: 1, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  name: { fontSize: 14, lineHeight: 26, color: 'rgba(255, 255, 255, 0.8)' },
  chosen: { ...bold, fontSize: 18, color: 'white' },
  place: { height: 15, justifyContent: 'center' },
  circle: { width: 5, height: 5, borderRadius: 3, backgroundColor: 'white' },
  dot: {
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 3.5,
    borderColor: 'white',
    backgroundColor: '#ffb02e',
    boxShadow: '0 0 6px rgba(255, 255, 255, 0.7)',
  },
})
