/*
 * Hands a small roster to the search bar through its ref, types into its input and reads the
 * sections and keys that the last report carried.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { PinyinSearchBar } from './PinyinSearchBar'
import type { PinyinSearchBarHandle } from './PinyinSearchBar'

const person = (name: string, pinyinArrStr: string, sort: string) => ({ id: 0, name, pinyinArrStr, sort })
/**
 * Z stands before A, so sorted results differ from the roster's own order. The person without a
 * name has the fitting pinyin "an" but is expected in no result.
 */
const roster = [
  {
    key: 'Z',
    data: [person('赵安', 'zhaoan', 'Z'), person('张三', 'zhangsan', 'Z'), person('章安安', 'zhanganan', 'Z')],
  },
  { key: 'A', data: [person('安可', 'anke', 'A'), person('', 'an', 'A'), person('An Li', 'AnLi', 'A')] },
]

test('people are found by a part of their name or pinyin, and stand under their letters in order', () => {
  const heard = jest.fn()
  const bar = createRef<PinyinSearchBarHandle>()
  render(<PinyinSearchBar ref={bar} resultData={heard} />)
  act(() => bar.current?.initPinyinData(roster))
  expect(heard).not.toHaveBeenCalled()

  const find = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText(''), text)
    const [sections, keys] = heard.mock.lastCall as [typeof roster, string[]]
    expect(sections.map(({ key }) => key)).toEqual(keys)
    return sections.map(({ key, data }) => `${key}: ${data.map(({ name }) => name).join()}`)
  }
  expect(find('AN')).toEqual(['A: 安可,An Li', 'Z: 赵安,张三,章安安'])
  // A match may run across syllables, as in zha-ngsa-n, but the initials "zs" alone find nobody.
  expect(find('ngsa')).toEqual(['Z: 张三'])
  expect(find('安')).toEqual(['A: 安可', 'Z: 赵安,章安安'])
  expect(find('an ')).toEqual(['A: An Li'])
  expect(find('zs')).toEqual([])
  find('  ')
  // `toBe` asks for the very same array: a blank input gives back the roster itself, with Z still
  // first.
  expect(heard.mock.lastCall[0]).toBe(roster)
})
