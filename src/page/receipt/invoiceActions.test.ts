/*
 * Runs the invoice actions against a real store while the calls to Api are replaced by spies, so
 * each case fixes what the service answers and then looks at where the user ends up. A case builds
 * a page of mocked navigation and params, dispatches one action, and reads the recorded pushes,
 * returns, callbacks and toasts. The cases follow an invoice from its checks through saving to the
 * write-off against an entry. Spies and store are shared by the whole file; only the recorded
 * calls are cleared between cases.
 */
import { writeoffMineBill } from '@/page/document/TradeInstanceActions'
import type { Navigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import {
  checkFolderReceiptBatch,
  checkNewInvoices,
  checkReallyInvoiceBatch,
  checkReallyInvoiceSimple,
  entryPages,
} from './InvoiceFolderActions'
import { createMineReceipt, createMineReceiptCorp } from './InvoiceSaveActions'

// Jest lifts this call above the imports, so the actions already load with the mocked log.
jest.mock('@/service/log')

/**
 * One store serves all cases, so whatever an action leaves in its state is still there for the
 * next one.
 */
const { dispatch } = createAppStore()
const toast = jest.spyOn(Tool, 'showToast')
const emit = jest.spyOn(deviceEvents, 'emit')
/**
 * A refusal with a message of its own: the cases expect exactly this msg in the toast. The last
 * case rejects without a msg to reach the fallback text.
 */
const refusal = { code: 500, msg: '服务繁忙' }

/** A page from which invoices are entered: what it opens, and what reaches it. */
function page(params: object = {}) {
  // New mocks for each call of page, so a count such as one goBack belongs to a single dispatch
  // even inside a loop.
  const navigation = { push: jest.fn(), goBack: jest.fn(), backTo: jest.fn() }
  // The casts are needed because the mock has just three methods of Navigation and params is any
  // object a case likes.
  return { navigation, screen: { navigation: navigation as unknown as Navigation, params: params as never } }
}
/**
 * The data is the list of the remaining arguments: one invoice becomes a list of one, and none
 * becomes an empty list, not null. The spy is returned so that a case can read its calls or change
 * its answer.
 */
const answers = (name: keyof typeof Api, ...data: unknown[]) =>
  jest.spyOn(Api, name).mockResolvedValue({ code: 200, data } as never)

/** What the entry of the document shows that invoices are written off against. */
const entryShows = (...ids: number[]) => {
  // The item has id 2, the same as the sheetItemId used in the write-off cases, and holds one bare
  // invoice for each id given.
  const invoices = ids.map((id) => ({ id }))
  return { code: 200, data: { items: [{ id: 2, invoices }] } } as never
}

// clearAllMocks forgets calls but keeps implementations. An answer set by one case therefore
// outlives it, and a case has to set those it depends on; the two defaults below are renewed each
// time.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(Api, 'getTradeInstanceDetail').mockResolvedValue(entryShows())
  jest.spyOn(Api, 'getInvoiceCorpPage').mockResolvedValue({ code: 200, data: { list: [] } } as never)
})

const taxi = { type: 'TAXI', total: 38 }
const { Invoice_Source_MANUAL: byHand, Invoice_Source_DISTINGUISH: byPhoto } = Constants

