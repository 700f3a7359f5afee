/*
 * Checks whose payment code `collectOnce` returns when a receipt was filed but the answer got
 * lost. The fake service keeps its receipts in `rows`, and filing adds the new ones before it
 * fails.
 */
import { untilEnded } from '@/screen/untilEnded'
import { TransportFailure } from '@/service/ApiReply'
import { collectOnce } from './collecting'

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }))

jest.useFakeTimers()

/**
 * The amount is sent as text and listed as a number, so '500.00' has to count as equal to 500.
 */
const sent = { creator: '周子昂', client: '杭州城投', amount: '500.00', usePay: true }
const alike = { ...sent, amount: 500 }
/**
 * Matches the sent receipt too, but was there before, so its code must never come back.
 */
const old = { ...alike, id: 1 }

test.each([
  [
    'the own receipt is found beside those of others',
    [
      { ...alike, id: 3, creator: '林晓雯' },
      { ...alike, id: 2 },
    ],
    2,
  ],
  ["a colleague's receipt gives no code", [{ ...alike, id: 2, creator: '林晓雯' }], undefined],
  ['one for another payer gives no code', [{ ...alike, id: 2, client: '宏泰钢材' }], undefined],
  ['one that is paid by hand gives no code', [{ ...alike, id: 2, usePay: false }], undefined],
])('after a lost answer %s', async (_, fresh, own) => {
  let rows = [old]
  const file = async () => {
    rows = [...fresh, old]
    throw new TransportFailure('unreachable')
  }
  const receipts = {
    name: '收款单',
    // Lists no more than id and amount; creator, client and way of paying have to come from
    // `read`.
    list: async () => ({ code: 200, data: { list: rows.map(({ id, amount }) => ({ id, amount })) } }),
    read: async (id: number) => rows.find((row) => row.id === id),
    codeOf: async (id: number) => ({ code: 200, data: { qrText: `code ${id}`, closeTime: 1 } }),
  }
  // A failure counts as no code, which is what the last three cases expect.
  const shown = await untilEnded(collectOnce({}, receipts, sent, file, {}).catch(() => undefined))
  expect(shown?.data?.qrText).toBe(own && `code ${own}`)
})
