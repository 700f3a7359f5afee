import type { ImportParams } from '@/page/notebook/routes'
import type { Screen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import type { Person } from '@/service/endpoints/approvalApi'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { PurchaseApplyItem, TradeInstance, TradeTemplate } from '@/service/endpoints/tradeApi'
import type { ProjectStatement } from '@/service/statements'

type DocumentType = Pick<TradeTemplate, 'name'> & { id?: Id; title?: string }

interface EditParams {
  billData: TradeInstance
  refreshList?: () => void
}

/** Somebody who may approve at a node of a document's own flow. */
export interface Candidate {
  id: Id
  name: string
  org?: string
}

/** Whom an entry pays or is paid by; some ways of paying need no account. */
interface PickedPayee {
  client: string
  clientId: Id
  account?: string
  bank?: string
  bankNo?: string
  branch?: string
  province?: string
  city?: string
}

/** The seller of an invoice, kept as a counterparty. */
export interface InvoicePayee extends Required<Omit<PickedPayee, 'bankNo'>> {
  /** The place of the seller among those that were offered. */
  index: number
}

/** A seller as the invoice names him: with address and phone, bank and account. */
export interface PayeeCandidate {
  name: string
  extra: string
  account: string
}

export type ChosenInvoice = ReceiptData & { deleted?: boolean }

export interface DocumentRoutes {
  BillDetailPage: {
    /** The document, or its order when an order was what the user tapped. */
    id: Id
    /** The page that opened this one: some are about the order of the document. */
    routeName?: string
    /** The kind of notification that opened the page. */
    pushType?: string
    /** `invoices` are written off against an entry of the document: nothing is decided. */
    isWriteOff?: boolean
    invoices?: ReceiptData[]
    /** Loads the page that opened this one anew, once the document was edited or decided, or its order closed. */
    refreshList?: () => void
  }
  /** The first entry takes the invoices, or is made of the notebook's records. */
  NewBill: { item: DocumentType; invoices?: ReceiptData[]; empFeeDiary?: FeeDiary[] }
  NewTransferBill: { item: DocumentType }
  EditBill: EditParams
  EditTransferBill: EditParams

  /** What an entry is made of, to be read. */
  SubcontractorDetail: { navTitle: string; parttimeStatement: ProjectStatement }
  QuotalaborDetail: { navTitle: string; projectStatement: ProjectStatement }
  PurchaseDailyList: {
    isEdit?: boolean
    productList?: readonly PurchaseApplyItem[]
    /** Gets the whole list after every change. */
    selectDetail?: (items: PurchaseApplyItem[]) => void
  }
  ProductDetail: { item: PurchaseApplyItem }
  AddProductDetail: {
    isEdit?: boolean
    item?: PurchaseApplyItem
    index?: number
    /** Gets every saved item, and whether it takes the place of the old one. */
    addProductDetail: (item: PurchaseApplyItem, index: number, isEdit: boolean) => void
  }
  SelectFeeDetail: ImportParams<FeeDiary>
  SelectShopOrder: ImportParams<ShopOrder>
  SelectTravelOrder: ImportParams<TravelOrder>
  SelectPayee: { tradeType?: string; selectContact: (payee: PickedPayee) => void }
  ApprovalNode: {
    processSetting?: string
    auditors: Candidate[][]
    selectCircuit: (approvers: Candidate[], copy: Person[]) => void
  }
  /** The invoices of an entry; removed ones travel along, marked. */
  SelectInvoiceDetail: { receiptList: ChosenInvoice[]; setInvoices: (invoices: ChosenInvoice[]) => void }
  /** The sellers of invoices, of whom one becomes the payee of an entry. */
  CompletPayInfo: {
    dataList: PayeeCandidate[]
    /** Hears of the payee, and closes the page that names it. */
    setPayeeInfo: (payee: InvoicePayee, from: Pick<Screen<object>, 'navigation'>) => void
  }

  /** `invoices` are written off against one of the documents. */
  MineBillList: { isWriteOff?: boolean; invoices?: ReceiptData[] } | undefined
  CompanyBillList: undefined
  FeeDetailedList: { detailIdList: FeeDiary[] }
}

declare module '@/service/routes' {
  interface RouteParams extends DocumentRoutes {}
}
