/*
 * Puts a switch with an optional text at the end of a form row. The row owns the position, and its
 * parent learns of changes through onClick but cannot move the switch later by passing another
 * value.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Text } from '@/component/base/Text'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { RowFrame } from '@/component/row/RowFrame'
import { Color } from '@/service/Color'

interface SwitchFormRowProps {
  name: string
  nameColor?: string
  isRequest?: boolean
  /** Stands before the switch. */
  subTitle?: string
  /** How the switch stands at first; the row keeps it from then on. */
  value?: boolean
  /**
   * Receives the new position. It runs on each toggle but not for the starting value, which the
   * parent already knows.
   */
  onClick?: (isOn: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A row that is switched on and off. */
export function SwitchFormRow({ name, nameColor = Color.grayText, value = false, ...row }: SwitchFormRowProps) {
  const [isOn, setIsOn] = useState(value)
  const toggle = (next: boolean) => {
    setIsOn(next)
    row.onClick?.(next)
  }
  return (
    <RowFrame name={name} nameStyle={{ color: nameColor }} isRequest={row.isRequest} line="whole" style={row.style}>
      <View style={styles.end}>
        <Text style={styles.subtitle}>{row.subTitle}</Text>
        <ToggleSwitch label={name} value={isOn} onValueChange={toggle} />
      </View>
    </RowFrame>
  )
}

/**
 * The end block fills the width beside the name and pushes its text and switch to the right.
 */
const styles = StyleSheet.create({
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  subtitle: { fontSize: 14, color: Color.quietGray },
})
