import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'

interface NodeCheckBoxProps<Data extends { name: string }> {
  check: boolean
  data: Data
  /** Hears every tap, whether it sets or takes the mark. Without it the mark only shows. */
  checkBoxPress?: (data: Data) => void
}

/** People tap the name as well: the press reaches to the row's left edge, wherever that is. */
const wholeRow = { left: 2000 }

/** The mark at the right end of a row, in organization trees and rosters. The page says who is marked. */
export const NodeCheckBox = <Data extends { name: string }>({
  check,
  data,
  checkBoxPress,
}: NodeCheckBoxProps<Data>) => (
  <PressArea
    role="checkbox"
    aria-checked={check}
    aria-label={data.name}
    disabled={!checkBoxPress}
    hitSlop={checkBoxPress && wholeRow}
    style={styles.box}
    onPress={() => checkBoxPress?.(data)}
  >
    <Picture name={check ? 'ticked' : 'unticked'} width={15} />
  </PressArea>
)

const styles = StyleSheet.create({
  box: { width: 40, height: 45, marginRight: 15, alignItems: 'center', justifyContent: 'center' },
})
