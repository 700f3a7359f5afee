/*
 * Runs the reducers directly and compares the states that come out; just the first test builds a
 * whole store. `after` folds a row of actions through rootReducer and freezes each result, so the
 * tests can share `fresh` and branch off from it without disturbing one another. The paged lists
 * are tested from a table derived from `lists`, so a list added there goes through the same steps
 * without new code here. What differs from list to list, such as an update action or rows that a
 * failure drops, is kept as data beside that table.
 */
import { ActionTypes } from '@/service/ActionTypes'
import type { AppAction } from './actions'
import { createAppStore } from './createAppStore'
import { newList } from './pagedSlice'
import type { ListNames } from './pagedSlice'
import { lists } from './pagedSlices'
import type { ListKey } from './pagedSlices'
import { listState, rootReducer } from './rootReducer'
import type { RootState } from './rootReducer'

jest.mock('@/service/log')

/** Reducers change nothing in place: a frozen state makes them fail if they try. */
function freeze<Value>(value: Value): Value {
  // Goes down through arrays and objects alike. The state must hold no cycles, as nothing stops
  // the walk at an object that is already frozen.
  if (value && typeof value === 'object') Object.values(Object.freeze(value)).forEach(freeze)
  return value
}
/**
 * With `undefined` as the state the slices begin with their defaults. The cast lets a test pass
 * actions that lack fields or come from a computed type.
 */
const after = (state: RootState | undefined, ...actions: object[]) =>
  actions.reduce<RootState | undefined>((now, action) => freeze(rootReducer(now, action as AppAction)), state)!
const fresh = after(undefined, { type: 'nothing' })
/**
 * Compares by reference, so a slice that returns an equal copy counts as changed too.
 */
const changed = (before: RootState, now: RootState) =>
  Object.keys(now).filter((key) => before[key as keyof RootState] !== now[key as keyof RootState])

const rows = [{ id: 1 }, { id: 2 }]
const shown = { showException: false, exceptionInfo: '', exceptionIcon: 'no_data', showReload: false, showFoot: 0 }
const failure = { showException: true, exceptionInfo: '断网', exceptionIcon: 'no_net', showReload: true, showFoot: 2 }

/**
 * The failure type of a stem ends in either Error or Err, so it is looked up. The key found is
 * dispatched as the type itself. A list with neither gets `undefined`, and its failure step below
 * then doesn't match.
 */
const table = Object.entries<ListNames>(lists).map(([key, { list, stem, footer, update }]) => {
  const error = Object.keys(ActionTypes).find((type) => type === `${stem}Error` || type === `${stem}Err`)
  return { key: key as ListKey, list, stem, footer, update, error }
})
/**
 * These two drop their rows when a load fails, though the action names no list; the others keep
 * what they had.
 */
const emptiedByFailure = ['noticeReducer', 'messageReducer']

test('the root state holds 46 slices in their order', () => {
  const keys = Object.keys(createAppStore().getState())
  expect(keys).toHaveLength(46)
  expect([0, 1, 21, 22, 23, 30, 36, 45].map((place) => keys[place])).toEqual([
    'userReducer',
    'noticeReducer',
    'contractReducer',
    'followReducer',
    'projectReducer',
    'datasetReducer',
    'cashFlowReducer',
    'varloReducer',
  ])
})

test('every action reaches one slice', () => {
  // The actions carry nothing but their type, so a reducer must cope with missing fields here. A
  // new type that no slice answers turns up below with 0 and has to be listed.
  const reached = Object.values(ActionTypes).map((type) => [type, changed(fresh, after(fresh, { type })).length])
  expect(reached.filter(([, slices]) => slices !== 1)).toEqual([
    ['Reset_Ddata', 0],
    ['EmptyUserInfo', 0],
    ['EmpApplyNum', 2],
    ['UpdateEmployeeList', 0],
  ])
})

