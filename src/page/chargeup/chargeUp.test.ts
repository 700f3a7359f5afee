/*
 * Pins down the arithmetic and the bookkeeping of charge-up bills without rendering anything. The
 * first half covers the statement helpers: labour sums, edited rows, totals and booked amounts.
 * The second half takes one complete form, varies it by small patches, and follows it through the
 * checks, the body that is sent and the way back from a saved bill.
 */
import { Constants } from '@/service/Constants/Constants'
import { bookedAmount } from '@/service/statements'
import type { ProjectStatementItem } from '@/service/statements'
import { StatusTool } from '@/service/StatusTool'
import { billedAmount, billingBody, billingChecks, newBilling, savedBilling } from './bill'
import type { BillingFormState } from './bill'
import { editedRows, labourSums, sentRows, totalOf, withoutRow, withRow } from './statementRows'

const { Billing_Detail_Type_SUB_CONTR: SUB_CONTR, Billing_Detail_Type_MATERIAL_FIXED: MATERIAL_FIXED } = Constants
/**
 * Ten units of skilled work at 300 make 3000. The unskilled price has no working time beside it
 * and must add nothing.
 */
const time = { skilledMd: '10.00', skilledPrice: '300.00', unskilledMd: '', unskilledPrice: '200.00' }

// The fee is taken off the sum: 5 per cent of 3000 is 150, which leaves 2850. It comes back as
// text with two decimals, the amount as a number.
test.each([
  ['a fee in per cent', { ...time, manageFeeRate: '5.00' }, { manageFee: '150.00', amount: 2850 }],
  ['no fee', { ...time, manageFeeRate: '' }, { manageFee: '0.00', amount: 3000 }],
  ['nothing', { ...time, skilledMd: '', manageFeeRate: '5.00' }, { manageFee: '0.00', amount: 0 }],
])('labour with %s', (_, typed, sums) => expect(labourSums(typed)).toEqual(sums))

test('a stored row that was removed travels for ever after, a new one leaves no trace', () => {
  const stored: ProjectStatementItem[] = [
    { id: 1, parts: 'a', totalPrice: 100 },
    { id: 2, parts: 'b', totalPrice: 250 },
  ]
  // Without a place the row is appended, so c lands at place 2; the next call names place 0 and
  // replaces a.
  const grown = withRow(editedRows(stored), { id: '' as const, parts: 'c', totalPrice: '5' })
  const changed = withRow(grown, { ...grown.rows[0]!, parts: 'A' }, 0)
  // The inner call removes c at place 2, the outer one b at place 1. Going from the back keeps the
  // places of the remaining rows unchanged.
  const saved = sentRows(withoutRow(withoutRow(changed, 2), 1))
  // Two entries are expected, so c is gone completely, while b survives as a mere deletion. The
  // number 100 has become text on the way.
  expect(saved).toMatchObject([
    { id: 1, parts: 'A', totalPrice: '100' },
    { id: 2, deleted: true },
  ])
  // Reading the sent rows back hides the deleted one from rows, yet sending again must yield the
  // same list, deletion included.
  const again = editedRows(saved)
  expect(again.rows).toHaveLength(1)
  expect(sentRows(again)).toEqual(saved)
})

// Worked through: 100 + 5, then 100 with its negative interest ignored, then 1 without interest,
// makes 206.
test('interest counts when there is any', () =>
  expect(
    totalOf([{ totalPrice: '100', interest: '5' }, { totalPrice: 100, interest: '-3' }, { totalPrice: '1' }]),
  ).toBe(206))

test('a bill books the amount to charge of a construction statement, an entry the sum of its rows', () => {
  // The second statement has no amount to charge, so even a bill has to fall back on its
  // totalPrice.
  const held = { subContr: { amount: '80.00', totalPrice: '100.00' }, materialFixed: { totalPrice: '7.00' } }
  expect(bookedAmount(SUB_CONTR, held, 'bill')).toBe('80.00')
  expect(bookedAmount(SUB_CONTR, held, 'entry')).toBe('100.00')
  expect(bookedAmount(MATERIAL_FIXED, held, 'bill')).toBe('7.00')
})

const user = { id: 7, name: '林晓雯' }
/**
 * Passes every check as it stands. Its typed amount of 0.00 must not matter, since the material
 * statement brings 12.50. It holds both a project and a contract, so that tests can switch
 * withProject and see which one is used.
 */
