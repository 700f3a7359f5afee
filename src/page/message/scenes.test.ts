/*
 * Checks what a push notification opens and what the message of the same scene opens, side by
 * side. Notifications go in through deviceEvents and come out at rootNavigation.dispatch, which is
 * replaced so that it reports to `push`; messages get `push` as their navigation directly. Each
 * test therefore reads one mock, after `settle` has let the pending promises run.
 */
import { rootNavigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import { dropTokens, takeTokens } from '@/service/session'
import { createAppStore } from '@/store/createAppStore'
import { MessageJump } from './MessageJump'
import { pushNotifications } from './pushNotifications'

// Long ids come as texts. As numbers they would lose their last digits.
const [documentId, orderId, reportId] = ['807000000000000001', '807000000000000002', '807000000000000003']
const push = jest.fn()
/**
 * A timer fires only after the promise callbacks already queued, so mocked replies and the steps
 * chained to them are through by then.
 */
const settle = () => new Promise((done) => setTimeout(done))

beforeEach(() => {
  push.mockClear()
  // An opened notification is dropped without an access token, so the tests start logged in.
  takeTokens({ accessToken: 'a', refreshToken: 'r' })
  // Opening a notification also refreshes counts and approval lists. These replies keep that from
  // reaching the service.
  for (const name of ['getUnReadCount', 'mineApply', 'mineApproval', 'mineCopy', 'mineHistory'] as const)
    jest.spyOn(Api, name).mockResolvedValue({ code: 200, data: null } as never)
  jest.spyOn(Api, 'getMessageDetial').mockResolvedValue({ code: 200, data: null })
  // A message names no document of its own. This reply supplies it, with the same id that the
  // notification carries as objectId, so both can be held against `document`.
  jest
    .spyOn(Api, 'getMessageFrom')
    .mockResolvedValue({ code: 200, data: { objectId: documentId, type: 'AUDIT_TRADE' } })
  const seal = { stamp: { id: 7 } }
  jest.spyOn(Api, 'stampApprovalDetail').mockResolvedValue({ code: 200, data: seal } as never)
  jest.spyOn(rootNavigation, 'isReady').mockReturnValue(true)
  jest.spyOn(rootNavigation, 'getRootState').mockReturnValue(undefined as never)
  // Unpacks the navigation action into name and params, the form in which a message's own push is
  // called.
  jest.spyOn(rootNavigation, 'dispatch').mockImplementation((action) => {
    const { name, params } = (action as { payload: { name: string; params: unknown } }).payload
    push(name, params)
  })
})
afterEach(() => jest.restoreAllMocks())

const document = ['BillDetailPage', { id: documentId }]
/**
 * Both open the same page, but only a notification passes PUSH_ORDER along.
 */
const order = ['BillDetailPage', { id: orderId, routeName: 'MessageJump', pushType: 'PUSH_ORDER' }]
const orderRead = ['BillDetailPage', { id: orderId, routeName: 'MessageJump' }]
const report = [expect.stringMatching(/^CashFlow(Daily|Weekly)Detail$/), { id: reportId }]

// What a notification opens, and what the message of the same scene does.
test.each([
  ['AUDIT_REMIND', document, document],
  ['AUDIT_WITHDRAW', null, document],
  ['AUDIT_REFER', ['ApprovalList', { initPageIndex: 2 }], ['ApprovalList', { initPageIndex: 2 }]],
  ['AUDIT_SYS_REMIND', ['ApprovalList', { initPageIndex: 1 }], ['ApprovalList', { initPageIndex: 1 }]],
  ['ORDER_SYS_REMIND', ['OrderCenterList'], ['CompanyOrderList']],
  ['ORDER_PAY_REMIND', order, orderRead],
  ['ORDER_CLOSE', null, orderRead],
  ['CASHFLOW_WEEKLY', report, report],
  ['CORP_JOIN', ['EmployeeToBeAdded'], ['EmployeeToBeAdded']],
  ['INVOICE_WAIT', null, null],
  ['__proto__', null, null],
])('%s opens what it is about', async (scene, notified, read) => {
  // The scene '__proto__' opens nothing because byScene keeps its entries in a Map; a lookup in a
  // plain object would find the prototype.
  const { dispatch } = createAppStore()
  // A null target means that nothing was pushed. A target without params expects undefined as the
  // second argument; otherwise only the params named in the table are compared.
  const expectOpened = (target: unknown[] | null) => {
    if (!target) return expect(push).not.toHaveBeenCalled()
    const [name, params] = target
    expect(push).toHaveBeenCalledTimes(1)
    expect(push.mock.calls[0]).toEqual([name, params ? expect.objectContaining(params) : undefined])
  }
  // What both ways share. The id and objectId are added for the notification only, since a message
  // has its id outside its parameters and asks the service for the document.
  const matter = { scene, orderId, reportId }
  pushNotifications.addPageListener({ dispatch })
  deviceEvents.emit(
    'KAliCloudPushOpen',
    JSON.stringify({ extras: JSON.stringify({ ...matter, id: 9, objectId: documentId }) }),
  )
  await settle()
  expectOpened(notified)
  // Marking as read and reloading the lists do not depend on the scene: they happen for
  // INVOICE_WAIT too, which opens nothing.
  expect(Api.getMessageDetial).toHaveBeenCalledWith(undefined, 9)
  expect(Api.mineApproval).toHaveBeenCalled()

  // The count of calls starts again, as expectOpened wants exactly one for the message.
  push.mockClear()
  // A message carries its matter as a list of key and value pairs, which MessageJump turns back
  // into an object.
  const parameters = Object.entries(matter).map(([key, value]) => ({ key, value }))
  MessageJump.approvalDetail({ id: 9, parameters }, { dispatch, navigation: { push } })
  await settle()
  expectOpened(read)
})

test('a seal request opens with the words of its notification', async () => {
  const { dispatch } = createAppStore()
  pushNotifications.addPageListener({ dispatch })
  // Here extras is an object within an object, not a text within a text: the reader takes both
  // forms.
  const extras = { scene: 'AUDIT_REMIND', processType: 'AUDIT_STAMP', objectId: '7', title: '用章' }
  deviceEvents.emit('KAliCloudPushOpen', { extras })
  await settle()
  const [name, params] = push.mock.calls[0] as [string, object]
  expect([name, params]).toEqual([
    'StampApprovalDetail',
    expect.objectContaining({ type: 'Approval_Mine_Self', navTitle: '用章' }),
  ])
})

test('nothing opens for somebody who has logged out', async () => {
  const { dispatch } = createAppStore()
  pushNotifications.addPageListener({ dispatch })
  // Logging out leaves the listener in place. The token is looked at when the event arrives, so
  // dropping it afterwards still counts.
  dropTokens()
  deviceEvents.emit('KAliCloudPushOpen', { extras: { scene: 'AUDIT_SYS_REMIND', id: '9' } })
  await settle()
  expect(push).not.toHaveBeenCalled()
  expect(Api.getMessageDetial).not.toHaveBeenCalled()
})

// Three ways to fail: '' and the inner '{' can't be parsed, 'null' parses but has no extras to
// take out, and undefined and {} simply lack them. In each case the lists are not reloaded either.
test.each(['', 'null', '{"extras":"{"}', undefined, {}])('%j is no notification of ours', async (payload) => {
  const { dispatch } = createAppStore()
  pushNotifications.addPageListener({ dispatch })
  deviceEvents.emit('KAliCloudPushOpen', payload)
  await settle()
  expect(push).not.toHaveBeenCalled()
  expect(Api.mineApproval).not.toHaveBeenCalled()
})
