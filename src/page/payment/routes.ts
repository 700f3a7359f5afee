import type { Id } from '@/service/ApiReply'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import type { Contract, ContractBalanceDetail } from '@/service/endpoints/contractApi'
import type { RepaymentDetailData } from '@/service/endpoints/repaymentApi'
import type { FoundAccount } from './form/ContactMatchActions'
import type { PaidFee, PaidOrder } from './pay/payDetails'

/** A bank card as somebody typed it: it is kept nowhere. */
export type TypedCard = { accountType: 'BANK'; accountNo: string } & Record<
  'bank' | 'subBranch' | 'province' | 'city',
  string
>

/** A request is read already, or found by its id alone. */
export type ShownRequest =
  | { progressId: Id; type?: string; navTitle?: string; approvalDetail: BusinessPayDetailData }
  | { businessPayId: Id; isEdit?: boolean; noProgress?: boolean }

export interface PaymentRoutes {
  /** `label`: "borrow", "expense" or "drawmoney", here and below. */
  BusinessPayList: { label: string }
  NewBusinessPay: {
    label: string
    /** The contract to pay. */
    contract?: Pick<Contract, 'id' | 'shortName'>
    /** The notebook's records or the shop orders to pay; `detailFlag` says which. */
    orderData?: readonly PaidFee[] | readonly PaidOrder[]
    detailFlag?: { name?: string; value: string }
    totalAmount?: number | string
  }
  EditBusinessPay: { label: string; detailData: BusinessPayDetailData; refreshDetail?: () => void }
  /** The payment is loaded already, or found by its id alone. */
  BusinessPayDetail:
    | { label?: string; progressId: Id; type?: string; navTitle?: string; approvalDetail: BusinessPayDetailData }
    | { businessPayId: Id; noProgress?: boolean }
  /** Gives back money of a payment or of an entry of a document. */
  NewRepayment: {
    sheetId?: Id
    /** The entry, or the whole payment. */
    detailData?: { id?: Id; dealing?: BusinessPayDetailData['dealing'] }
    /** What is left to repay. */
    noVerifiedAmount?: number
  }
  RepaymentDetail: { detailData: RepaymentDetailData; index?: number }
  BusinessGainList: undefined
  NewBusinessGain: { refreshList?: () => void; contract?: Pick<Contract, 'id' | 'shortName'> } | undefined
  BusinessGainDetail: { businessGainId: Id; refreshList?: () => void }
  ContractGainList: undefined
  NewContractGain: { refreshList?: () => void } | undefined
  ContractGainDetail: {
    approvalDetail: ContractBalanceDetail
    /** The page leads on to the contract. */
    showContract?: boolean
    type?: string
    navTitle?: string
  }
  BorrowList: undefined
  BorrowSearch: undefined
  /** `label`: "borrow" or "expense". */
  NewBorrow: { label: string }
  EditBorrow: { label: string; detailData: BusinessPayDetailData; refreshDetail?: () => void }
  BorrowDetail: ShownRequest & { label?: string }
  ReceiveList: undefined
  NewReceive: undefined
  EditReceive: { detailData: BusinessPayDetailData; refreshDetail?: () => void }
  ReceiveDetail: ShownRequest
  NewBank: { getBankData(card: TypedCard): void }
  /** Offers the accounts that were found for the payee's name. */
  SelectAlipayAccount: { accountArray?: FoundAccount[]; getAlipayAccount(accountNo: string): void }
  SelectBankAccount: {
    accountArray?: FoundAccount[]
    getBankAccount(accountNo: string, bank?: string, subBranch?: string, province?: string, city?: string): void
  }
}

declare module '@/service/routes' {
  interface RouteParams extends PaymentRoutes {}
}
