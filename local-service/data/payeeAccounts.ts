import type { New } from '../collections'
import { collection } from '../collections'
import type { Company } from '../companies'
import { many, pick } from '../demo'
import { presentPeople } from '../people'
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

/** `index` chooses the bank and its branch, `serial` tells the card from all others. */
function card(index: number, serial: number) {
  const { bank, id: bankId } = pick(banks.slice(0, 11), index)
  const { bankBranch: subBranch, id: subBranchId } = pick(branches(bankId, hangzhou.cityId), index)
  const accountNo = `62220212020${String(10_045_673 + serial * 7_919).padStart(8, '0')}`
  return { ...hangzhou, accountNo, bank, bankId, bankNo: String(subBranchId), subBranch, subBranchId }
}

/** What somebody has: the first of each type is the default. */
const sets = [['BANK', 'ALIPAY', 'BANK'], ['ALIPAY'], ['BANK'], []] as const

/** As many as somebody may have. */
const everything = (contactId: number): New<PayeeAccount>[] =>
  many(5, (index) => [
    {
      contactId,
      accountType: 'BANK' as const,
      accountName: '施婷婷',
      isDefault: !index,
      ...card(index + 6, 300 + index),
      ...(index === 4 && { subBranch: '杭州城北路临时营业点', subBranchId: undefined, bankNo: undefined }),
    },
    {
      contactId,
      accountType: 'ALIPAY' as const,
      accountName: '施婷婷',
      isDefault: !index,
      accountNo: index % 2 ? `shi.tingting${index}@pay.example` : `1390000100${index}`,
    },
  ]).flat()

const accountsOf = (
  owner: Pick<PayeeAccount, 'contactId' | 'employeeId'>,
  { name, phone }: { name: string; phone: string },
  index: number,
) =>
  pick(sets, index).map((accountType, place) => ({
    ...owner,
    accountType,
    accountName: name,
    isDefault: place < 2,
    ...(accountType === 'BANK'
      ? card(index + place, (owner.employeeId ? 150 : 0) + index * sets[0].length + place)
      : { accountNo: phone.startsWith('1') ? phone : `finance${index}@pay.example` }),
  }))

export const payeeAccounts = collection<PayeeAccount>('payeeAccount', (company) => [
  ...contacts
    .rows(company)
    .flatMap((contact, index) =>
      contact.name === '施婷婷' ? everything(contact.id) : accountsOf({ contactId: contact.id }, contact, index),
    ),
  // The first three people are those who file and approve in the demo data: they have everything.
  ...presentPeople(company).flatMap((person, index) =>
    accountsOf({ employeeId: person.id }, person, index < 3 ? index * sets.length : index),
  ),
])

/** Where a demo document pays somebody: to one of their own accounts, or in cash. */
export function demoAccount(
  company: Company,
  { contactId, employeeId }: Pick<PayeeAccount, 'contactId' | 'employeeId'>,
  index: number,
): PayeeAccount | undefined {
  const own = payeeAccounts
    .rows(company)
    .filter((account) => account.contactId === contactId && account.employeeId === employeeId)
  const channel = pick(['BANK', 'ALIPAY', 'CASH'] as const, index)
  return channel === 'CASH' ? undefined : (own.find(({ accountType }) => accountType === channel) ?? own[0])
}

/** The number of a branch comes with it; one whose name was typed has none. */
export const withBankNo = <Account extends Pick<PayeeAccount, 'accountType' | 'subBranchId'>>(account: Account) => ({
  ...account,
  ...(account.accountType === 'BANK' && { bankNo: account.subBranchId ? String(account.subBranchId) : undefined }),
})
