import { TransportFailure } from '@/service/ApiReply'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { deviceEvents } from '@/service/events'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import { ContactAccountActions, MineAccountActions } from './AccountActions'

const { dispatch } = createAppStore()
const sent = jest.spyOn(HttpClient, 'sendRequest').mockResolvedValue({ code: 200, data: null })
const events = jest.spyOn(deviceEvents, 'emit')
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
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
  expect(sent.mock.calls.map(([path, method, body]) => [method, path, body])).toEqual([[method, path, body]])
})

test('a refused edit tells nobody and keeps the form open', async () => {
  sent.mockRejectedValueOnce({ code: 500, msg: '卡号已存在' })
  await dispatch(MineAccountActions.modifyBankAccount(9, typed, form))
  jest.runAllTimers()
  expect(events).toHaveBeenCalledWith('Public_Error_Toast_Listen', '卡号已存在')
  expect(events).not.toHaveBeenCalledWith('Notify_Modify_From_Bank_Account', expect.anything())
  expect(form.params.modifyAccount).not.toHaveBeenCalled()
  expect(goBackAfter).not.toHaveBeenCalled()
})

const accounts = [5, 6, 7].map((id) => ({ id, isDefault: id === 6 }) as PayeeAccount)
test.each([
  ['the default is deleted, the first one left takes its place', MineAccountActions, 6, [5, 7], 5],
  ['another one is deleted, the default stays', MineAccountActions, 5, [6, 7], 6],
  ["a contact's default is deleted, none is left", ContactAccountActions, 6, [5, 7], undefined],
])('when %s', async (_, actions, id, left, byDefault) => {
  const state = { accountList: accounts }
  const screen = { state, setState: (patch: object) => Object.assign(state, patch) }
  await dispatch(
    actions.deleteAccount(
      accounts.find((account) => account.id === id)!,
      screen as never,
    ),
  )
  const { accountList } = state
  expect(accountList.map((account) => account.id)).toEqual(left)
  expect(accountList.find(({ isDefault }) => isDefault)?.id).toBe(byDefault)
  expect(events).toHaveBeenCalledWith('Notify_Modify_From_Bank_Account', { delete: true, id })
})

const saved = { ...typed, id: 9, accountType: 'BANK', isDefault: false } as const
const list = { state: { accountList: [saved] }, setState() {} } as never
test.each<[what: string, change: Thunk, before: PayeeAccount[], after: PayeeAccount[], told: string]>([
  ['added', MineAccountActions.createBankAccount(typed, form), [], [saved], '添加成功'],
  [
    'edited',
    MineAccountActions.modifyBankAccount(9, typed, form),
    [saved],
    [{ ...saved, isDefault: true }],
    '修改成功',
  ],
  ['deleted', MineAccountActions.deleteAccount(saved, list), [saved], [], 'Notify_Modify_From_Bank_Account'],
])('an account that was %s counts as such, also when the answer got lost', async (_, change, before, after, told) => {
  sent.mockRejectedValueOnce(new TransportFailure('timeout'))
  for (const data of [before, after]) {
    expect(events.mock.calls.flat()).not.toContain(told)
    sent.mockResolvedValueOnce({ code: 200, data })
    await dispatch(change)
  }
  expect(events.mock.calls.flat()).toContain(told)
  expect(sent.mock.calls.filter(([, method]) => method !== 'GET')).toHaveLength(1)
})
