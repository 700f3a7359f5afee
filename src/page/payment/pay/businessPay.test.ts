/*
 * Follows a business payment from the fee check through the form and its request body to the saved
 * payment and its repayment. Most cases lay patches from the payee and detail helpers over a form
 * from `newPayForm` and judge them by what `paymentBody` sends, so the helpers are tested
 * together. Later cases cover what the device remembers, how remembered accounts are matched with
 * the current ones, and how much can be repaid. API methods are replaced by spies, and the order
 * of patches matters because a later spread overrides an earlier one.
 */
import { systemAlert } from '@/platform/systemAlert'
import { Api } from '@/service/Api'
import type { BusinessPayment, FeeCheckResult } from '@/service/endpoints/businessApi'
import { deviceEvents } from '@/service/events'
import { createAppStore } from '@/store/createAppStore'
import { dropGoneAccounts, followMineAccounts } from '../account/heldAccounts'
import { payContact, payShop, payUser, toAlipay, toCard } from '../form/payee'
import { outstanding, withRepayment } from '../repay/repayable'
import { checkBusinessFee } from './BusinessPayActions'
import { choicesOf, lastPayee } from './payChoices'
import { payeeOf, payFees, payOrders } from './payDetails'
import { newPayForm, savedPayForm } from './payForm'
import type { PayForm } from './payForm'
import { paymentBody } from './paymentBody'

// With a bare mock in place of the system dialog, a test can read the buttons passed to it and
// press them itself.
jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }))

const user = { id: 1, name: '周子昂' }
const contact = { id: 3, name: '丁浩' }
const place = { bank: '招商银行', subBranch: '城西支行', province: '浙江省', city: '杭州市' }
/**
 * `alipay` and `card` are patches of form fields, ready to be spread over a form. They touch
 * different fields, so one form can hold both, and `payType` decides which one is sent.
 */
const alipay = toAlipay({ id: 8, accountNo: '13800000003' })
const card = toCard({ id: 7, accountNo: '6222', ...place })
const shop = { ...place, accountName: '优采', accountNo: '6444' }

describe('the fee standard', () => {
  const { dispatch } = createAppStore()
  // Toasts are observed as events here, since showing one emits `public_toast_listen`.
  const events = jest.spyOn(deviceEvents, 'emit')
  const alerts = jest.mocked(systemAlert)
  const submit = jest.fn()
  // Clearing first keeps the calls of one case out of the counts of the next. It has to come
  // before the dispatch, because the assertions read the calls afterwards.
  const check = async (answer: FeeCheckResult | null) => {
    jest.clearAllMocks()
    jest.spyOn(Api, 'checkFee').mockResolvedValue({ code: 200, data: answer })
    await dispatch(checkBusinessFee('12.50', 'drawmoney', 5, { _submitBusinessPay: submit }))
  }

  // `isExceed` is looked at before `isBlock`, so a block without an excess is still submitted, and
  // so is an empty answer. A null answer says nothing about the amount and therefore stops the
  // payment with a toast. A block shows the server's `msg` and falls back to a fixed text without
  // one.
  test.each<[answer: FeeCheckResult | null, toast: string | null, sent: number]>([
    [{ isExceed: true, isBlock: true, msg: '超出招待标准' }, '超出招待标准', 0],
    [{ isExceed: true, isBlock: true }, '您的金额受限，禁止提交', 0],
    [{ isExceed: false, isBlock: true }, null, 1],
    [{}, null, 1],
    [null, '检查超标出错', 0],
  ])('answers %j', async (answer, toast, sent) => {
    await check(answer)
    // The label travels in upper case, 'drawmoney' as 'DRAWMONEY', while the amount stays the
    // string that was passed in.
    expect(Api.checkFee).toHaveBeenCalledWith({ amount: '12.50', docs: 'DRAWMONEY', labelId: 5 })
    const toasts = events.mock.calls.filter(([name]) => name === 'public_toast_listen').map(([, text]) => text)
    expect([toasts, submit.mock.calls.length]).toEqual([toast ? [toast] : [], sent])
  })

  test('asks before an amount above it is submitted', async () => {
    await check({ isExceed: true })
    expect(submit).not.toHaveBeenCalled()
    // The defaults keep the destructuring from throwing if the dialog got no buttons. The first
    // button must carry no handler, so that cancelling does nothing; the second one submits.
    const [, text, [cancel, agree] = []] = alerts.mock.lastCall!
    expect([text, cancel?.onPress]).toEqual(['您的金额已超标，是否继续提交', undefined])
    agree?.onPress?.()
    expect(submit).toHaveBeenCalledTimes(1)
  })
})

