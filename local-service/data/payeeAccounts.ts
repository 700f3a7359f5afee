import { collection } from '../collections'
import { pick } from '../demo'
import { employees } from '../people'
import { banks, branches } from './banks'
import { contacts } from './contacts'

/** An Alipay account or a bank card to which money is paid out. */
export interface PayeeAccount {
  id: number
  /** Whose it is: a contact's or a person's of the company. */
  contactId?: number
  employeeId?: number
  accountType: 'ALIPAY' | 'BANK'
  accountNo: string
  accountName: string
  isDefault: boolean
  bank?: string
  bankId?: number
  bankNo?: string
  subBranch?: string
  subBranchId?: number
  province?: string
  provinceId?: number
  city?: string
  cityId?: number
}

const hangzhou = { province: '浙江省', provinceId: 330000, city: '杭州市', cityId: 330100 }

function card(index: number) {
  const { bank, id: bankId } = pick(banks.slice(0, -1), index)
  const { bankBranch: subBranch, id: subBranchId } = pick(branches(bankId, hangzhou.cityId), index)
  const accountNo = `62220212020${String(10_045_673 + index * 7_919).padStart(8, '0')}`
  return { ...hangzhou, accountNo, bank, bankId, bankNo: String(subBranchId), subBranch, subBranchId }
}

/** What somebody has: the first of each type is the default. */
const sets = [['BANK', 'ALIPAY', 'BANK'], ['ALIPAY'], ['BANK'], []] as const

const accountsOf = (
  owner: Pick<PayeeAccount, 'contactId' | 'employeeId'>,
  { name, phone }: { name: string; phone: string },
  index: number,
) =>
  pick(sets, index).map((accountType, place) => ({
    ...owner,
    ...{ accountType, accountName: name, isDefault: place < 2 },
    ...(accountType === 'BANK'
      ? card(index + place)
      : { accountNo: phone.startsWith('1') ? phone : `finance${index}@pay.example` }),
  }))

export const payeeAccounts = collection<PayeeAccount>('payeeAccount', (company) => [
  ...contacts.rows(company).flatMap((contact, index) => accountsOf({ contactId: contact.id }, contact, index)),
  // The first three people are those who file and approve in the demo data: they have everything.
  ...employees
    .rows(company)
    .flatMap((person, index) => accountsOf({ employeeId: person.id }, person, index < 3 ? index * sets.length : index)),
])
