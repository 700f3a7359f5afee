/*
 * Runs the amount rows as a user would: focus, whole texts, blur. `open` draws a row inside
 * `Form`, which feeds each amount back as `defaultValue`, and returns the steps together with
 * `heard`, the record of what the holder was told. Limits show up as calls of the shared `toast`
 * spy.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Platform } from 'react-native'
import type { Amount } from '@/service/money'
import { Tool } from '@/service/Tool'
import { AmountInputRow } from './AmountInputRow'
import { PlainAmountInputRow } from './PlainAmountInputRow'

const toast = jest.spyOn(Tool, 'showToast').mockImplementation(() => {})
// Forgets the calls but keeps the silent implementation, so each test counts its own toasts.
beforeEach(() => toast.mockClear())
jest.spyOn(console, 'log').mockImplementation(() => {})

type Row = typeof AmountInputRow | typeof PlainAmountInputRow

/** A form that hands every amount back to its row, as forms do. */
function Form({ Row, start, max, heard }: { Row: Row; start?: Amount; max?: Amount; heard: (text: string) => void }) {
  const [amount, setAmount] = useState(start)
  const change = (text: string) => {
    heard(text)
    setAmount(text)
  }
  return <Row name="金额" defaultValue={amount} maxAmount={max} onChangeText={change} />
}

function open(Row: Row, { start, max }: { start?: Amount; max?: Amount } = {}) {
  const heard = jest.fn()
  render(<Form Row={Row} start={start} max={max} heard={heard} />)
  const field = () => screen.getByLabelText('金额')
  return {
    heard,
    field,
    // The focus must come first: only while editing does the field show the raw text. Each text
    // replaces the whole content.
    type(...texts: string[]) {
      fireEvent(field(), 'focus')
      for (const text of texts) fireEvent.changeText(field(), text)
    },
    leave: () => fireEvent(field(), 'blur'),
  }
}

describe.each([
  ['AmountInputRow', AmountInputRow, '最大金额为：500.00元'],
  ['PlainAmountInputRow', PlainAmountInputRow, '最大金额为：500元'],
])('%s', (_name, Row, maxText) => {
  test('shows what was typed while the user is in it, then two decimals', () => {
    const { field, type, leave, heard } = open(Row)
    type('12.345')
    expect(field().props.value).toBe('12.34')
    type('12.')
    leave()
    expect(field().props.value).toBe('12.00')
    expect(heard).toHaveBeenLastCalledWith('12')
  })

  // 500 equals the limit and passes. The other two each bring a toast and never reach `heard`.
  test('keeps the amount when the new one is above the maximum', () => {
    const { field, type, heard } = open(Row, { max: 500 })
    type('500', '501', '500..9')
    expect(field().props.value).toBe('500')
    expect(heard.mock.calls).toEqual([['500']])
    expect(toast.mock.calls).toEqual([[maxText], [maxText]])
  })

  // 1234 is still above 500 but below the 12345 held, so it is taken; 123 is then within the
  // limit.
  test('an amount above the maximum from the start can be brought down', () => {
    const { field, type } = open(Row, { start: 12345, max: 500 })
    type('1234', '123')
    expect(field().props.value).toBe('123')
  })

  // No `Form` here: the test is the holder. The 7 arrives during editing, so the held 6 stays,
  // without decimals.
  test('the holder changes the amount, but not under the hands of the user', () => {
    render(<Row name="金额" defaultValue={5} />)
    const field = () => screen.getByLabelText('金额').props.value as string
    screen.rerender(<Row name="金额" defaultValue={6} />)
    expect(field()).toBe('6.00')
    fireEvent(screen.getByLabelText('金额'), 'focus')
    screen.rerender(<Row name="金额" defaultValue={7} />)
    expect(field()).toBe('6')
  })
})

// `half` is how the region writes 0.5. Where the comma counts as a point, 5 follows "12.";
// otherwise it follows "12" and gives 125.
test.each([
  ['a German Android phone', 'android', '0,5', '12.5'],
  ['a German iPhone in Chinese', 'ios', '0.5', '12.5'],
  ['a Chinese phone', 'android', '0.5', '125'],
] as const)('on %s the comma of the keyboard is what it is there', (_phone, os, half, amount) => {
  const system = jest.replaceProperty(Platform, 'OS', os)
  const region = jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValue(half)
  const { field, type } = open(AmountInputRow)
  type('12', '12,')
  type(`${field().props.value}5`)
  expect(field().props.value).toBe(amount)
  type('1,234.50')
  expect(field().props.value).toBe('1234.50')
  system.restore()
  region.mockRestore()
})

// Without `minAmount` the bound is 0: 0 itself is too little, an empty field isn't checked.
test.each([
  ['0', ['金额应大于0']],
  ['', []],
  ['0.01', []],
])('leaving an amount of %p says %p', (text, said) => {
  const { type, leave } = open(AmountInputRow, { start: 3 })
  type(text)
  leave()
  expect(toast.mock.calls.flat()).toEqual(said)
})
