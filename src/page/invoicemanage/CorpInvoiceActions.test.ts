import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { createAppStore } from '@/store/createAppStore'
import { newApplication, withMethod } from './application'
import { getInvoiceUnconfirmAgree, getInvoiceUnconfirmReject } from './CorpInvoiceActions'

jest.mock('@/service/log')

const { dispatch } = createAppStore()

test('after an acceptance without an answer a refusal is no success by itself', async () => {
  const lost = new TransportFailure('timeout')
  const waiting = jest.spyOn(Api, 'getInvoiceUnconfirmList').mockRejectedValue(lost)
  jest.spyOn(Api, 'getInvoiceUnconfirmAgree').mockRejectedValue(lost)
  const refuse = jest.spyOn(Api, 'getInvoiceUnconfirmReject').mockRejectedValue({ code: 400, msg: '该发票已处理' })
  const show = jest.fn()
  const screen = { params: { refreshList: jest.fn() }, submitSucMenu: { show } }
  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  waiting.mockResolvedValue({ code: 200, data: { list: [] } } as never)
  await dispatch(getInvoiceUnconfirmReject(12, 34, screen))
  expect(refuse).toHaveBeenCalledWith(undefined, '12?sheetItemId=34')
  expect(show).not.toHaveBeenCalled()

  await dispatch(getInvoiceUnconfirmAgree(12, 34, screen))
  expect(show).toHaveBeenCalledWith('提交成功')
  expect(screen.params.refreshList).toHaveBeenCalledTimes(1)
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