test.each(table)(
  'the list of $key loads, waits, fails and starts over',
  ({ key, list, stem, footer, update, error }) => {
    const loaded = after(fresh, { type: `${stem}Suc`, ...shown, [list]: rows, page: 4, isRefresh: true })
    // Each call starts again from `loaded`, so the expectations below don't build on one another.
    const state = (...actions: object[]) => listState(after(loaded, ...actions), key)
    // The success action says `isRefresh: true` and the state must still end with false: a load
    // that has arrived ends the refresh.
    const held = { ...newList, ...shown, [list]: rows, page: 4, isRefresh: false, loadingVisible: false }

    expect(listState(fresh, key)).toMatchObject({ ...newList, [list]: [] })
    expect(state()).toMatchObject(held)
    expect(state({ type: `${stem}Start`, isRefresh: true })).toMatchObject({ ...held, isRefresh: true })
    expect(state({ type: footer, showFoot: 2 })).toMatchObject({ ...held, showFoot: 2 })
    if (update) expect(state({ type: update, [list]: [] })).toMatchObject({ ...held, [list]: [] })

    const left = emptiedByFailure.includes(key) ? [] : rows
    expect(state({ type: error, ...failure })).toMatchObject({ ...held, ...failure, [list]: left })
    // A failure that brings a list of its own replaces the rows, also in the slices that otherwise
    // keep them.
    expect(state({ type: error, ...failure, [list]: [] })).toMatchObject({ [list]: [] })
    expect(after(loaded, { type: ActionTypes.Reset })).toEqual(fresh)
  },
)

test('counters stay through loads and go with the session', () => {
  // The failed message list comes last on purpose: it empties the rows of messageReducer, and the
  // counts in the same slice must survive that.
  const counted = after(
    fresh,
    { type: 'SetMessageUnReadCount', unreadCount: 7 },
    { type: 'SetMessageCount', messageCounts: { count: 7, sub: [] } },
    { type: 'SetMineApprovalCount', mineApprovalCount: 3 },
    { type: 'CartProductCount', cartProductCount: 2 },
    { type: 'EmpApplyNum', empApplyNum: 5 },
    { type: 'GetMessageListError', ...failure },
  )
  expect(counted).toMatchObject({
    messageReducer: { unreadCount: 7, messageCounts: { count: 7 } },
    mineApprovalReducer: { mineApprovalCount: 3 },
    shopProductListReducer: { cartProductCount: 2 },
    employeeListReducer: { empApplyNum: 5 },
    employeeAppliedListReducer: { empApplyNum: 5 },
  })
  expect(after(counted, { type: ActionTypes.Reset })).toEqual(fresh)
})

test('the daily reports leave the weekly ones alone', () => {
  const daily = after(fresh, { type: 'GetCashFlowDailyListSuc', ...shown, cashDailyList: rows, page: 2 })
  // `toBe` asks for the same object, so even an equal copy of the weekly part would fail.
  expect(daily.cashFlowReducer.cashFlowWeekly).toBe(fresh.cashFlowReducer.cashFlowWeekly)
})

test('the user, the followed items and the accounting sets', () => {
  const userData = { id: 1 }
  // The first SetUserInfo comes before there is user data, which must stay null rather than become
  // an object with a phone alone. The second finds `{ id: 1 }` and adds the number to it.
  // UpdateFollowData comes during a refresh and must not end it.
  const known = after(
    fresh,
    { type: 'SetUserInfo', userInfo: { name: '张三' } },
    { type: 'SetUserData', userData, userAuthes: {} },
    { type: 'SetUserInfo', userInfo: { name: '张三', phone: '13900000001' } },
    { type: 'GetFollowDataSuc', followData: { projects: [{ id: 1 }] } },
    { type: 'GetFollowDataStart', refreshing: true },
    { type: 'UpdateFollowData', followData: { projects: [] } },
    { type: 'GetDatasetListSuc', datasetList: [{ id: 1, name: '总账' }] },
  )
  expect(known).toMatchObject({
    userReducer: { userData: { id: 1, phone: '13900000001' }, userAuthes: {}, userInfo: { name: '张三' } },
    followReducer: { followData: { projects: [] }, refreshing: true },
    datasetReducer: { datasetList: [{ id: 1, name: '总账' }] },
  })
  const failed = after(known, { type: 'GetFollowDataError' })
  expect(failed.followReducer).toEqual({ followData: { projects: [] }, refreshing: false })
  expect(after(known, { type: ActionTypes.Reset })).toEqual(fresh)
})
