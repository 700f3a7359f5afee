/*
 * Checks the rules by which apps are merged, opened, edited and restored. Lists are written as
 * names with spaces between them, turned into tiles for the call and joined again for the
 * comparison, so one string checks both content and order.
 */
import type { WorkAppArrangement, WorkAppTile } from '@/service/workApps'
import {
  addApp,
  editedApps,
  mergeTypes,
  removeApp,
  restoreApps,
  shownApps,
  startEditing,
  withTapped,
} from './arrangement'

/** "3" is a type of document, "合同管理" one of the app's own tiles, "随身账本" one of the work page. */
const tile = (name: string): WorkAppTile => {
  // A name that is no number gives NaN and falls through to the tiles without an id.
  const id = Number(name)
  if (id) return { id, name, icon: 'http://pictures/type.png', type: 'PAY', key: 'Cost_Key' }
  const key = name === '合同管理' ? 'Office_Key' : 'Invoice_Key'
  // Without default, "随身账本" counts among the documents when editedApps splits the list, though it
  // has no id.
  return { name, icon: 'htgl', key, ...(name !== '随身账本' && { default: true }) }
}
/**
 * Splitting an empty text gives one empty name, which the filter drops so that no tile is made of
 * it.
 */
const tiles = (names: string) => names.split(' ').filter(Boolean).map(tile)
const names = (apps: readonly WorkAppTile[] | undefined) => apps?.map(({ name }) => name).join(' ')
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1).join(' ')

// The columns are the apps kept, the types offered now, the types seen last and the apps expected.
// With "7 8" seen last and "1 2" offered, no id is shared, so the kept order stands. In the last
// row the ids are equal, but the kept 7 is not offered, so the types come first and only "合同管理"
// survives.
test.each([
  ['first start', '', '1 2 3', '', '1 2 3'],
  ['more types than there is room for', '', numbers(20), '', numbers(14)],
  ['no type at all', '', '', '', ''],
  ['same types', '2 合同管理 随身账本', '1 2 3', '1 2 3', '2 合同管理 随身账本'],
  ['same types, all places taken', `${numbers(13)} 合同管理`, numbers(13), numbers(13), `${numbers(13)} 合同管理`],
  ['same types in another order', '2 合同管理', '3 2 1', '1 2 3', '3 2 1 合同管理'],
  ['a new type', '2 合同管理 随身账本', '1 2 3 4', '1 2 3', '1 2 3 4 合同管理 随身账本'],
  ['back from a company with other types', '2 合同管理', '1 2', '7 8', '2 合同管理'],
  ['apps of another company, whose types were seen last', '7 合同管理 8', '1 2', '1 2', '1 2 合同管理'],
])('merging types: %s', (_case, kept, types, last, shown) => {
  // Kept apps end with the tile for all apps, as on the home page. An empty list stands for a
  // start with nothing shown.
  const before = kept ? [...tiles(kept), ...shownApps({}).appList] : []
  const merged = mergeTypes(
    before,
    tiles(types),
    tiles(last).map(({ id }) => id),
  )
  expect(names(merged)).toBe(`${shown} 全部功能`.trim())
})

test('a type that the company has changed keeps its place, and shows and opens what it is now', () => {
  const changed: WorkAppTile = { ...tile('2'), name: '资金调拨', type: 'BOTH' }
  const [, second] = mergeTypes(tiles('合同管理 2'), [tile('1'), changed], [1, 2])
  expect(second).toEqual(changed)
})

test('a type of documents and an app of the same name are both kept', () => {
  const [type, app] = [{ ...tile('1'), name: '合同管理' }, tile('合同管理')]
  expect(withTapped([type], app)).toEqual([app, type])
})

// The limit is 12 or the present length, whichever is greater: 11 apps grow to 12, while 12 and 14
// keep their length and lose the last one.
test.each([
  ['合同管理', '1 2', '合同管理 1 2'],
  ['2', '1 2', undefined],
  ['合同管理', numbers(11), `合同管理 ${numbers(11)}`],
  ['合同管理', numbers(12), `合同管理 ${numbers(11)}`],
  ['合同管理', numbers(14), `合同管理 ${numbers(13)}`],
])('opening "%s" with the apps %s', (tapped, own, kept) => {
  expect(names(withTapped(tiles(own), tile(tapped)))).toBe(kept)
})

test('the editor moves apps between the two lists, within its limits', () => {
  const offered = [...tiles('合同管理 进项发票'), ...tiles(numbers(15))]
  const start = startEditing(tiles(`随身账本 合同管理 ${numbers(11)}`), offered)
  expect(names(start.left)).toBe('进项发票 12 13 14 15')

  // removeApp and addApp take an app out by object identity, so the tile must come from the state
  // and not from a fresh call of tile.
  const contract = start.own[1]
  const removed = removeApp(start, contract)
  if (typeof removed === 'string') throw new Error(removed)
  expect(names(removed.left)).toBe('进项发票 12 13 14 15 合同管理')
  // Removing left 12 own apps. "12" and the contract tile bring them to 14, where the next
  // addition is refused.
  const full = [removed.left[1], contract].reduce((editing, app) => {
    const added = addApp(editing, app)
    if (typeof added === 'string') throw new Error(added)
    return added
  }, removed)
  expect(names(full.own)).toBe(`随身账本 ${numbers(11)} 12 合同管理`)
  expect(addApp(full, full.left[0])).toBe('最多添加14个应用')
  expect(removeApp(startEditing(tiles('1'), offered), tile('1'))).toBe('最少添加1个应用')
})

test('what is kept: tapped apps as they are, edited ones with the documents first, to each user and company theirs', () => {
  // The edited order splits into the documents "2 随身账本 1" and the default tile "合同管理". Company 21
  // loses the tiles with an id, and user 8 gets no list at all.
  const edited: WorkAppArrangement = { ...editedApps(tiles('合同管理 2 随身账本 1')), userId: 7, corpId: 20 }
  const found = (kept: WorkAppArrangement, userId: number, id: number) =>
    names(restoreApps(kept, { userId, corp: { id } }).appList)
  expect(found(edited, 7, 20)).toBe('2 随身账本 1 合同管理 全部功能')
  expect(found({ ...edited, touch: true }, 7, 20)).toBe('合同管理 2 随身账本 1 全部功能')
  expect(found(edited, 7, 21)).toBe('随身账本 合同管理 全部功能')
  expect(found(edited, 8, 20)).toBeUndefined()
})
