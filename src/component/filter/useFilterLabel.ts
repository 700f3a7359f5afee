import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Tool } from '@/service/Tool'

export interface FilterLabelHandle {
  /** Says whether the label's menu is open. */
  setSelected(selected: boolean): void
  /** Shows the chosen value in place of the title; an empty one brings the title back. */
  setSelectValue(value: string): void
}

export interface FilterLabelProps {
  ref?: Ref<FilterLabelHandle>
  title: string
  selected?: boolean
  onPress: () => void
  bgStyle?: StyleProp<ViewStyle>
}

/** What the labels of all filter strips remember; they differ in their looks. */
export function useFilterLabel({ ref, title, selected = false }: FilterLabelProps) {
  const [isOpen, setSelected] = useState(selected)
  const [value, setSelectValue] = useState('')
  useImperativeHandle(ref, () => ({ setSelected, setSelectValue }), [])
  const isNamed = !Tool.isEmptyString(value)
  return { isOpen, isNamed, text: isNamed ? value : title }
}