/**
 * Builds the request of a new form with some fields replaced. The patch is spread last and so wins
 * over the defaults.
 */
const sent = (label: string, form: Partial<PayForm>) => paymentBody({ ...newPayForm({ label }), ...form }, user, [])
const project = { projId: 21, proj: '北引桥' }
const contract = { id: 31, shortName: '钢材采购' }
/**
 * Links and accounts that don't apply are expected as empty strings rather than left out, so these
 * two objects serve as the base that a case overrides in part.
 */
const noAccount = { payeeAccount: '', payeeBank: '', payeeBranch: '', province: '', city: '' }
const noLinks = { proj: '', projId: '', contr: '', contrId: '', contrPlan: '', contrPlanId: '' }

// Each form holds more than its request may carry. Cash drops both accounts, Alipay drops the
// card, and a project is dropped where the form does not relate to one. Amounts are sent with two
// decimals: '12.5' becomes '12.50', and 0.1 and 0.2 add up to '0.30' without a floating-point
// remainder. The notebook case uses 0 as an id, which must survive in `detailIds`. A condition
// with a null id counts as none.
test.each<[what: string, label: string, form: Partial<PayForm>, body: object]>([
  [
    'the user is paid in cash, whatever accounts are held',
    'borrow',
    { ...payContact(contact), ...payUser(), ...alipay, ...card, amount: '12.5', project },
    { client: '周子昂', clientId: 1, tradeType: 'CASH', ...noAccount, amount: '12.50', ...noLinks, ...project },
  ],
  [
    'a contact is paid by Alipay',
    'drawmoney',
    { ...payContact(contact), ...card, ...alipay, payType: 'ALIPAY', project },
    { client: '丁浩', clientId: 3, ...noAccount, payeeAccount: '13800000003', ...noLinks, detailType: 'NONE' },
  ],
  [
    'a shop order is paid to the card of its shop',
    'drawmoney',
    { ...payOrders([{ id: 41, total: 30.5 }]), ...payShop({ ...shop, accountType: 'BANK' }) },
    {
      client: '优采',
      clientId: '',
      tradeType: 'BANK',
      payeeAccount: '6444',
      payeeBank: '招商银行',
      payeeBranch: '城西支行',
      province: '浙江省',
      city: '杭州市',
      amount: '30.50',
      detailType: 'MALL',
      detailIds: [41],
    },
  ],
  [
    'somebody is known by name alone',
    'expense',
    { selectSelf: false, name: '王师傅', contactItem: null, withProject: false, project },
    { client: '王师傅', clientId: null, ...noLinks },
  ],
  [
    'records of the notebook are paid for a contract without a condition',
    'drawmoney',
    {
      ...payFees([0.1, 0.2].map((amount, id) => ({ id, amount }))),
      relatedContract: true,
      noRelated: false,
      contract,
      project,
      contractPlan: { id: null, title: '不关联条件', amount: '' },
    },
    { ...noLinks, contr: '钢材采购', contrId: 31, amount: '0.30', detailType: 'DIARY', detailIds: [0, 1] },
  ],
])('%s', (_, label, form, body) => {
  const request = sent(label, form)
  expect(request).toMatchObject(body)
  // `toMatchObject` ignores surplus keys, so the absence of `detailType` under other labels needs
  // a check of its own.
  expect('detailType' in request).toBe(label === 'drawmoney')
})

