import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'

interface NodeCheckBoxProps<Data extends { name: string }> {
  /** The mark at first. Later the box keeps its own. */
  check?: boolean
  data: Data
  /** Hears every tap, whether it sets or takes the mark. */
  checkBoxPress: (data: Data) => void
}

/** The mark at the right end of a row, in organization trees and rosters. */
export function NodeCheckBox<Data extends { name: string }>({
  check = false,
  data,
  checkBoxPress,
}: NodeCheckBoxProps<Data>) {
  const [checked, setChecked] = useState(check)
  const press = () => {
    setChecked(!checked)
    checkBoxPress(data)
  }
  return (
    <PressArea role="checkbox" aria-checked={checked} aria-label={data.name} style={styles.box} onPress={press}>
      <Picture name={checked ? 'ticked' : 'unticked'} width={15} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  box: { width: 40, height: 45, marginRight: 15, alignItems: 'center', justifyContent: 'center' },
})
