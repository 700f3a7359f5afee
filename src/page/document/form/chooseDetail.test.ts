import { Constants } from '@/service/Constants/Constants'
import { keptInvoices, newEntry } from './billEntry'
import type { BillEntry } from './billEntry'
import type { EntryScreen } from './billForm'
import { chooseDetail } from './chooseDetail'

test('the invoices of an expense leave the entry with it, and the others stay', () => {
  let select = (_records: object[]) => {}
  const entry = {
    state: { ...newEntry(), invoices: [{ id: 1 }] } as BillEntry,
    setState(patch: Partial<BillEntry>) {
      entry.state = { ...entry.state, ...patch }
    },
    navigation: {
      push(_name: string, { selectDetail }: { selectDetail: typeof select }) {
        select = selectDetail
      },
    },
  }
  const choose = (type: string) => chooseDetail(type, entry as unknown as EntryScreen)
  const invoices = () => keptInvoices(entry.state).map(({ id }) => id)

  choose(Constants.Billing_Detail_Type_EXPENSE)
  select([{ id: 10, invoices: [{ id: 1 }, { id: 2 }] }])
  expect(invoices()).toEqual([1, 2])
  select([
    { id: 11, invoices: [{ id: 3 }] },
    { id: 10, invoices: [{ id: 1 }, { id: 2 }] },
  ])
  expect(invoices()).toEqual([1, 3, 2])
  select([{ id: 11, invoices: [{ id: 3 }] }])
  expect(invoices()).toEqual([1, 3])
  choose(Constants.Billing_Detail_Type_NONE)
  expect(entry.state).toMatchObject({ empFeeDiaryIds: [], detailType: Constants.Billing_Detail_Type_NONE })
  expect(invoices()).toEqual([1])
})