test('checked invoices are listed where the user began, with the callbacks of that page', async () => {
  // The service's answer differs from the invoice sent by its validMsg, which shows that the lists
  // receive the answer and not the input.
  const checked = { ...taxi, validMsg: '' }
  const read = answers('checkFolderReceiptBatch', checked)
  const setInvoices = jest.fn()
  const refreshList = jest.fn()
  const form = page({ billType: 'PAY', setInvoices, refreshList })
  await dispatch(checkFolderReceiptBatch([{ ...taxi, id: 5, source: 'OTHER' }], 'NewBill', false, byPhoto, form.screen))
  // The three brackets pick the first call, its first argument, and the first invoice in that
  // argument.
  const [[[body]]] = read.mock.calls as unknown as [[[Record<string, unknown>]]]
  // The body is built from the template's fields. The source passed to the action replaces
  // 'OTHER', and fields that were not given go out as their empty values, here '' and [].
  expect(Object.keys(body)).toHaveLength(32)
  expect(body).toMatchObject({ source: byPhoto, type: 'TAXI', invoiceStatus: 'NORMAL', number: '', documents: [] })
  expect(form.navigation.push.mock.calls).toEqual([
    ['ReceiptAddList', { receiptList: [checked], routeName: 'NewBill', billType: 'PAY', setInvoices }],
  ])
  // refreshList is called on the spot and is absent from the params pushed above, whereas
  // setInvoices travels on to the next page.
  expect(refreshList).toHaveBeenCalledWith([checked])

  const home = page()
  await dispatch(checkFolderReceiptBatch([taxi], 'Home', false, byPhoto, { navigation: home.screen.navigation }))
  expect(home.navigation.push).toHaveBeenCalledWith('ReceiptCheckList', { receiptList: [checked] })
})

// The last column counts goBack: the form for typing closes once, while after a photo no page is
// closed. Neither opens a list, as the third argument is true.
test.each([
  ['typed', byHand, 1],
  ['read from a photo', byPhoto, 0],
])('an invoice that was %s joins the list that it was entered for', async (_case, source, closed) => {
  answers('checkFolderReceiptBatch', taxi)
  const refreshList = jest.fn()
  const { navigation, screen } = page({ refreshList })
  await dispatch(checkFolderReceiptBatch([taxi], 'MakeNote', true, source, screen))
  expect(refreshList).toHaveBeenCalledWith([taxi])
  expect(navigation.goBack).toHaveBeenCalledTimes(closed)
  expect(navigation.push).not.toHaveBeenCalled()
})

test('an invoice for an application is issued, and nothing is listed', async () => {
  // taxi has no property, so the 'OUT' expected in the request below can only come from this
  // checked answer. There it bears the name invoiceProperty.
  answers('checkFolderReceiptBatch', { ...taxi, property: 'OUT' })
  answers('getInvoiceInfoApplyDetail', { apply: { status: 'WAITING' } })
  const agree = answers('getInvoiceApplyAgree')
  const { navigation, screen } = page({ id: 7 })
  await dispatch(checkFolderReceiptBatch([taxi], 'InvoiceApplyManagerDetail', false, byHand, screen))
  expect(agree).toHaveBeenCalledWith(expect.objectContaining({ invoiceType: 'TAXI', invoiceProperty: 'OUT' }), 7)
  expect(navigation.backTo).toHaveBeenCalledWith('InvoiceApplyList', entryPages)
  expect(navigation.push).not.toHaveBeenCalled()
})

test('what the authenticity check found goes into the next check; without an answer nothing is checked', async () => {
  const real = answers('checkReallyInvoiceBatch', { ...taxi, authenticTip: '查无此票' })
  const valid = answers('checkFolderReceiptBatch', taxi)
  await dispatch(checkReallyInvoiceBatch([taxi], '', false, byHand, page().screen))
  expect(valid).toHaveBeenCalledWith([expect.objectContaining({ authenticTip: '查无此票' })])
  // Without this the call of the successful round would still be recorded and the final
  // not.toHaveBeenCalled would fail.
  valid.mockClear()
  // A reply with code 200 but null data counts as no answer: a toast is shown and the second check
  // does not start.
  real.mockResolvedValue({ code: 200, data: null })
  await dispatch(checkReallyInvoiceBatch([taxi], '', false, byHand, page().screen))
  expect(toast).toHaveBeenLastCalledWith('返回数据异常')
  real.mockRejectedValue(refusal)
  await dispatch(checkReallyInvoiceBatch([taxi], '', false, byHand, page().screen))
  expect(toast).toHaveBeenLastCalledWith('服务繁忙')
  expect(valid).not.toHaveBeenCalled()
})

