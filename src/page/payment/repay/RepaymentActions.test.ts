/*
 * Runs confirmRepayment against a real app store with the HTTP layer mocked. The queued replies
 * are used up in the order of the requests, so they must follow the order in which the action
 * submits and reads. One group covers a refused confirmation, the other a confirmation whose
 * answer got lost.
 */
import { tellUnanswered } from '@/screen/questions'
import { untilEnded } from '@/screen/untilEnded'
import { TransportFailure } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import { HttpClient } from '@/service/HttpClient'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { confirmRepayment } from './RepaymentActions'

const { dispatch } = createAppStore()
const answer = jest.spyOn(HttpClient, 'sendRequest')
const changed = jest.fn()
// One listener serves the whole file, which is why the first group clears its calls before each
// case.
deviceEvents.listen('Repayment_Status_Changed', changed)

const repayment = { id: 7, amount: 500, status: 'DEALING' }

test.each([
  ['closed by somebody else meanwhile shows it, here and on the pages before', 'CLOSED', 1],
  ['that still waits stays as it is', 'DEALING', 0],
])('after a refusal, a repayment %s', async (_, status, times) => {
  changed.mockClear()
  // The confirmation is refused first; the next reply answers the fresh read of the repayment.
  answer.mockRejectedValueOnce({ code: 500, msg: '该还款单已处理' })
  answer.mockResolvedValueOnce({ code: 200, data: { repayment: { ...repayment, status } } })
  // The index has to come back unchanged in the event.
  const state = { detailData: { repayment } as never, index: 2 }
  const setState = jest.fn()
  await dispatch(confirmRepayment(7, 1, { state, setState }))
  expect(setState.mock.calls).toEqual(times ? [[{ detailData: { repayment: { ...repayment, status } } }]] : [])
  expect(changed.mock.calls).toEqual(times ? [[{ id: 7, index: 2, status }]] : [])
})

test.each([
  ['on the chosen account', '基本户', '还款已确认'],
  ['on another one by somebody else', '支付宝', '上次提交结果未知，请稍后重试，不会重复提交'],
])('a repayment whose confirmation got lost was confirmed %s', async (_, cashAccount, told) => {
  // Account 1 is 基本户. Only when the order names it does the found DONE count as this user's own
  // confirmation.
  const detailData = { repayment: { ...repayment, status: 'DONE' }, order: { cashAccount } }
  answer.mockResolvedValueOnce({ code: 200, data: { repayment } })
  answer.mockRejectedValueOnce(new TransportFailure('unreachable'))
  answer.mockResolvedValue({ code: 200, data: detailData })
  const toast = jest.spyOn(Tool, 'showToast')
  const state = { detailData: { repayment } as never, companyData: [{ id: 1, name: '基本户' }] }
  const setState = jest.fn()
  jest.useFakeTimers()
  await tellUnanswered()
  await untilEnded(dispatch(confirmRepayment(7, 1, { state, setState })))
  expect(toast.mock.lastCall).toEqual([told])
  // Whichever message was told, the page ends up showing the repayment as done.
  expect(setState.mock.lastCall).toMatchObject([{ detailData: { repayment: { status: 'DONE' } } }])
})
