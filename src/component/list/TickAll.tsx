/*
 * Draws a labelled checkbox that holds no state: the picture and `aria-checked` both follow
 * `ticked`, and a tap only calls `press`. `TickBar` works out whether everything is ticked and
 * what a tap then sets or clears.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

/** "全选": stands beside the buttons under a list whose rows are ticked. */
export const TickAll = ({ ticked, press }: { ticked: boolean; press: () => void }) => (
  <PressArea role="checkbox" aria-checked={ticked} style={styles.all} onPress={press}>
    <Picture name={ticked ? 'ticked' : 'unticked'} width={18} />
    <Text style={styles.text}>全选</Text>
  </PressArea>
)

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  text: { fontSize: 15, color: Color.rowText },
})