const form: BillingFormState = {
  ...newBilling(),
  cause: { id: 1, name: '租赁费' },
  fromCompany: { id: 2, name: '总部' },
  progress: { id: 3 } as never,
  detailFlag: StatusTool.getBillingDetailFlag(MATERIAL_FIXED),
  materialFixed: { totalPrice: '12.50' },
  project: { projId: 4, proj: '桥' },
  contract: { id: 5, shortName: '租赁' },
  amount: '0.00',
  contractPlan: { id: null, title: '不关联条件', amount: '' },
}

test('the first thing that is missing is told; a statement brings its own amount', () => {
  // Returns the message of the first check that fails, or undefined when none does.
  const wrong = (patch: Partial<BillingFormState>) => billingChecks({ ...form, ...patch }).find(([is]) => is)?.[1]
  expect(wrong({})).toBeUndefined()
  // Without a kind of detail the typed amount counts again. 0.00 is a non-empty text, so it passes
  // the first amount check and fails the one for being above 0; an empty text already stops at the
  // first.
  expect(wrong({ detailFlag: null })).toBe('挂账金额必须大于0')
  expect(wrong({ detailFlag: null, amount: '' })).toBe('请输入挂账金额')
  expect(wrong({ detailFlag: null, amount: '3.00' })).toBe('请选择明细')
  expect(wrong({ withProject: false, contract: null })).toBe('请选择所属合同')
})

// The form carries things that don't apply: a project although the contract is chosen, a bank
// account although paying by bank isn't, and a contract plan without an id. Each has to go out
// empty or null, and the unused kinds of statement as null.
test('only what belongs to the chosen kind, relation and way of paying is sent', () => {
  expect(billingBody({ ...form, withProject: false, bankAccount: '6222' }, user, [])).toMatchObject({
    amount: '12.50',
    client: '林晓雯',
    clientId: 7,
    type: 'MATERIAL_FIXED',
    feeDoc: 'CHARGE_UP_MATERIAL_FIXED',
    materialFixed: { totalPrice: '12.50' },
    subContr: null,
    laborRand: null,
    relation: 'contract',
    proj: '',
    projId: '',
    contr: '租赁',
    contrId: 5,
    contrPlan: null,
    contrPlanId: null,
    payeeAccount: '',
    payeeAccountId: '',
    payeeBank: '',
  })
})

// The statement was written under project 3. The bill's project 4 replaces that; a contract
// without a project clears it to null rather than leaving the old one, and a contract with project
// 6 passes on its own.
test('a statement goes out under the project that the bill has by then', () => {
  const written = { ...form, materialFixed: { totalPrice: '12.50', proj: '路', projId: 3 } }
  const sent = (patch: Partial<BillingFormState>) => billingBody({ ...written, ...patch }, user, []).materialFixed
  const contract = { id: 5, shortName: '租赁' }
  expect(sent({})).toMatchObject({ proj: '桥', projId: 4 })
  expect(sent({ withProject: false, contract })).toMatchObject({ proj: null, projId: null })
  expect(sent({ withProject: false, contract: { ...contract, proj: '塔', projId: 6 } })).toMatchObject({ projId: 6 })
})

test('a saved bill is filled in again, its approval is not', () => {
  const chargeUp = {
    id: 9,
    title: '租赁费',
    feeId: 1,
    dataSetId: 2,
    amount: 80,
    type: SUB_CONTR,
    tradeType: 'BANK',
    client: '甲',
    clientId: 8,
    payeeAccount: '6222',
    payeeAccountId: 6,
    contr: '租赁',
    contrId: 5,
    proj: '桥',
    projId: 4,
  }
  // The user's id is 7 and the payee's is 8, so the payee is restored as a contact. The bill names
  // both a contract and a project; the contract decides the relation and takes the project's id
  // along.
  const saved = savedBilling({ chargeUpDetail: { chargeUp, projectStatement: { amount: 80 } }, dataSet: '总部' }, 7)
  expect(saved).toMatchObject({
    selectSelf: false,
    contactItem: { id: 8, name: '甲' },
    bankAccount: '6222',
    bankAccountId: 6,
    progress: null,
    withProject: false,
    contract: { id: 5, projId: 4 },
    subContr: { amount: 80 },
    detailFlag: { name: '专业分包' },
  })
  expect(billedAmount(saved)).toBe('80.00')

  // Here only the statement knows the project. It has to reach the contract while loading, or
  // sending the bill again would overwrite the statement's project with null.
  const ofContract = { ...chargeUp, proj: '', projId: '' as const }
  const projectStatement = { amount: 80, proj: '桥', projId: 4 }
  const alone = savedBilling({ chargeUpDetail: { chargeUp: ofContract, projectStatement } }, 7)
  expect(billingBody(alone, user, []).subContr).toMatchObject({ proj: '桥', projId: 4 })
})
