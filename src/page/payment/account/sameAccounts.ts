import type { SentAccount } from '@/service/endpoints/contactsApi'

const facts = ['accountNo', 'accountName', 'bank', 'subBranch', 'province', 'city'] as const
type Facts = Pick<SentAccount, (typeof facts)[number]>

/** Whether all that a payment needs of an account is the same. */
export const isSameAccount = (one: Facts, other: Facts) =>
  facts.every((fact) => (one[fact] ?? '') === (other[fact] ?? ''))

/** Whether the service keeps the accounts just as they were sent. */
export function sameAccounts(kept: readonly Facts[] | null = [], sent: readonly SentAccount[]) {
  const wanted = sent.filter((account) => !account.delete)
  return kept?.length === wanted.length && wanted.every((account) => kept.some((each) => isSameAccount(each, account)))
}
