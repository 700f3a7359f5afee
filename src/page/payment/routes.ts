import type { PayeeAccount } from '@/service/endpoints/myAccountApi'

/** A bank card as somebody typed it: it is kept nowhere. */
export type TypedCard = { accountType: 'BANK'; accountNo: string } & Record<
  'bank' | 'subBranch' | 'province' | 'city',
  string
>

/** The parameters of this area's pages. */
export interface PaymentRoutes {
  NewBank: { getBankData(card: TypedCard): void }
  /** Offers the accounts that were found for the payee's name. */
  SelectAlipayAccount: { accountArray?: PayeeAccount[]; getAlipayAccount(accountNo: string): void }
  SelectBankAccount: {
    accountArray?: PayeeAccount[]
    getBankAccount(accountNo: string, bank?: string, subBranch?: string, province?: string, city?: string): void
  }
}
