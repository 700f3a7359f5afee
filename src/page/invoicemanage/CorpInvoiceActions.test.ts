import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { newApplication, withMethod } from './application'
import { getInvoiceUnconfirmAgree, getInvoiceUnconfirmReject } from './CorpInvoiceActions'

jest.mock('@/service/log')

const { dispatch } = createAppStore()
jest.useFakeTimers()

test('after an acceptance without an answer a refusal is no success by itself', async () => {
  const lost = new TransportFailure('timeout')
  const waiting = jest.spyOn(Api, 'getInvoiceUnconfirmList').mockRejectedValue(lost)
  const agree = jest.spyOn(Api, 'getInvoiceUnconfirmAgree').mockRejectedValue(lost)
  const refuse = jest.spyOn(Api, 'getInvoiceUnconfirmReject')
  const toast = jest.spyOn(Tool, 'showToast')
  const show = jest.fn()
  const screen = { params: { refreshList: jest.fn() }, submitSucMenu: { show } }
  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  // Pressed again the same way it counts as done, pressed the other way the user is told.
  waiting.mockResolvedValue({ code: 200, data: { list: [] } } as never)
  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  expect(show).toHaveBeenCalledWith('提交成功')
  expect(screen.params.refreshList).toHaveBeenCalledTimes(1)
  expect(agree).toHaveBeenCalledTimes(1)

  waiting.mockRejectedValue(lost)
  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  waiting.mockResolvedValue({ code: 200, data: { list: [] } } as never)
  await dispatch(getInvoiceUnconfirmReject(12, 34, screen))
  expect(toast).toHaveBeenLastCalledWith('上次提交已成功，本次未提交，请先在“待确认的发票”中核对')
  expect(refuse).not.toHaveBeenCalled()
})

test.each([
  ['both kinds', { isDedicated: true, isGeneral: true }, 'DEDICATED', 'PAPER'],
  ['special invoices alone', { isDedicated: true }, 'DEDICATED', 'PAPER'],
  ['general invoices alone', { isGeneral: true }, 'GENERAL', ''],
])('an application under a title for %s starts with what that allows', (_case, kinds, invoiceType, method) => {
  const application = newApplication({ id: 7, name: '衡屿建设', ...kinds })
  expect(application).toMatchObject({ invoiceBillId: 7, seller: '衡屿建设', sellerTin: '', invoiceType, method })
  expect(withMethod({ ...application, invoiceType: 'DEDICATED', method: 'ELE' }).method).toBe('PAPER')
})