test.each([
  ['InvoiceOutList', 'checkInvoiceBatch'],
  ['MineReceipt', 'checkFolderReceiptBatch'],
] as const)('a new invoice for %s is checked by the rules there', async (routeName, rules) => {
  answers('checkReallyInvoiceBatch', taxi)
  answers('checkInvoiceBatch', { ...taxi, validMsg: 'checkInvoiceBatch' })
  answers('checkFolderReceiptBatch', { ...taxi, validMsg: 'checkFolderReceiptBatch' })
  // Each endpoint signs its answer with its own name in validMsg, so the pushed list tells which
  // of the two was asked.
  const receiptList = [{ ...taxi, validMsg: rules }]
  // Both ways in have to choose the same rules for a route.
  for (const check of [checkNewInvoices, checkReallyInvoiceBatch]) {
    const { navigation, screen } = page()
    await dispatch(check([taxi], routeName, false, byHand, screen))
    expect(navigation.push).toHaveBeenCalledWith('ReceiptAddList', { receiptList, routeName })
  }
})

test('a corrected invoice is checked by the rules of its list and goes back there', async () => {
  // These endpoints answer with a single invoice, not with a list as in answers.
  const one = (name: keyof typeof Api) => jest.spyOn(Api, name).mockResolvedValue({ code: 200, data: taxi } as never)
  // The first spy only has to be in place, so its handle is skipped; the other two are compared by
  // route.
  const [, own, company] = [one('checkReallyInvoiceSimple'), one('checkFolderReceipt'), one('checkInvoiceSimple')]
  for (const [routeName, asked] of [['InvoiceInList', company] as const, ['NewBill', own] as const]) {
    const refreshItem = jest.fn()
    const { navigation, screen } = page({ refreshItem })
    // The spies live through both rounds, so the count starts again at zero for each.
    asked.mockClear()
    await dispatch(checkReallyInvoiceSimple(taxi, routeName, screen))
    expect(asked).toHaveBeenCalledTimes(1)
    expect(navigation.goBack).toHaveBeenCalledTimes(1)
    expect(refreshItem).toHaveBeenCalledWith(taxi)
  }
})

/**
 * The same three values twice: as the invoice carries them, and as the payee candidate made of
 * them, where sellerExtra becomes extra.
 */
const seller = { seller: '盛达五金', sellerExtra: '杭州 0571', sellerAccount: '建行 3300' }
const candidate = { name: '盛达五金', extra: '杭州 0571', account: '建行 3300' }

// Each row names only what its route causes. sheetId and sheetItemId are passed for all of them,
// yet a write-off is expected for 'BillDetailPage' alone.
test.each<[routeName: string, leaves: object]>([
  ['NewBill', { returnToForm: [[[candidate]]], handedBack: 1 }],
  ['EditBill', { returnToForm: [[[candidate]]], handedBack: 1 }],
  ['SelectInvoiceDetail', { goBack: 1, handedBack: 1 }],
  ['MakeNote', { backTo: [['MakeNote']], handedBack: 1 }],
  ['BillDetailPage', { writtenOff: [[{ sheetId: 1, sheetItemId: 2, invoiceIds: [11, 12] }]] }],
  ['MineReceipt', { backTo: [['MineReceipt', entryPages]] }],
  ['', { backTo: [['MineReceipt', entryPages]] }],
])('saved for %j', async (routeName, leaves) => {
  // Invoice 12 has a seller but neither extra nor account; the candidates expected above come from
  // invoice 11 only.
  const stored = [
    { id: 11, ...seller },
    { id: 12, seller: '甲' },
  ]
  answers('createMineReceipt', ...stored)
  const writeOff = answers('writeoffMineBill')
  const setInvoices = jest.fn()
  const { navigation, screen } = page({ setInvoices, sheetId: 1, sheetItemId: 2 })
  const completionAlert = { returnToForm: jest.fn() }
  const submitSucMenu = { show: jest.fn() }
  await dispatch(
    createMineReceipt([{ ...taxi }, { ...taxi }], routeName, { ...screen, completionAlert, submitSucMenu }),
  )
  // Everything starts as not having happened and leaves is spread last, so an exit that a row does
  // not name fails the case.
  expect({
    goBack: navigation.goBack.mock.calls.length,
    backTo: navigation.backTo.mock.calls,
    returnToForm: completionAlert.returnToForm.mock.calls,
    writtenOff: writeOff.mock.calls,
    handedBack: setInvoices.mock.calls.length,
  }).toEqual({ goBack: 0, backTo: [], returnToForm: [], writtenOff: [], handedBack: 0, ...leaves })
  if (setInvoices.mock.calls.length) expect(setInvoices).toHaveBeenCalledWith(stored)
  expect(submitSucMenu.show.mock.calls).toEqual(routeName === 'BillDetailPage' ? [['核销成功']] : [])
})

