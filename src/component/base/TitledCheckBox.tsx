/*
 * Shows a tick box that keeps its own mark, so a press shows at once, whether or not the holder
 * answers with a new `check`. The mark also follows a changed `check` and the handle's `setCheck`;
 * only a press calls `checkBoxPress`.
 */
import { useImperativeHandle, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from './PressArea'

export interface TitledCheckBoxHandle {
  /** Sets the mark without telling the holder. */
  setCheck(check: boolean): void
}

interface TitledCheckBoxProps {
  ref?: Ref<TitledCheckBoxHandle>
  check?: boolean
  checkBoxPress: (check: boolean) => void
  renderTitle?: () => ReactNode
  style?: StyleProp<ViewStyle>
}

export function TitledCheckBox({ ref, check = false, checkBoxPress, renderTitle, style }: TitledCheckBoxProps) {
  const [checked, setChecked] = useState(check)
  const [given, setGiven] = useState(check)
  // Compared with the last `check`, not with the mark: after a press `checked` is true while
  // `check` and `given` are still false, and drawing again doesn't undo it. `given` has to be set
  // here, or this would repeat without end.
  if (check !== given) {
    setGiven(check)
    setChecked(check)
  }
  // React keeps a state setter the same, so the handle never needs renewing.
  useImperativeHandle(ref, () => ({ setCheck: setChecked }), [])
  const press = () => {
    setChecked(!checked)
    checkBoxPress(!checked)
  }
  return (
    <PressArea role="checkbox" aria-checked={checked} style={[styles.row, style]} onPress={press}>
      <Picture name={checked ? 'ticked' : 'unticked'} width={16} style={styles.box} />
      {renderTitle?.()}
    </PressArea>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  box: { marginLeft: 15 },
})
