/*
 * Checks what the text inputs share: the length limit and its message, pinyin that is still being
 * composed, and the tidying of blanks when an input is left. Most tests type whole texts into the
 * one input labelled 名称, then compare the shown value, the calls the holder got and the toasts.
 * The toast spy is shared and emptied before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { Tool } from '@/service/Tool'
import { AddressInputRow } from './AddressInputRow'
import { FormFieldRow } from './FormFieldRow'
import { SearchInput } from './SearchInput'
import { TextAreaRow } from './TextAreaRow'
import { TextInputRow } from './TextInputRow'

const toast = jest.spyOn(Tool, 'showToast').mockImplementation(() => {})
beforeEach(() => toast.mockClear())
jest.spyOn(console, 'log').mockImplementation(() => {})

/**
 * Looks the input up anew at each call, so that its props are those of the latest drawing.
 */
const field = () => screen.getByLabelText('名称')
const type = (text: string) => fireEvent.changeText(field(), text)

test.each([
  ['TextInputRow', TextInputRow],
  ['TextAreaRow', TextAreaRow],
])('%s refuses a text that is too long, and says so', (_name, Row) => {
  const heard = jest.fn()
  render(<Row name="名称" maxNum={3} onChangeText={heard} />)
  type('一二三')
  // The fourth character is refused rather than cut off: the holder hears nothing of this second
  // change.
  type('一二三四')
  expect(field().props.value).toBe('一二三')
  expect(heard.mock.calls).toEqual([['一二三']])
  expect(toast.mock.calls).toEqual([['最多输入3个字']])
})

test('an address row tells of its limit when the last character fits', () => {
  render(<AddressInputRow name="名称" maxNum={3} onChangeText={() => {}} />)
  type('一二')
  expect(toast).not.toHaveBeenCalled()
  type('一二三')
  expect(field().props.value).toBe('一二三')
  expect(toast.mock.calls).toEqual([['最多输入3个字']])
})

describe('an iPhone writes pinyin letter by letter', () => {
  // `Platform.OS` is overwritten for this block only and has to be put back, or the tests further
  // down would run as on an iPhone.
  const { OS } = Platform
  beforeAll(() => {
    Platform.OS = 'ios'
  })
  afterAll(() => {
    Platform.OS = OS
  })
  // Each step sends the whole text so far, as a real input does: compose('一', 'zh') types 一z and
  // then 一zh.
  const compose = (before: string, pinyin: string) => {
    for (let end = 1; end <= pinyin.length; end++) type(before + pinyin.slice(0, end))
  }

  test.each([
    ['which counts once it is characters', '装修', [], '装修'],
    ['of whose characters only some fit', '装修工程', ['最多输入3个字'], '装修工'],
  ])('%s', (_case, characters, told, left) => {
    const heard = jest.fn()
    render(<AddressInputRow name="名称" maxNum={3} onChangeText={heard} />)
    fireEvent(field(), 'focus')
    // Nine letters pass a limit of three without a message, because they may still become fewer
    // characters. 装修 then fits with two, while 装修工程 has four and is cut to its first three.
    compose('', 'zhuangxiu')
    expect(field().props.value).toBe('zhuangxiu')
    expect(toast).not.toHaveBeenCalled()
    type(characters)
    expect(toast.mock.calls.flat()).toEqual(told)
    expect(field().props.value).toBe(left)
    expect(heard).toHaveBeenLastCalledWith(left)
  })

  test('searches ask once the letters rest', () => {
    jest.useFakeTimers()
    const heard = jest.fn()
    render(<SearchInput placeholder="名称" onChangeText={heard} />)
    compose('', 'zhu')
    expect(heard).not.toHaveBeenCalled()
    jest.runAllTimers()
    // These letters are replaced by 装 before the timers run, so the holder never hears of them;
    // only the texts that rested, zhu and 装, are reported.
    compose('zhu', 'ang')
    type('装')
    jest.runAllTimers()
    expect(heard.mock.calls).toEqual([['zhu'], ['装']])
    jest.useRealTimers()
  })

  test('letters that stay letters are cut when the input is left', () => {
    render(<TextInputRow name="名称" maxNum={3} onChangeText={() => {}} />)
    fireEvent(field(), 'focus')
    // One character and six letters make seven; leaving the input settles them as text, and the
    // first three remain.
    compose('一', 'zhuang')
    act(endEditing)
    expect(field().props.value).toBe('一zh')
    expect(toast.mock.calls).toEqual([['最多输入3个字']])
  })
})

test('a stored text that is too long can be shortened', () => {
  render(<TextInputRow name="名称" maxNum={3} defaultValue="一二三四五" onChangeText={() => {}} />)
  // Four is still over the limit of three but shorter than the stored five, so the change is
  // accepted.
  type('一二三四')
  expect(field().props.value).toBe('一二三四')
  expect(toast).not.toHaveBeenCalled()
})

test('leaving the one-line input takes out every blank, and reports both ends once', () => {
  const heard = jest.fn()
  const ends: string[] = []
  render(
    <TextInputRow
      name="名称"
      onChangeText={heard}
      onBlur={() => ends.push('blur')}
      onEndEditing={() => ends.push('end')}
    />,
  )
  fireEvent(field(), 'focus')
  // The last blank is a full-width one, which `\s` matches as well.
  type('张 三　')
  heard.mockClear()
  // A pressed button ends the editing at once; the phone's own report comes later.
  act(endEditing)
  // This late blur must add nothing to the ends already reported.
  fireEvent(field(), 'blur')
  expect(ends).toEqual(['blur', 'end'])
  // Two equal calls are right: the blur and the end of editing each hand on the tidied text.
  expect(heard.mock.calls).toEqual([['张三'], ['张三']])
  expect(field().props.value).toBe('张三')

  // A new focus makes both reports possible again, and here the plain blur alone brings them: 2 +
  // 2 = 4.
  fireEvent(field(), 'focus')
  fireEvent(field(), 'blur')
  expect(ends).toHaveLength(4)
})

// With `words`, a run of blanks shrinks to one between two Latin letters and vanishes elsewhere.
// In "Siemens 中国 A B" only the blank between A and B has Latin on both sides.
test.each([
  ['Siemens  AG ', 'Siemens AG', true],
  ['Siemens 中国 A B', 'Siemens中国A B', true],
  ['9133 MACD EF12', '9133MACDEF12', false],
  ['zhang san@qq.com', 'zhangsan@qq.com', false],
])('of "%s" stays "%s"; words: %s', (typed, kept, words) => {
  render(<TextInputRow name="名称" words={words} onChangeText={() => {}} />)
  fireEvent(field(), 'focus')
  type(typed)
  act(endEditing)
  expect(field().props.value).toBe(kept)
})

test('the value-or-input row hands on no text with a blank', () => {
  const heard = jest.fn()
  render(<FormFieldRow name="名称" isInput value="91" onChangeText={heard} />)
  // The text with the blank is dropped whole; had it been tidied and passed on, 913 would be heard
  // twice.
  type('91 3')
  type('913')
  expect(heard.mock.calls).toEqual([['913']])
})
