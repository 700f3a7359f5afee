/*
 * Checks what follows when the answer to an acceptance is lost, and with which values a new
 * application starts. The service is replaced by spies, where answers queued for one call are used
 * up before the lasting ones, and fake timers let the waiting pass at once. The steps of the first
 * test share one store and one invoice, and each builds on what the step before left, so their
 * order matters.
 */
import { untilEnded } from '@/screen/untilEnded'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { newApplication, withMethod } from './application'
import { getInvoiceUnconfirmAgree, getInvoiceUnconfirmReject } from './CorpInvoiceActions'

jest.mock('@/service/log')

const { dispatch } = createAppStore()
jest.useFakeTimers()

test('after an acceptance without an answer only an accepted invoice counts as accepted', async () => {
  const lost = new TransportFailure('unreachable')
  const invoice = jest.spyOn(Api, 'getInvoiceDetail')
  // Queues a single reading of the invoice; `usedAmount` is the figure that an acceptance makes
  // grow.
  const shows = (usedAmount: number, usingAmount: number) =>
    invoice.mockResolvedValueOnce({ code: 200, data: { invoice: { total: 100, usedAmount, usingAmount } } })
  const agree = jest.spyOn(Api, 'getInvoiceUnconfirmAgree').mockRejectedValue(lost)
  const refuse = jest.spyOn(Api, 'getInvoiceUnconfirmReject')
  const toast = jest.spyOn(Tool, 'showToast')
  const show = jest.fn()
  const screen = { params: { refreshList: jest.fn() }, submitSucMenu: { show } }
  // Reads 20 as covered before sending, then loses both the acceptance and every later reading, so
  // the outcome stays unknown.
  const loseAcceptance = async () => {
    shows(20, 80)
    invoice.mockRejectedValue(lost)
    await untilEnded(dispatch(getInvoiceUnconfirmAgree(12, 34, screen)))
    expect(toast).toHaveBeenLastCalledWith('上次提交结果未知，请稍后重试，不会重复提交')
  }
  await loseAcceptance()
  // Covered has grown from 20 to 100, so the retry counts as accepted without a second request.
  shows(100, 0)
  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  expect(show).toHaveBeenCalledWith('提交成功')
  expect(agree).toHaveBeenCalledTimes(1)

  await loseAcceptance()
  // The same growth proves an acceptance and not a refusal, so the refusal is held back and the
  // user is sent to the list.
  shows(100, 0)
  await dispatch(getInvoiceUnconfirmReject(12, 34, screen))
  expect(toast).toHaveBeenLastCalledWith('上次提交未收到回复，本次未提交，请先在“待确认的发票”中核对')
  expect(refuse).not.toHaveBeenCalled()

  // A colleague has refused it meanwhile: the service says so.
  await loseAcceptance()
  await jest.advanceTimersByTimeAsync(25_000)
  // Covered stays at 20 this time, so the acceptance is sent again and the service's own refusal
  // reaches the user.
  invoice.mockResolvedValue({ code: 200, data: { invoice: { total: 100, usedAmount: 20 } } })
  agree.mockRejectedValueOnce({ code: 400, msg: '该发票已处理', data: null })
  screen.params.refreshList.mockClear()
  await untilEnded(dispatch(getInvoiceUnconfirmAgree(12, 34, screen)))
  expect(toast).toHaveBeenLastCalledWith('该发票已处理')
  expect(screen.params.refreshList).toHaveBeenCalledTimes(1)
  // Still the one success from the first retry.
  expect(show).toHaveBeenCalledTimes(1)
})

test.each([
  ['both kinds', { isDedicated: true, isGeneral: true }, 'DEDICATED', 'PAPER'],
  ['special invoices alone', { isDedicated: true }, 'DEDICATED', 'PAPER'],
  ['general invoices alone', { isGeneral: true }, 'GENERAL', ''],
])('an application under a title for %s starts with what that allows', (_case, kinds, invoiceType, method) => {
  // The title has no tax number, which has to become an empty string and not undefined.
  const application = newApplication({ id: 7, name: '衡屿建设', ...kinds })
  expect(application).toMatchObject({ invoiceBillId: 7, seller: '衡屿建设', sellerTin: '', invoiceType, method })
  expect(withMethod({ ...application, invoiceType: 'DEDICATED', method: 'ELE' }).method).toBe('PAPER')
})
