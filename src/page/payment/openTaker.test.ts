/*
 * Checks where openClaimant leads for each outcome of the request: a claim that was read opens its
 * own page, a refusal with a message opens the general document page with only the id, and a
 * transport failure pushes no page at all.
 */
import { TransportFailure } from '@/service/ApiReply'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import { openClaimant } from './openTaker'

const claim = { id: 7 }

test.each([
  ['the claim', () => Promise.resolve({ code: 200, data: claim }), [['ExpenseDetail', expect.anything()]]],
  [
    'a document of another kind',
    () => Promise.reject({ code: 500, msg: '记录不存在' }),
    [['BillDetailPage', { id: 7 }]],
  ],
  ['nothing without a network', () => Promise.reject(new TransportFailure('timeout')), []],
])('a trip leads to %s', async (_, reply, opened) => {
  jest.spyOn(HttpClient, 'sendRequest').mockImplementation(reply as typeof HttpClient.sendRequest)
  const push = jest.fn()
  await createAppStore().dispatch(openClaimant(7, { navigation: { push } } as never))
  expect(push.mock.calls).toEqual(opened)
})