describe('the payee follows the shop order', () => {
  // Without a number the order has a null account, which sends `payeeOf` down the `leaveShop` path
  // instead of `payShop`.
  const order = (accountNo?: string) => ({
    id: 41,
    total: 30.5,
    account: accountNo ? { ...shop, accountNo, accountType: 'BANK' as const } : null,
  })
  const ofShop = newPayForm({ label: 'drawmoney', detailFlag: { value: 'MALL' }, orderData: [order('6444')] } as never)
  // Imitates a stored payment by adding an id and a numeric amount to the request. No
  // `mallDetails` are passed to `savedPayForm`, so the saved form knows that a shop was paid only
  // from the detail type and the empty `clientId`.
  const filed = { ...paymentBody(ofShop, user, []), id: 2, amount: 30.5 } as never as BusinessPayment
  const saved = savedPayForm('drawmoney', { dealing: filed, dataSet: '' }, user.id)
  const ofContact = { ...newPayForm({ label: 'drawmoney' }), ...payContact(contact), ...card, payType: 'BANK' as const }

  test.each([
    ['another shop', ofShop, [order('6555')], '优采 6555'],
    ['another shop, in a saved payment', saved, [order('6555')], '优采 6555'],
    ['an order without an account', ofShop, [order()], ' '],
    ['an order without an account, in a saved payment', saved, [order()], ' '],
    ['no order any more', ofShop, [], ' '],
    ['an order without an account, and the user had chosen', ofContact, [order()], '丁浩 6222'],
  ])('%s', (_case, before, orders, paid) => {
    // `payeeOf` gets the form as it was before the change, because only then can it tell a payee
    // that came from a shop, which must go, from one the user had chosen, which stays.
    const { client, payeeAccount } = paymentBody({ ...before, ...payeeOf(orders, before) }, user, [])
    // Name and number are joined by a blank, so ' ' means that both are empty.
    expect(`${client} ${payeeAccount}`).toBe(paid)
  })
})

test('a saved payment is sent again as it was, and to the user under their own name', () => {
  const payment = sent('drawmoney', {
    ...payContact(contact),
    ...card,
    payType: 'BANK',
    amount: '80',
    date: 5,
    remark: '急',
    cause: { id: 51, name: '材料费' },
    fromCompany: { id: 61, name: '第一分公司' },
    relatedContract: true,
    noRelated: false,
    contract,
    contractPlan: { id: 71, title: '预付款', amount: 9 },
  })
  // The request has the amount as '80.00' and a stored payment as the number 80; `savedPayForm`
  // formats it back to the same string.
  const dealing = { ...payment, id: 2, amount: 80 } as BusinessPayment
  const form = savedPayForm('drawmoney', { dealing, dataSet: '第一分公司' }, '1')
  // Any field lost on the way through `savedPayForm` would show up here. The amount 9 of the
  // condition is in fact replaced by an empty string there, so the equality also proves that the
  // request does not depend on it.
  expect(paymentBody(form, user, [])).toEqual(payment)
  expect(paymentBody({ ...form, ...payUser() }, user, [])).toMatchObject({ client: '周子昂', clientId: 1 })
})

test('a new form gets back the accounts of the user, never those of somebody else', () => {
  const own = { ...newPayForm({ label: 'borrow' }), ...alipay, ...card }
  // What is remembered carries over between labels: accounts from a 'borrow' form are offered in
  // an 'expense' form.
  expect({ ...newPayForm({ label: 'expense' }), ...lastPayee(choicesOf(own)) }).toMatchObject({ ...alipay, ...card })
  const other = { ...own, ...payContact(contact), ...card }
  expect(lastPayee(choicesOf(other))).toEqual({ contactItem: contact })
  // Checking the serialized choices covers all fields at once, so the number of another person's
  // card can't slip through under some other key.
  expect(JSON.stringify(choicesOf(other))).not.toContain(card.bankAccount)
})

test('a remembered account that was corrected or deleted since changes in the new form', async () => {
  // Same id 7 as the remembered card but a new number, so the account has to be recognised by its
  // id and not by '6222'.
  const kept = { id: 7, accountType: 'BANK', accountNo: '6333', accountName: '周子昂', ...place } as const
  jest.spyOn(Api, 'getMineAccountList').mockImplementation(async (params) => ({
    code: 200,
    data: params?.type === 'BANK' ? [kept] : [],
  }))
  const state = { ...newPayForm({ label: 'borrow' }), ...alipay, ...card }
  // Writes into the same object that the thunk reads, so the assertion sees the final state after
  // all patches.
  const setState = (patch: Partial<PayForm>) => void Object.assign(state, patch)
  await createAppStore().dispatch(followMineAccounts({ state, setState }))
  expect(state).toMatchObject({ alipayAccountId: '', alipayAccount: '', bankAccountId: 7, bankAccount: '6333' })
})

