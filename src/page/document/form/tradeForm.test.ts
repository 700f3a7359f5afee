/*
 * Checks how a submission ends when the service has filed the document but the answer never
 * arrives. The mocked list is read for a new row, and the success menu shows only if that row can
 * be the document sent.
 */
import { tellUnanswered } from '@/screen/questions'
import { untilEnded } from '@/screen/untilEnded'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { createAppStore } from '@/store/createAppStore'
import { addTradeInstance } from './tradeForm'

jest.useFakeTimers()
beforeEach(tellUnanswered)

const { dispatch } = createAppStore()
const row = (id: string, amount?: unknown) => ({ id, amount, title: '材料采购-材料费' })

test.each([
  ['that of another sum, filed on another device', row('700000000000000002', 1200.5), 0],
  ['itself', row('700000000000000002', '300.00'), 1],
  ['itself, without its sum', row('700000000000000002'), 1],
])('a document whose answer got lost is not taken for another: the list shows %s', async (_, added, filed) => {
  // An older document with the same sum of 300 is there from the start, so an equal amount alone
  // must not count as proof.
  const list = [row('700000000000000001', 300)]
  const read = jest
    .spyOn(Api, 'getMineBillPage')
    .mockImplementation(async () => ({ code: 200, data: { list } as never }))
  jest.spyOn(Api, 'addTradeInstance').mockImplementationOnce(async () => {
    list.unshift(added)
    throw new TransportFailure('unreachable')
  })
  const show = jest.fn()
  // The deleted entry is left out of the sum: 200 + 100 = 300, which matches '300.00' but not
  // 1200.5.
  const items = [{ amount: '200.00' }, { amount: '100.00' }, { amount: '50.00', deleted: true }]
  await untilEnded(
    dispatch(addTradeInstance({ templateId: 7, items }, { dispatch, params: {}, submitSucMenu: { show } })),
  )
  expect(show).toHaveBeenCalledTimes(filed)
  expect(read).toHaveBeenCalledWith(expect.objectContaining({ templateId: 7 }))
})
