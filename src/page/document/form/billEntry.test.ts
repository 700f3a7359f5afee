/*
 * Checks the life of an entry outside any rendered form: its checks, its way from stored data into
 * a form and back into a body, and copying between entries. Most tests call the plain functions
 * and look at what `entryBody` would send. Where a screen is needed, a small object stands in
 * whose `setState` merges the patch. Entries come from `newEntry` or `storedEntry`, so a test
 * names just the fields that matter to it.
 */
import type { Screen } from '@/screen/useScreen'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { copyInto, entryBody, entryChecks, newEntry, storedEntry } from './billEntry'
import type { BillEntry } from './billEntry'
import { entryScreen } from './billForm'
import type { BillForm, EntryScreen } from './billForm'
import { choosePayee } from './choosePayee'

/**
 * Complete but for `contractPlan`, which stays null from `newEntry`. The short names differ from
 * the full ones, so a test can see which of them was sent.
 */
const filled: BillEntry = {
  ...newEntry(),
  fee: { id: 1, name: '工程-材料费', shortName: '材料费' },
  dataSet: { id: 2, name: '总部' },
  amount: '12.00',
  client: '甲',
  clientId: 3,
  account: '6222',
  tradeType: { key: 'BANK', text: '银行卡' },
  attachType: 'CONTRACT',
  contract: { id: 4, shortName: '租赁', name: '塔吊租赁合同' },
}

test('the first thing that an entry lacks is told', () => {
  // The checks stand in the order of the rows, and `find` gives the message of the first one that
  // fails.
  const wrong = (patch: Partial<BillEntry>) => entryChecks({ ...filled, ...patch }).find(([is]) => is)?.[1]
  expect(wrong({})).toBe('请选择合同条件')
  // Choosing no condition is a choice too: the plan has a null id, but the object itself is there.
  expect(wrong({ contractPlan: { id: null, title: '不关联条件', amount: '' } })).toBeUndefined()
  expect(wrong({ attachType: 'PROJECT' })).toBe('请选择所属项目')
  // Both the amount and the counterparty are missing; the amount is told because its check comes
  // earlier.
  expect(wrong({ attachType: 'NONE', amount: '', clientId: '' })).toBe('请输入金额')
})

test('an edit sends short names, the invoices and what was removed; a new document neither', () => {
  const invoices = [{ id: 7 }, { id: 8, deleted: true }]
  // Invoice 8 is marked as deleted, so only 7 is left among the ids.
  expect(entryBody({ ...filled, invoices }, false)).toMatchObject({ contract: '塔吊租赁合同', invoiceIds: [7] })
  expect(entryBody({ ...filled, invoices }, false)).not.toHaveProperty('invoices')
  // The edit sends the full invoice list with its marks beside the kept ids, so 8 appears in
  // `invoices` though not in `invoiceIds`.
  const edited = entryBody({ ...filled, id: 5, invoices }, true, true)
  expect(edited).toMatchObject({ id: 5, contract: '租赁', invoiceIds: [7], invoices, deleted: true })
})

test('a stored entry passes its checks with empty texts, and goes back as it came', () => {
  const stored = {
    id: 9,
    fee: '材料费',
    feeId: 1,
    amount: 12.5,
    clientId: 3,
    client: '甲',
    attachType: 'PROJECT',
  } as const
  const entry = storedEntry({ ...stored, tradeType: 'ALIPAY', account: 'a@b', empFeeDiaryIds: [6] })
  const lacks = (entry: BillEntry) => entryChecks(entry).find(([wrong]) => wrong)?.[1]
  // The stored data name no paying unit, yet `storedEntry` makes an object with an empty id and
  // name, which passes the check for null.
  expect(lacks(entry)).toBeUndefined()
  // No contract was stored, so the field is null and switching the relation makes it a required
  // choice.
  expect(lacks({ ...entry, attachType: 'CONTRACT' })).toBe('请选择所属合同')
  expect(entryBody(entry, true)).toMatchObject({
    ...stored,
    amount: '12.5',
    tradeType: 'ALIPAY',
    account: 'a@b',
    empFeeDiaryIds: [6],
  })
})

test('a copy takes the chosen parts alone', () => {
  const target = { ...newEntry(), invoices: [{ id: 1 }], amount: '5.00' }
  const copied = copyInto(target, filled, ['payee', 'fee'])
  expect(copied).toMatchObject({
    ...target,
    fee: filled.fee,
    client: '甲',
    clientId: 3,
    account: '6222',
    tradeType: filled.tradeType,
  })
})

