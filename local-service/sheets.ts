import type { Collection, Row } from './collections'
import type { Company } from './companies'

/** One entry of a document: money for one purpose, from or to one side. */
export interface Entry {
  /** With records of a single entry the record's own id. */
  id: number
  /** What the money is for. */
  fee: string
  /** The company's unit that pays or receives it. */
  dataSet?: string
  dataSetId?: number | ''
  amount: number
  /** What was written off before anything that is kept here; the rest is worked out. */
  verifiedAmount?: number
  attachType?: 'PROJECT' | 'CONTRACT' | 'NONE'
  project?: string
  contract?: string
  contractPlan?: string
  projectId?: number | ''
  contractId?: number | ''
  contractPlanId?: number | ''
  /** What the amount is made of; the members that follow belong to single kinds. */
  detailType?: string
  subContr?: object | null
  laborFixed?: object | null
  laborRand?: object | null
  materialFixed?: object | null
  materialRand?: object | null
  purchaseApplyItems?: object[]
  /** Invoices on account that cover it. */
  receiptIds?: number[]
  /** Records of the notebook and of the shop. */
  empFeeDiaryIds?: number[]
  empMallOrderId?: number
  empTripOrderId?: number
  tradeType?: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  client?: string
  clientId?: number | ''
  account?: string
  bank?: string
  branch?: string
  province?: string
  city?: string
}

/** A record of any kind as the page shows it that opens all documents. */
export interface Sheet {
  id: number
  /** The type that the company has configured for it. */
  templateId?: number
  title: string
  /** Money goes out, comes in, or is moved between the company's own accounts. */
  type: 'PAY' | 'GAIN' | 'BOTH'
  creator: string
  creatorId: number
  createTime: number
  settleDate?: number
  remark: string
  documents: object[]
  /** Money that is paid out here comes back later. */
  needRepayment?: boolean
  items: Entry[]
  /** Of a transfer, which has no entries. */
  amount?: number
  dataSetOut?: string
  accountOut?: string
  dataSetIn?: string
  accountIn?: string
}

const kinds: ((company: Company, id: number) => Sheet | undefined)[] = []

/** From now on these records open as documents. What comes later is asked first. */
export function opensAsDocument<Kept extends Row>(
  records: Collection<Kept>,
  show: (company: Company, record: Kept) => Sheet,
) {
  kinds.unshift((company, id) => {
    const record = records.find(company, id)
    return record && show(company, record)
  })
}

export function sheetOf(company: Company, id: unknown): Sheet | undefined {
  for (const kind of kinds) {
    const sheet = kind(company, Number(id))
    if (sheet) return sheet
  }
  return undefined
}