test('a form that remembers no account of the user offers the default one', async () => {
  // The default comes second on purpose: taking merely the first account would give 7 instead of
  // 8.
  const all = [7, 8].map((id) => ({
    id,
    accountType: 'BANK' as const,
    accountNo: `62${id}`,
    accountName: '周子昂',
    isDefault: id === 8,
  }))
  jest.spyOn(Api, 'getMineAccountList').mockImplementation(async (params) => ({
    code: 200,
    data: params?.type === 'BANK' ? all : [],
  }))
  const state = newPayForm({ label: 'borrow' })
  const setState = (patch: Partial<PayForm>) => void Object.assign(state, patch)
  await createAppStore().dispatch(followMineAccounts({ state, setState }))
  expect(state).toMatchObject({ bankAccountId: 8, bankAccount: '628' })
})

// The same expectation holds for the user, whose accounts come from `getMineAccountList`, and for
// a contact, whose accounts come from `GetContactsDetail`.
test.each([payUser(), payContact(contact)])(
  'of remembered numbers only those stay that the payee has',
  async (payee) => {
    const left = [{ id: 7, accountType: 'ALIPAY', accountNo: 'ding@mail.example', accountName: '丁浩' }] as const
    jest.spyOn(Api, 'getMineAccountList').mockImplementation(async (params) => ({
      code: 200,
      data: params?.type === 'ALIPAY' ? [...left] : [],
    }))
    jest.spyOn(Api, 'GetContactsDetail').mockResolvedValue({ code: 200, data: { contact, aliAccount: [...left] } })
    const state = { ...newPayForm({ label: 'borrow' }), ...payee }
    // The Alipay number is in the stubbed answers and stays, while '6222' is in neither and is
    // emptied.
    Object.assign(state, { alipayAccount: 'ding@mail.example', bankAccount: '6222' })
    const setState = (patch: Partial<PayForm>) => void Object.assign(state, patch)
    await createAppStore().dispatch(dropGoneAccounts({ state, setState }))
    expect(state).toMatchObject({ alipayAccount: 'ding@mail.example', bankAccount: '' })
  },
)

/**
 * What can be repaid is the amount less what is verified and what is being verified: 1000 - 300 -
 * 200 = 500.
 */
const borrowed = {
  id: 2,
  label: 'borrow',
  creatorId: 1,
  dealStatus: 'DONE',
  verifiable: true,
  amount: 1000,
  verifiedAmount: 300,
  verifyingAmount: 200,
}
// Each row changes one condition of the base payment. In the second, 600 + 400 uses up the 1000;
// the last three give 0 although 500 is arithmetically open.
test.each<[what: string, change: Partial<BusinessPayment>, left: number]>([
  ['was paid out', {}, 500],
  ['is on its way back as a whole', { verifiedAmount: 600, verifyingAmount: 400 }, 0],
  ['waits to be paid out', { dealStatus: 'DEALING' }, 0],
  ['belongs to somebody else', { creatorId: 3 }, 0],
  ['was never to be given back', { verifiable: false }, 0],
])('money that %s can be repaid up to what is left', (_, change, left) => {
  const process = { id: 4, objectId: 2, type: 'AUDIT_SCATTERED', status: 'ACCEPT' } as const
  // The second argument is the id of the user, which must equal `creatorId`.
  expect(outstanding({ dealing: { ...borrowed, ...change }, process }, 1)).toBe(left)
})

test('a repayment that was decided changes its own payment alone', () => {
  // `verifiedAmount` is missing on purpose and has to count as 0, so that the accepted 200 moves
  // over from `verifyingAmount`.
  const dealing = { id: 1, amount: 900, verifyingAmount: 200 }
  const detail = { dealing, repayments: [{ id: 5, amount: 200, status: 'DEALING', createTime: 0 }] }
  const change = { index: 0, status: 'DONE' }
  // The index alone is not enough: position 0 holds id 5, so a change for id 6 must return the
  // very same object, which `toBe` checks.
  expect(withRepayment(detail, { ...change, id: 6 })).toBe(detail)
  expect(withRepayment(detail, { ...change, id: 5 })).toMatchObject({
    dealing: { verifiedAmount: 200, verifyingAmount: 0 },
    repayments: [{ status: 'DONE' }],
  })
})
