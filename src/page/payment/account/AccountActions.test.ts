/*
 * Tests the account actions of contacts and of the user against a faked `HttpClient.sendRequest`,
 * dispatching them to an app store. `held` plays the list kept by the service: reads answer with
 * it, and tests set it to say what was really saved. Messages and notifications are both observed
 * through `deviceEvents.emit`. The cases cover the requests sent, a refusal, the default after a
 * deletion, and changes whose answer is lost.
 */
import { tellUnanswered } from '@/screen/questions'
import { untilEnded } from '@/screen/untilEnded'
import { TransportFailure } from '@/service/ApiReply'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { deviceEvents } from '@/service/events'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import { ContactAccountActions, MineAccountActions } from './AccountActions'

const { dispatch } = createAppStore()
/** What the owner has by now. */
let held: PayeeAccount[]
/**
 * Contact paths answer with an object that carries the same list as Alipay and as bank accounts;
 * other paths answer with the bare list. Anything but a GET succeeds without data and leaves
 * `held` alone.
 */
const sent = jest.spyOn(HttpClient, 'sendRequest').mockImplementation(async (path, method) => {
  const isContact = path.startsWith('/v1/contact')
  const read = () => (isContact ? { contact: {}, aliAccount: held, bankAccount: held } : held)
  return { code: 200, data: method === 'GET' ? read() : null }
})
/** The requests that change something. */
const changes = () => sent.mock.calls.filter(([, method]) => method !== 'GET')
const events = jest.spyOn(deviceEvents, 'emit')
beforeEach(() => {
  jest.useFakeTimers()
  // Clears the recorded calls but keeps the implementations, so the fake service goes on answering
  // in the next test.
  jest.clearAllMocks()
  held = []
  return tellUnanswered()
})

const goBackAfter = jest.fn()
const form = { params: { modifyAccount: jest.fn() }, navigation: { goBackAfter } as never }
const typed = { accountName: '丁浩', accountNo: '6222021', isDefault: true }
const ofContact = { ...typed, contactId: 3 }

test.each<[what: string, action: Thunk, request: [method: string, path: string, body: object]]>([
  [
    "a contact's Alipay account is added",
    ContactAccountActions.creacteAlipayAccount(ofContact, form),
    ['POST', '/v1/contact/account', { ...ofContact, accountType: 'ALIPAY', business: false }],
  ],
  [
    "a contact's card is edited, never as the default",
    ContactAccountActions.modifyBankAccount(9, ofContact, form),
    ['PUT', '/v1/contact/account', { ...ofContact, id: 9, accountType: 'BANK', isDefault: false, business: false }],
  ],
  [
    'an own card is added',
    MineAccountActions.createBankAccount(typed, form),
    ['POST', '/v1/my/accounts', { ...typed, accountType: 'BANK' }],
  ],
  [
    'an own Alipay account is edited',
    MineAccountActions.modifyAlipayAccount(9, typed, form),
    ['PUT', '/v1/my/accounts', { ...typed, accountId: 9, accountType: 'ALIPAY' }],
  ],
])('%s', async (_, action, [method, path, body]) => {
  await dispatch(action)
  // Calls are recorded with the path first and the table lists the method first, hence the
  // reordering. Comparing with a list of one also proves that a single changing request was sent.
  expect(changes().map(([path, method, body]) => [method, path, body])).toEqual([[method, path, body]])
})

test('a refused edit tells nobody and keeps the form open', async () => {
  // Applies to the next request only; later ones get the usual answers again.
  sent.mockRejectedValueOnce({ code: 500, msg: '卡号已存在' })
  await dispatch(MineAccountActions.modifyBankAccount(9, typed, form))
  // Runs whatever is still waiting on a timer, so that the negative checks below would also notice
  // a delayed effect.
  jest.runAllTimers()
  expect(events).toHaveBeenCalledWith('Public_Error_Toast_Listen', '卡号已存在')
  expect(events).not.toHaveBeenCalledWith('Notify_Modify_From_Bank_Account', expect.anything())
  expect(form.params.modifyAccount).not.toHaveBeenCalled()
  expect(goBackAfter).not.toHaveBeenCalled()
})

