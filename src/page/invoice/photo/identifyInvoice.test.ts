import { Api } from '@/service/Api'
import type { Receipt } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import { identifyInvoice } from './identifyInvoice'

jest.mock('@/service/log')

/**
 * A bare spy still calls the real method, so each test sets its reply before it calls `identify`.
 */
const read = jest.spyOn(Api, 'identifyInvoice')
const picture = { data: 'cGljdHVyZQ==', filename: 'a.png', size: 7, width: 1, height: 1 }
const form = { property: 'OUT', type: 'OTHER', number: '1' } as Receipt
const screen = { setState: jest.fn(), state: { receipt: form }, fileItem: { selectFile: jest.fn() } }
/**
 * The thunk is called directly, without a store, and the cast lets the test await it.
 */
const identify = () => (identifyInvoice(picture, screen) as unknown as () => Promise<void>)()

test('the invoice on a picture fills the form, which keeps the picture', async () => {
  const receipt = { type: 'GENERAL', number: '08154627', code: '3300231130', billingDate: 5, total: 113, buyer: '衡屿' }
  read.mockResolvedValue({
    code: 200,
    data: { receipt: { ...receipt, items: [{ name: '纸', price: 1.239 }] } as never },
  })
  await identify()
  expect(screen.fileItem.selectFile).toHaveBeenCalledWith([{ ...picture, isInvoice: true }])
  // The form's type and number are replaced while its `property` stays 'OUT'. The price 1.239 is
  // cut to '1.23', a missing line total becomes '' and missing tax becomes '0'.
  expect(screen.setState).toHaveBeenCalledWith({
    receipt: {
      ...receipt,
      property: 'OUT',
      useDate: undefined,
      buyerTin: '',
      seller: '',
      sellerTin: '',
      amount: 0,
      taxAmount: 0,
      items: [{ name: '纸', price: '1.23', totalPrice: '', taxPrice: '0', taxRate: '0' }],
    },
  })
})

test('without an invoice on it the form stays as it is', async () => {
  const toast = jest.spyOn(Tool, 'showToast')
  // Drops the call recorded by the test above, which would break the last expectation.
  screen.setState.mockClear()
  read.mockResolvedValue({ code: 200, data: null })
  await identify()
  expect(toast).toHaveBeenCalledWith('未识别到发票信息')
  expect(screen.setState).not.toHaveBeenCalled()
})
