import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native'
import { Color } from '@/service/Color'
import { log } from '@/service/log'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { Tool } from '@/service/Tool'
import { amountText } from './amountText'
import { CommitInput } from './CommitInput'

export interface AmountFieldHandle {
  /** Shows the amount without telling the holder. */
  setValue(amount?: Amount): void
}

/** What both amount rows take. */
export interface AmountRowProps {
  ref?: Ref<AmountFieldHandle>
  name?: string
  placeHolder?: string
  /** A new one takes the place of the amount, but not while the user types. */
  defaultValue?: Amount
  onChangeText?: (text: string) => void
  /** Nothing and 0 set no limit. */
  maxAmount?: Amount
  nameColor?: string
  isRequest?: boolean
  noBottonLine?: boolean
}

type Shown = Omit<AmountRowProps, 'nameColor' | 'isRequest' | 'noBottonLine'>

interface AmountFieldProps extends Shown {
  /** How the user is told the limit. */
  showMax: (maxAmount: Amount) => string
  placeholderTextColor?: string
  keyboardType?: KeyboardTypeOptions
  style?: StyleProp<TextStyle>
  onEndEditing?: (held: string) => void
}

/** The input of both amount rows. It shows two decimals, and while the user is in it what was typed. */
export function AmountField({
  ref,
  name,
  placeHolder,
  placeholderTextColor,
  defaultValue = '',
  onChangeText,
  maxAmount,
  showMax,
  keyboardType = 'decimal-pad',
  style,
  onEndEditing,
}: AmountFieldProps) {
  const [held, setHeld] = useState(String(defaultValue ?? ''))
  const [given, setGiven] = useState(defaultValue)
  const [editing, setEditing] = useState(false)
  if (!Object.is(defaultValue, given)) {
    setGiven(defaultValue)
    if (!editing) setHeld(String(defaultValue ?? ''))
  }
  useImperativeHandle(ref, () => ({ setValue: (amount) => setHeld(String(amount ?? '')) }), [])

  // The Tab key marks the whole amount, so that what is typed takes its place. The browser forgets the mark when the
  // text loses its decimals.
  const marked = useRef<HTMLInputElement>(null)
  useLayoutEffect(() => {
    if (editing) marked.current?.select()
    marked.current = null
  }, [editing])

  const take = (text: string) => {
    setHeld(text)
    onChangeText?.(text)
  }
  const change = (typed: string) => {
    const text = amountText(typed)
    if (text === null) return
    const limit = Number(toDecimal2(maxAmount)) || Infinity
    if (parseFloat(text) > limit) {
      Tool.showToast(`最大金额为：${showMax(maxAmount)}元`)
      log('超过最大金额')
      // An amount that was above the limit before can be brought down digit by digit.
      if (!(parseFloat(text) < parseFloat(held))) return
    }
    take(text)
  }
  const leave = () => {
    // "12." and a lone "-" were only the beginning of an amount.
    const finished = toDecimal2(held) && held.replace(/\.$/, '')
    setEditing(false)
    if (finished !== held) take(finished)
    onEndEditing?.(finished)
  }
  return (
    <CommitInput
      value={editing ? held : toDecimal2(held)}
      onChangeText={change}
      onFocus={(input) => {
        marked.current = wholeMarked(input)
        setEditing(true)
      }}
      onEndEditing={leave}
      placeholder={placeHolder}
      placeholderTextColor={placeholderTextColor}
      keyboardType={keyboardType}
      aria-label={name}
      style={[styles.input, style]}
    />
  )
}

/** Answers the input when all of its text is marked. Phones tell no mark at this moment. */
function wholeMarked(input: unknown) {
  const element = input as Partial<HTMLInputElement> | null
  const isWhole = element?.value && element.selectionStart === 0 && element.selectionEnd === element.value.length
  return isWhole ? (element as HTMLInputElement) : null
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    alignSelf: 'stretch',
    marginLeft: 5,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: 16,
    textAlign: 'right',
    color: Color.rowText,
  },
})