test('a copy leaves expenses and orders where they are, with their kind and what they cost', () => {
  const source = { ...filled, detailType: 'EXPENSE', empFeeDiaryIds: [1, 2] }
  const ordered = { ...newEntry(), detailType: 'MALL_ORDER', empMallOrderId: 4, amount: '5.00', invoices: [{ id: 1 }] }
  // The source holds expense records, so `detail` and `amount` both stay behind and the fee alone
  // arrives. The target with an order keeps its order, its 5.00 and its invoice.
  for (const target of [newEntry(), ordered]) {
    expect(copyInto(target, source, ['fee', 'amount', 'detail'])).toEqual({ ...target, fee: source.fee })
  }
  // Without `detail` among the groups nothing has to stay behind, so the amount is copied even
  // from a source with expenses.
  expect(copyInto(ordered, source, ['amount'])).toEqual({ ...ordered, amount: '12.00' })
  const plain = { detailType: 'NONE', amount: '12.00', empMallOrderId: '', invoices: [{ id: 1, deleted: true }] }
  const withInvoice = { ...ordered, recordInvoiceIds: [1] }
  // This source has no records, so its kind is copied. The kind changes from MALL_ORDER to NONE,
  // which clears the order and marks invoice 1, listed as coming with the records.
  expect(copyInto(withInvoice, { ...filled, detailType: 'NONE' }, ['amount', 'detail'])).toMatchObject(plain)
})

test('a fee standard that was found for a stored entry ends with its first change', () => {
  const form = {
    state: { entries: [storedEntry({ id: 9, amount: 300, limitAmount: 300 })] },
  } as unknown as Screen<BillForm>
  form.setState = (patch) => void Object.assign(form.state, patch)
  const sent = () => entryBody(form.state.entries[0]!, true).limitAmount
  expect(sent()).toBe(300)
  // `entryScreen` puts an empty `limitAmount` before each patch, and `entryBody` sends an empty
  // one as 0. So 300 becomes 0 although the patch names only the amount.
  entryScreen(form, form.state.entries[0]!.key).setState({ amount: '90000.00' })
  expect(sent()).toBe(0)
})

test('a statement goes out under the project of what its entry is related to by then', () => {
  const materialFixed = { totalPrice: '12.00', proj: '路', projId: 3 }
  const kept = { attachType: 'CONTRACT', contractId: 4, contract: '租赁', detailType: 'MATERIAL_FIXED' } as const
  // The stored contract doesn't name its project; `storedEntry` takes it from the statement, here
  // 3.
  const stored = storedEntry({ id: 9, ...kept, materialFixed })
  const sent = (patch: Partial<BillEntry>) => entryBody({ ...stored, ...patch }, true).materialFixed
  const project = { id: 5, name: '桥', shortName: '桥' }
  // The chosen project 5 has no effect while the entry is related to a contract. It counts in the
  // next case, where `attachType` is PROJECT.
  expect(sent({ project })).toEqual(materialFixed)
  expect(sent({ project, attachType: 'PROJECT' })).toMatchObject({ proj: '桥', projId: 5 })
  const contract = { id: 6, shortName: '供货', proj: '隧道', projId: 8 }
  expect(sent({ project, contract })).toMatchObject({ proj: '隧道', projId: 8 })
  // With no relation there is no project, and the statement goes out with nulls and not with its
  // stored 3.
  expect(sent({ attachType: 'NONE' })).toMatchObject({ proj: null, projId: null })
})

test('a stored contract goes out with all digits of its id', () => {
  // Kept as text because a JavaScript number is exact only up to 9007199254740991; this id would
  // turn into 807000000000000000.
  const related = { attachType: 'CONTRACT', contractId: '807000000000000001', contract: '租赁' } as const
  expect(entryBody(storedEntry({ id: 9, ...related }), true)).toMatchObject(related)
})

test('the service is told of a counterparty that the type prescribes, also in a copy', () => {
  let entry = filled
  const screen = {
    state: entry,
    // Patches land in the outer `entry`, while `screen.state` stays the entry as it was at the
    // start.
    setState(patch: object) {
      entry = { ...entry, ...patch }
    },
  }
  const config = {
    type: 'PAY',
    fixedClients: [{ id: 8, name: '招标中心' }],
    format: { fixedClient: { enabled: true } },
  }
  // The function passed last stands for the picker and takes the first choice at once.
  choosePayee(screen as unknown as EntryScreen, config as TradeConfig, ([first], { take }) => take(first!))
  // The entry began with a bank channel and account 6222; both must be gone once the prescribed
  // counterparty is taken.
  const told = { clientId: 8, tradeType: '', account: '', hasFixedClient: true }
  expect(entryBody(entry, false)).toMatchObject(told)
  expect(entryBody(copyInto(newEntry(), entry, ['payee']), false)).toMatchObject(told)
})
