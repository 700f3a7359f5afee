/*
 * Checks what `loadPage` leaves behind in its two kinds of target: a list of the store, reached
 * through `slicePage`, and the state of a single page, reached through `ownPage`. The tests hand
 * it replies made on the spot, full, short, empty, without a list or failing, and compare the
 * state afterwards. The target is read afresh after a load, since the state is replaced and not
 * changed in place.
 */
import { ActionTypes } from '@/service/ActionTypes'
import { TransportFailure } from '@/service/ApiReply'
import { createAppStore } from '@/store/createAppStore'
import type { AppStore } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { loadPage, ownPage, slicePage } from './loadPage'
import type { ListScreen, PageTarget } from './loadPage'
import { unseen } from './unseen'

jest.mock('@/service/log')

interface Row {
  id: number
  used?: boolean
}
type Load = Parameters<typeof loadPage<Row>>[0]

const rowsFrom = (first: number, count: number): Row[] => Array.from({ length: count }, (_, at) => ({ id: first + at }))
/**
 * Without rows the reply holds no list at all, which `loadPage` treats as a miss; an empty array
 * is a good reply that ends the list.
 */
const reply = (list?: Row[]) => Promise.resolve({ code: 200, data: list ? { list } : null })
const offline = () => Promise.reject(new TransportFailure('unreachable'))
const held = rowsFrom(1, 10)
const noNet = { exceptionIcon: 'no_net', exceptionInfo: expect.stringContaining('网络突然开小差了'), showReload: true }

function ownList(fields: object = {}) {
  const screen = {
    state: { ...newList, dataList: [] as Row[], ...fields },
    isGone: false,
    setState(patch: object) {
      screen.state = { ...screen.state, ...patch }
    },
  }
  // `ownPage` touches nothing but `state`, `setState` and `isGone`, so the cast does no harm here.
  return { screen, into: ownPage(screen as unknown as ListScreen<Row, 'dataList'>, 'dataList') }
}

const load = (into: PageTarget<Row>, how: Partial<Load>) =>
  loadPage({ page: 1, held: [], into, ask: () => reply(), ...how })

describe('a list of the store', () => {
  let store: AppStore
  let into: PageTarget<Row>
  const state = () => store.getState().stampReducer
  beforeEach(() => {
    store = createAppStore()
    // `slicePage` takes hold of the store when it is called, so the target has to be made after
    // the store.
    into = slicePage('GetStampApplyList') as PageTarget<Row>
  })

  test('comes page by page, and a failed page leaves it as it was', async () => {
    const asked: number[] = []
    const service: Load['ask'] = ({ pageNum, pageSize }) => {
      asked.push(pageNum)
      return reply(rowsFrom(1, 23).slice((pageNum - 1) * pageSize, pageNum * pageSize))
    }
    // Page and rows are read from the store at the moment of the call, as a list does at its end;
    // a failed page therefore is asked for again under the same number.
    const next = (ask = service) => load(into, { page: state().page, held: state().stampApplyList as Row[], ask })

    const first = next()
    // The start is written before `loadPage` first waits, so it can be seen without awaiting
    // anything.
    expect(state()).toMatchObject({ isRefresh: true, loadingVisible: true })
    await first
    expect(state()).toMatchObject({ page: 2, showFoot: 0, isRefresh: false, loadingVisible: false })
    await next(offline)
    expect(state()).toMatchObject({ page: 2, showFoot: 0, showException: false, stampApplyList: held })
    await next()
    await next()
    expect(state()).toMatchObject({ page: 4, showFoot: 1, stampApplyList: rowsFrom(1, 23) })
    expect(asked).toEqual([1, 2, 3])
  })

  test('shows no row twice when others file something between two pages', async () => {
    await load(into, { ask: () => reply(held) })
    // The reply holds the ids 9 to 18. 9 and 10 are held already and are cut off, which leaves 18
    // rows, but the footer goes by the ten that came and stays 0.
    await load(into, { page: 2, held: state().stampApplyList as Row[], ask: () => reply(rowsFrom(9, 10)) })
    expect(state()).toMatchObject({ page: 3, showFoot: 0, stampApplyList: rowsFrom(1, 18) })
  })

  test('is renewed unseen: as long as it was, with the rows that did not change', async () => {
    const service = (rows: Row[]): Load['ask'] => {
      return ({ pageNum, pageSize }) => reply(rows.slice((pageNum - 1) * pageSize, pageNum * pageSize))
    }
    const again = (ask: Load['ask']) => unseen(() => load(into, { ask }))
    const rows = () => state().stampApplyList as Row[]
    // Nobody has seen this list yet: its first load shows as always.
    const first = again(service(rowsFrom(1, 25)))
    expect(state().isRefresh).toBe(true)
    await first
    await load(into, { page: 2, held: rows(), ask: service(rowsFrom(1, 25)) })
    const [one] = rows()

    const otherwise = jest.fn()
    // The list holds two pages and its next is 3, so the renewal asks once for 3 - 1 = 2 pages, 20
    // rows. The ids 0 to 19 come back, and the next page is 3 again.
    const renewal = unseen(() => load(into, { otherwise, ask: service(rowsFrom(0, 26)) }))
    expect(state()).toMatchObject({ isRefresh: false, loadingVisible: false })
    await renewal
    expect(state()).toMatchObject({ page: 3, showFoot: 0, stampApplyList: rowsFrom(0, 20) })
    // The very same object, not an equal one: a row whose JSON is unchanged is taken from the old
    // list.
    expect(rows()[1]).toBe(one)

    const before = state()
    // A failure out of sight puts back what was shown, even where `failure` says that the rows go,
    // and returns before `otherwise` is called.
    await unseen(() => load(into, { otherwise, failure: 'drops', ask: offline }))
    expect(state()).toEqual(before)
    expect(otherwise).not.toHaveBeenCalled()
  })

  test('belongs to the user who asked', async () => {
    const signIn = (id: number) => store.dispatch({ type: 'SetUserData', userData: { id }, userAuthes: {} })
    signIn(1)
    // No newer load overtakes this one. Its reply is dropped because the user's id is 2 when it
    // comes and was 1 when it was asked for.
    const late = load(into, { ask: () => reply(held) })
    store.dispatch({ type: ActionTypes.Reset })
    signIn(2)
    await late
    expect(state().stampApplyList).toEqual([])
  })

  test('of notices keeps its rows when the next page fails', async () => {
    const noticeList = held as never[]
    store.dispatch({ type: 'GetNoticeSuc', ...newList, noticeList })
    // The notice is written into the state, but it does not cover the list, because there are rows
    // before this page.
    await load(slicePage('GetNotice') as unknown as PageTarget<Row>, { page: 2, held, ask: offline })
    expect(store.getState().noticeReducer).toMatchObject({ ...noNet, showException: false, noticeList: held })
  })
})