test('a second try after a failed write-off stores nothing again but what has joined', async () => {
  const save = answers('createMineReceipt', { id: 11 })
  // Only the first write-off is refused. By then the invoice is stored, which is the state the
  // second try has to cope with.
  const writeOff = jest.spyOn(Api, 'writeoffMineBill').mockRejectedValueOnce(refusal)
  const { screen } = page({ sheetId: 1, sheetItemId: 2 })
  const submitSucMenu = { show: jest.fn() }
  // Two objects with equal contents: the second must still be stored, so an invoice cannot be
  // known as stored by its contents.
  const [first, second]: ReceiptData[] = [{ ...taxi }, { ...taxi }]
  const saving = (...invoices: ReceiptData[]) =>
    dispatch(createMineReceipt(invoices, 'BillDetailPage', { ...screen, submitSucMenu }))
  await saving(first!)
  expect(toast).toHaveBeenLastCalledWith('服务繁忙')
  expect(submitSucMenu.show).not.toHaveBeenCalled()

  save.mockResolvedValue({ code: 200, data: [{ id: 12 }] })
  writeOff.mockResolvedValue({ code: 200, data: null })
  await saving(first!, second!)
  // One invoice was sent in each try, although the second try was given two. The write-off still
  // names both, 11 from the first try and 12 from the second.
  expect(save.mock.calls.map(([sent]) => (sent as unknown as object[]).length)).toEqual([1, 1])
  expect(writeOff).toHaveBeenLastCalledWith({ sheetId: 1, sheetItemId: 2, invoiceIds: [11, 12] })
})

test.each([
  { shown: [11], told: [['提交成功']] },
  { shown: [], told: [] },
])('a write-off whose answer got lost has happened when the entry shows $shown', async ({ shown, told }) => {
  // The entry changes at the moment of the request, and then the answer is lost. Looking at the
  // entry before the request would find nothing.
  jest.spyOn(Api, 'writeoffMineBill').mockImplementationOnce(() => {
    jest.spyOn(Api, 'getTradeInstanceDetail').mockResolvedValue(entryShows(...shown))
    return Promise.reject(new TransportFailure('unreachable'))
  })
  const submitSucMenu = { show: jest.fn() }
  await dispatch(writeoffMineBill(1, 2, [11], { submitSucMenu }))
  expect(submitSucMenu.show.mock.calls).toEqual(told)
})

test('invoices of the company lead to the list in which the first one stands', async () => {
  // The first invoice decides: 'IN' leads to InvoiceInList although an 'OUT' follows. With null
  // data, as in the second round, the way leads to InvoiceOutList.
  const save = answers('createMineReceiptCorp', { property: 'IN' }, { property: 'OUT' })
  const { navigation, screen } = page()
  await dispatch(createMineReceiptCorp([taxi], screen))
  save.mockResolvedValue({ code: 200, data: null })
  await dispatch(createMineReceiptCorp([taxi], screen))
  expect(navigation.backTo.mock.calls.map(([name]) => name)).toEqual(['InvoiceInList', 'InvoiceOutList'])
  expect(emit).toHaveBeenCalledWith('Notify_Refresh_Invoice_List')
  save.mockRejectedValue({ code: 500 })
  await dispatch(createMineReceiptCorp([taxi], screen))
  expect(toast).toHaveBeenLastCalledWith('保存失败')
})