/**
 * Accounts 5, 6 and 7, with 6 as the default.
 */
const accounts = [5, 6, 7].map((id) => ({ id, isDefault: id === 6 }) as PayeeAccount)
test.each([
  ['the default is deleted, the first one left takes its place', MineAccountActions, 6, [5, 7], 5],
  ['another one is deleted, the default stays', MineAccountActions, 5, [6, 7], 6],
  ["a contact's default is deleted, none is left", ContactAccountActions, 6, [5, 7], undefined],
])('when %s', async (_, actions, id, left, byDefault) => {
  const state = { accountList: accounts }
  // Merges into the same object, so `state` can be read afterwards to see what the action wrote.
  const screen = { state, setState: (patch: object) => Object.assign(state, patch) }
  await dispatch(
    actions.deleteAccount(
      accounts.find((account) => account.id === id)!,
      screen as never,
    ),
  )
  const { accountList } = state
  expect(accountList.map((account) => account.id)).toEqual(left)
  // Deleting 6 from the user's accounts leaves 5 and 7 and makes 5 the default. For a contact no
  // default remains, so `find` yields undefined, which is what the table expects.
  expect(accountList.find(({ isDefault }) => isDefault)?.id).toBe(byDefault)
  expect(events).toHaveBeenCalledWith('Notify_Modify_From_Bank_Account', { delete: true, id })
})

/**
 * The record as the service holds it after saving. Its `isDefault` differs from the one in
 * `typed`, and the added account must still be recognised.
 */
const saved = { ...typed, id: 9, accountType: 'BANK', isDefault: false } as const
const list = { state: { accountList: [saved] }, setState() {} } as never
/**
 * Has the same name, number and type as the account being added and differs by its id. Finding it
 * in the list must therefore not pass for success.
 */
const old = { ...typed, id: 8, accountType: 'BANK' } as const
test.each<[what: string, change: Thunk, before: PayeeAccount[], after: PayeeAccount[], told: string]>([
  ['added', MineAccountActions.createBankAccount(typed, form), [old], [old, saved], '添加成功'],
  [
    'edited',
    MineAccountActions.modifyBankAccount(9, { ...typed, subBranch: '城西支行' }, form),
    [{ ...saved, isDefault: true }],
    [{ ...saved, isDefault: true, subBranch: '城西支行' }],
    '修改成功',
  ],
  ['deleted', MineAccountActions.deleteAccount(saved, list), [saved], [], 'Notify_Modify_From_Bank_Account'],
])('an account that was %s counts as such once the service has it', async (_, change, before, after, told) => {
  held = before
  // Every changing request fails as if the answer were lost, after `held` was set to what the
  // service has by then. Reads still work, so the action can find out.
  const lose = (has: PayeeAccount[]) =>
    sent.mockImplementation(async (_path, method) => {
      if (method === 'GET') return { code: 200, data: held }
      held = has
      throw new TransportFailure('unreachable')
    })
  // Taken before `lose` replaces it, and put back at the end for the next case.
  const usual = sent.getMockImplementation()
  lose(before)
  await untilEnded(dispatch(change))
  // First attempt: the service has not saved anything, so success must not be announced.
  // Flattening the arguments lets `told` be either an event name or a message.
  expect(events.mock.calls.flat()).not.toContain(told)
  await jest.advanceTimersByTimeAsync(25_000)
  // Second attempt: the answer is lost again, but this time the list shows the change, and that is
  // enough to announce it.
  lose(after)
  await untilEnded(dispatch(change))
  expect(events.mock.calls.flat()).toContain(told)
  // One changing request for each of the two dispatches, so a lost answer did not lead to a silent
  // repeat.
  expect(changes()).toHaveLength(2)
  sent.mockImplementation(usual)
})
