/*
 * Runs `useSliceList` with a real store against a service of 23 rows, and checks which pages it
 * asks for and what the list then shows. `openList` renders the hook and waits for its first load.
 * A test then reports the end of the list or emits the event, and compares `shown`, the row count
 * with the footer, and `asked`, the pages requested since the last reading.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { TransportFailure } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import { createAppStore } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { useSliceList } from './lists'
import type { ListHow } from './lists'
import { loadPage, slicePage } from './loadPage'

jest.mock('@/service/log')

const contracts = Array.from({ length: 23 }, (_, at) => ({ id: at + 1 }))
let offline = false
const ask = jest.fn(async ({ pageNum }: { pageNum: number }) => {
  if (offline) throw new TransportFailure('unreachable')
  return { code: 200, data: { list: contracts.slice(pageNum * 10 - 10, pageNum * 10) } }
})
/**
 * Reading empties the record, so the next call tells just the pages asked for after this one.
 */
const asked = () => ask.mock.calls.splice(0).map(([{ pageNum }]) => pageNum)

beforeEach(() => ask.mockClear())

async function openList(how: Partial<ListHow<object>> = {}) {
  const useContracts = () =>
    useSliceList('contractReducer', {
      load: (page, held) => () => loadPage<object>({ page, held, ask, into: slicePage('GetContractList') }),
      footer: (showFoot: FootState) => ({ type: 'SetContractListFooter', showFoot }),
      reloadOn: ['Notify_Refresh_Contract_List'],
      ...how,
    })
  const store = createAppStore()
  const opened = renderHook(useContracts, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const { result } = opened
  await act(async () => {})
  // The calls of one turn follow each other without a pause: the first sets the footer to 2 before
  // it waits, and the second finds that and asks nothing.
  const reachEnd = (times = 1) =>
    act(async () => {
      for (let time = 0; time < times; time++) result.current.list.onEndReached?.()
    })
  return { ...opened, reachEnd, shown: () => [result.current.rows.length, result.current.list.showFoot] }
}

test('a list loads on opening, goes on at its end, and starts over on its event until it closes', async () => {
  const { reachEnd, shown, unmount } = await openList()
  expect(shown()).toEqual([10, 0])
  await reachEnd(2)
  expect(shown()).toEqual([20, 0])
  await reachEnd()
  // The third page brought 3 rows, fewer than ten, so the footer is 1 and this report asks
  // nothing.
  await reachEnd()
  expect(shown()).toEqual([23, 1])
  expect(asked()).toEqual([1, 2, 3])

  await act(async () => deviceEvents.emit('Notify_Refresh_Contract_List'))
  expect(shown()).toEqual([10, 0])
  unmount()
  deviceEvents.emit('Notify_Refresh_Contract_List')
  expect(asked()).toEqual([1])
})

test('a page that has just failed is not asked again and again while the list stands at its end', async () => {
  const { reachEnd, shown } = await openList()
  // The failure is noted at 0, so page 2 is refused while less than 1000 ms have passed; at
  // exactly 1000 it is asked for again.
  const now = jest.spyOn(Date, 'now').mockReturnValue(0)
  offline = true
  await reachEnd()
  expect(shown()).toEqual([10, 0])
  offline = false
  await reachEnd()
  expect(asked()).toEqual([1, 2])
  now.mockReturnValue(1000)
  await reachEnd(2)
  expect(asked()).toEqual([2])
  expect(shown()).toEqual([20, 0])
  now.mockRestore()
})

test('a search asks nothing when it opens', async () => {
  await openList({ first: false })
  expect(asked()).toEqual([])
})