const noData = { exceptionIcon: 'no_data', showReload: false, showFoot: 0 }
const text = '还没有订单哦'
// The screen starts with ten rows in every case. `held` in the second column tells `loadPage`
// whether rows come before this page: without it a miss counts as one of a first page, and its
// notice covers the list.
test.each<[string, Partial<Load>, object]>([
  ['no rows', { ask: () => reply([]) }, { showException: false, exceptionInfo: '暂无数据', showFoot: 1, page: 2 }],
  ['no rows, with a text', { ask: () => reply([]), empty: { text } }, { showException: true, exceptionInfo: text }],
  ['no rows, the head covered', { ask: () => reply([]), empty: { covers: true } }, { showException: true }],
  ['no list', {}, { ...noData, showException: true, exceptionInfo: '没有相关数据', page: 1 }],
  ['no list behind rows', { held }, { ...noData, showException: false, dataList: held }],
  ['no list, covered', { held, noList: { covers: true, reload: true } }, { showException: true, showReload: true }],
  ['no list, dropped', { held, noList: { drops: true } }, { showException: false, dataList: [] }],
  ['a failed first page', { ask: offline }, { ...noNet, showException: true, showFoot: 0 }],
  ['a failure that keeps', { held, ask: offline }, { showException: false, showFoot: 0, dataList: held }],
  [
    'a failure that covers',
    { held, ask: offline, failure: 'covers' },
    { showException: true, showFoot: 0, dataList: held },
  ],
  [
    'a failure that drops',
    { held, ask: offline, failure: 'drops' },
    { showException: true, showFoot: 0, dataList: [] },
  ],
  [
    'a refusal in its own words',
    { ask: () => Promise.reject({ code: 1, msg: '没有权限' }) },
    { ...noNet, exceptionInfo: '没有权限' },
  ],
])('the page shows %s', async (_, how, shown) => {
  const otherwise = jest.fn()
  const { screen, into } = ownList({ dataList: held })
  await load(into, { ...how, otherwise })
  expect(screen.state).toMatchObject({ isRefresh: false, loadingVisible: false, ...shown })
  // Only a load that reaches `loaded` moves the page on to 2; a miss leaves it at 1 and calls
  // `otherwise` once.
  expect(otherwise).toHaveBeenCalledTimes(screen.state.page === 2 ? 0 : 1)
})

test('the newest request of a list wins, and none reaches a closed page', async () => {
  const { screen, into } = ownList()
  const then = jest.fn()
  // Set while `load` is being called, because a promise runs its function at once; so it can be
  // used as soon as `slow` exists.
  let answerLate = (_: Row[]) => {}
  const slow = load(into, {
    then,
    ask: () =>
      new Promise((answer) => {
        answerLate = (list) => answer({ code: 200, data: { list } })
      }),
  })
  await load(into, { ask: () => reply([{ id: 2 }]) })
  answerLate([{ id: 1 }])
  await slow
  expect(screen.state.dataList).toEqual([{ id: 2 }])

  const closing = load(into, { then, ask: () => reply([{ id: 3 }]) })
  // The reply is taken up in a later turn, so the page is already gone when it is looked at.
  screen.isGone = true
  await closing
  // Holds for both loads that were given `then`: the overtaken one and the one of the closed page.
  expect(then).not.toHaveBeenCalled()
})

test('rows that are left out count for the footer, and an empty page leads to the next', async () => {
  const { screen, into } = ownList({ pageNum: 1 })
  const used = held.map((row) => ({ ...row, used: true }))
  await load(into, {
    // Pages 1 and 2 are full but lose every row in `take`, so the load goes on by itself. Page 3
    // has nine used rows and id 30: ten came, so the footer is 0 and the next page is 4. It is
    // counted in `pageNum`, and `page` stays 1.
    ask: ({ pageNum }) => reply(pageNum < 3 ? used : [...used.slice(1), { id: 30 }]),
    take: (fresh) => fresh.filter((row) => !row.used),
  })
  expect(screen.state).toMatchObject({ dataList: [{ id: 30 }], pageNum: 4, page: 1, showFoot: 0 })
})
