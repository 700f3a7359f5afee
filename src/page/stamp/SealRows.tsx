/*
 * Lists the names from `sealNames` as rows that work like checkboxes. The ticks belong to the
 * caller: a press hands `change` the new list from `toggled`, and the row looks different once
 * that list comes back as `ticked`.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { sealNames, toggled } from './seals'

interface SealRowsProps {
  ticked: readonly string[]
  /**
   * Gets the complete list after the press, not just the name that was pressed, so the caller can
   * store it as it is.
   */
  change: (ticked: string[]) => void
  /** The height of a row. */
  height: number
}

/** The company's seals, to be ticked. */
export const SealRows = ({ ticked, change, height }: SealRowsProps) => (
  <View style={styles.rows}>
    {sealNames.map((name) => {
      // Compared by name, so a ticked name that isn't in `sealNames` has no row here.
      const isTicked = ticked.includes(name)
      return (
        <PressRow
          key={name}
          role="checkbox"
          aria-checked={isTicked}
          style={[styles.row, { height }]}
          onPress={() => change(toggled(ticked, name))}
        >
          <Text style={styles.name}>{name}</Text>
          {isTicked ? (
            <Picture name="ticked" width={22} color={Color.themeColor} />
          ) : (
            <Picture name="unticked" width={22} />
          )}
        </PressRow>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  rows: { backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
  },
  name: { fontSize: 14, lineHeight: 20, color: Color.text },
})
