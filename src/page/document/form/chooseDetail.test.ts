/*
 * Follows the choice of expenses and orders without a real picker or form. `entryWith` fakes the
 * screen and catches the callback that `chooseDetail` passes on navigation, so a test can play the
 * user's selection. `choose` has to come before `select`, which does nothing until a picker has
 * been pushed.
 */
import { Constants } from '@/service/Constants/Constants'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import { entryBody, keptInvoices, newEntry, storedEntry } from './billEntry'
import type { BillEntry } from './billEntry'
import type { EntryScreen } from './billForm'
import { chooseDetail } from './chooseDetail'

/** The entry of a form, whose user chooses expenses. */
function entryWith(state: BillEntry, others: BillEntry[] = []) {
  let select = (_records: object[]) => {}
  let used: unknown
  const entry = {
    state,
    others,
    setState(patch: Partial<BillEntry>) {
      entry.state = { ...entry.state, ...patch }
    },
    navigation: {
      push(_name: string, { selectDetail, heldIds }: { selectDetail: typeof select; heldIds: unknown }) {
        select = selectDetail
        used = heldIds
      },
    },
  }
  const choose = (type: string) => chooseDetail(type, entry as unknown as EntryScreen)
  const invoices = () => keptInvoices(entry.state).map(({ id }) => id)
  // `select` and `used` are wrapped in functions because each push replaces the variables behind
  // them; returned directly, they would stay at their first values.
  return { entry, choose, select: (records: object[]) => select(records), invoices, used: () => used }
}

const [two, three] = [2, 3].map((id) => ({ id, total: 5 }))
const usedUp = { id: 4, total: 5, usingAmount: 5 }

test('the invoices of an expense come unless they are used up, and leave the entry with it; the others stay', () => {
  const { entry, choose, select, invoices } = entryWith({ ...newEntry(), invoices: [{ id: 1 }] })
  choose(Constants.Billing_Detail_Type_EXPENSE)
  // Invoice 4 is used up and doesn't come. Invoice 1 has no total, so it can't count as used up,
  // but the entry holds it already and it appears once.
  select([{ id: 10, invoices: [{ id: 1 }, usedUp, two] }])
  expect(invoices()).toEqual([1, 2])
  select([
    { id: 11, invoices: [three, two] },
    { id: 10, invoices: [{ id: 1 }, two] },
  ])
  // Invoice 2 belongs to both expenses and comes once, at the place where it was first met.
  expect(invoices()).toEqual([1, 3, 2])
  select([{ id: 11, invoices: [three] }])
  expect(invoices()).toEqual([1, 3])
  choose(Constants.Billing_Detail_Type_NONE)
  expect(entry.state).toMatchObject({ empFeeDiaryIds: [], detailType: Constants.Billing_Detail_Type_NONE })
  // Invoice 1 was there before any expense, so it outlasts them all.
  expect(invoices()).toEqual([1])
})

test('they leave a stored entry too, and the service hears of it', () => {
  const stored = { id: 5, empFeeDiaryIds: [10], empFeeDiaries: [{ id: 10, invoices: [usedUp] }] as FeeDiary[] }
  // Invoice 4 is listed under the stored expense, which ties it to that record. Choosing another
  // expense therefore marks it as deleted.
  const { entry, choose, select, invoices } = entryWith(storedEntry({ ...stored, invoices: [{ id: 1 }, usedUp] }))
  choose(Constants.Billing_Detail_Type_EXPENSE)
  select([{ id: 11, invoices: [three] }])
  expect(invoices()).toEqual([1, 3])
  expect(entryBody(entry.state, true).invoices).toContainEqual({ ...usedUp, deleted: true })
})

test('what another entry holds is not offered again', () => {
  const others = [{ ...newEntry(), empFeeDiaryIds: [10, 11], empMallOrderId: 12 }]
  const { choose, used } = entryWith({ ...newEntry(), empFeeDiaryIds: [13] }, others)
  choose(Constants.Billing_Detail_Type_EXPENSE)
  // The entry's own 13 is not among them, so its present choice isn't counted as held by others.
  expect(used()).toEqual([10, 11])
  choose(Constants.Billing_Detail_Type_MALL_ORDER)
  expect(used()).toEqual([12])
})
