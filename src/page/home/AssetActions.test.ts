/*
 * Runs the asset actions through a real store and replaces only the lowest step,
 * HttpClient.sendRequest, so the code between an action and the request takes part. A plain object
 * stands for the page and collects what the actions set. The tests share one spy: a test queues
 * its replies before it runs the action that uses them up.
 */
import { TransportFailure } from '@/service/ApiReply'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import { getHomeAssetInfoData, getTotalAssetsAccounts, getTotalAssetsTendency } from './AssetActions'

jest.mock('@/service/log')

const ask = jest.spyOn(HttpClient, 'sendRequest')
/**
 * A new store for each run: whatever must last from one run to the next has to lie in the page
 * object.
 */
const run = (action: Thunk) => createAppStore().dispatch(action)

function assetPage() {
  const page = {
    state: {} as never,
    // Merges like a page's own state and puts a new object in place. The actions read
    // `screen.state` when the reply is there, so they find the latest patch.
    setState(patch: object) {
      page.state = { ...(page.state as object), ...patch } as never
    },
  }
  return page
}

// The shares add up to exactly 0.3 only because the action sums with `add`; plain 0.1 + 0.2 gives
// 0.30000000000000004 and would not match.
test('shares are of the balances without their signs; a failure changes nothing, a reply without data empties', async () => {
  const page = assetPage()
  const accounts = [0.1, -0.2].map((sum, accountId) => ({ accountId, accountName: '基本户', sum }))
  const overview = { sum: -0.1, bankSum: -0.1, cashSum: 0, bankList: accounts, cashList: [], pieChart: accounts }
  ask.mockResolvedValueOnce({ code: 200, data: overview })
  await run(getTotalAssetsAccounts(page))
  const shown = { totalSumAmount: -0.1, ABSAmount: 0.3, pieChartData: [{ amount: 0.1 }, { amount: 0.2 }] }
  expect(page.state).toMatchObject(shown)
  ask.mockRejectedValueOnce(new TransportFailure('timeout'))
  await run(getTotalAssetsAccounts(page))
  expect(page.state).toMatchObject(shown)
  ask.mockResolvedValueOnce({ code: 200, data: null })
  await run(getTotalAssetsAccounts(page))
  expect(page.state).toMatchObject({ totalSumAmount: 0, ABSAmount: 0, pieChartData: [], bankList: [] })
})

test('a trend goes where the switch of the page stands, and a failure keeps it', async () => {
  const page = assetPage()
  // Set before the run, because the action looks at the switch to choose the series: 1 takes
  // `expend`, 0 would take `income`.
  page.setState({ switchIndex: 1 })
  const [income, expend] = [[{ date: 1, amount: 2 }], [{ date: 1, amount: 3 }]]
  ask.mockResolvedValueOnce({ code: 200, data: { sum: [], income, expend } })
  await run(getTotalAssetsTendency('', 1, 2, page))
  expect(ask.mock.lastCall?.[2]).toEqual({ accountId: '', startTime: 1, endTime: 2 })
  expect(page.state).toMatchObject({ incometrandData: income, switchTrendData: expend, refreshing: false })
  ask.mockRejectedValueOnce(new TransportFailure('timeout'))
  await run(getTotalAssetsTendency(7, 1, 2, page))
  expect(page.state).toMatchObject({ switchTrendData: expend, exceptionInfo: expect.stringContaining('网络') })
})

test('the totals of the period asked last win over a late answer', async () => {
  const page = assetPage()
  const replies: ((credit: number) => void)[] = []
  ask.mockImplementation(
    () => new Promise((resolve) => replies.push((credit) => resolve({ code: 200, data: { credit, debit: 1 } }))),
  )
  // Both requests are under way before either is answered; the second then gets 40, and only
  // afterwards the first gets 20. `toEqual` holds the whole state, so a late write would show. The
  // replies carry no `difference`, hence the 0.
  const asked = [run(getHomeAssetInfoData(1, 2, page)), run(getHomeAssetInfoData(3, 4, page))]
  replies[1]?.(40)
  replies[0]?.(20)
  await Promise.all(asked)
  expect(page.state).toEqual({ creditAmount: 40, debitAmount: 1, differenceAmount: 0, isMissing: false })
})
