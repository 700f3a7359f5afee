import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { ReportItem, ReportParams } from '@/service/endpoints/companyReportApi'
import type { RowParams } from '@/service/endpoints/reportDetailApi'
import { Tool } from '@/service/Tool'

/** Whether money went out or came in. */
export type Direction = typeof Constants.Action_Pay | typeof Constants.Action_Gain

type Amount = 'sumAmount' | 'sumTotalAmount' | 'sumTotal'
/** Where rows stand: among the company's first five, among the user's own, and in a whole ranking. */
type RowList = 'topFive' | 'ownTopFive' | 'ranking'

/** What a report asks for the company, and what for the user alone. */
interface ForWhom<Operation> {
  company: Operation
  own?: Operation
}

interface Kind {
  /** The parameter that carries the direction, with its values; a report of purchases knows only one direction. */
  asks: Partial<Record<Direction, Partial<ReportParams>>>
  /** The field that names a row; some rows are named by whoever stood on the other side. */
  named: Record<Direction, keyof ReportItem>
  /** The field with the amount of a row, in the lists where it isn't `sumAmount`. */
  amounts?: Partial<Record<RowList, Amount>>
  ranking: ForWhom<typeof Api.getCompanyProjectReportList>
  /** The documents behind one row. */
  documents: ForWhom<typeof Api.getCompanyProjectReportDetail>
  /** What selects the documents of a row. */
  selects(row: ReportItem, action: Direction): RowParams
}

const { Action_Expense, Action_Income, Invoice_Property_IN, Invoice_Property_OUT } = Constants
const asAction = { PAY: { action: Action_Expense }, GAIN: { action: Action_Income } }
const asType = { PAY: { type: 'PAY' }, GAIN: { type: 'GAIN' } }
const asProperty = { PAY: { property: Invoice_Property_IN }, GAIN: { property: Invoice_Property_OUT } }
const by = (field: keyof ReportItem) => ({ PAY: field, GAIN: field })

/** Rows without a name go by this one. */
const orNone = (name: string | undefined) => (Tool.isEmptyString(name) ? '无' : name)

/** By who filed the documents. */
const ordersBy = (source: string, field: 'creator' | 'org' | 'role' | 'job') =>
  ({
    asks: asAction,
    named: by(field),
    amounts: { ranking: 'sumTotalAmount' },
    ranking: { company: (query) => Api.getCompanyOrderReportList({ ...query, source }) },
    documents: { company: Api.getCompanySourceReportDetail },
    selects: (row) => ({ [field]: orNone(row[field]) }),
  }) satisfies Kind

/** What a report splits the money by: the types of documents, then the sources. */
const table = {
  Report_Type_Project: {
    asks: asAction,
    named: by('shortName'),
    amounts: { topFive: 'sumTotalAmount' },
    ranking: { company: Api.getCompanyProjectReportList, own: Api.getPersonalProjectReportList },
    documents: { company: Api.getCompanyProjectReportDetail, own: Api.getPersonalProjectReportDetail },
    selects: ({ id }) => ({ projectId: id }),
  },
  Report_Type_Contract: {
    asks: asType,
    named: by('shortName'),
    ranking: { company: Api.getCompanyContractReportList, own: Api.getPersonalContractReportList },
    documents: { company: Api.getCompanyContractReportDetail, own: Api.getPersonalContractReportDetail },
    selects: ({ id }) => ({ contrId: id }),
  },
  Report_Type_Purchase: {
    asks: { PAY: {} },
    named: by('specification'),
    ranking: { company: Api.getCompanyPurchaseReportList, own: Api.getPersonalPurchaseReportList },
    documents: { company: Api.getCompanyPurchaseReportDetail, own: Api.getPersonalPurchaseReportDetail },
    selects: ({ specification }, type) => ({ specification, type }),
  },
  Report_Type_Business: {
    asks: asType,
    named: by('title'),
    ranking: { company: Api.getCompanyScatteredReportList, own: Api.getPersonalScatteredReportList },
    documents: { company: Api.getCompanyBusinessReportDetail, own: Api.getPersonalBusinessReportDetail },
    selects: ({ title }) => ({ title }),
  },
  Report_Type_Invoice: {
    asks: asProperty,
    named: { PAY: 'seller', GAIN: 'buyer' },
    amounts: { topFive: 'sumTotal', ownTopFive: 'sumTotal' },
    ranking: { company: Api.getCompanyReceiptReportList, own: Api.getPersonalReceiptReportList },
    documents: {
      company: (query) =>
        Api.getCompanyInvoiceReportDetail({ ...query, type: query.property === Invoice_Property_IN ? 'PAY' : 'GAIN' }),
      own: Api.getPersonalInvoiceReportDetail,
    },
    selects: ({ seller, buyer }, action) => ({ name: orNone(action === 'PAY' ? seller : buyer) }),
  },
  CREATOR: ordersBy('CREATOR', 'creator'),
  ORG: ordersBy('ORG', 'org'),
  ROLE: ordersBy('ROLE', 'role'),
  JOB: ordersBy('JOB', 'job'),
  CONTACTS: {
    asks: asType,
    named: { PAY: 'payee', GAIN: 'payer' },
    ranking: { company: Api.getCompanySourceContactPage },
    documents: { company: Api.getCompanySourceContactReportDetail },
    selects: ({ payee, payer }, action) => ({ payerOrPayee: action === 'PAY' ? payee : payer }),
  },
} satisfies Record<string, Kind>

export type ReportKind = keyof typeof table
export type ReportType = Extract<ReportKind, `Report_Type_${string}`>
export type ReportSource = Exclude<ReportKind, ReportType>

export const kinds: Record<ReportKind, Kind> = table

/** The parameters that ask for the direction; nothing when the report has no such side. */
export const directionQuery = (kind: ReportKind, action: Direction) => kinds[kind].asks[action]

export const rowName = (kind: ReportKind, action: Direction, row: ReportItem) =>
  String(row[kinds[kind].named[action]] ?? '')

export const amountIn = (list: RowList, kind: ReportKind, row: ReportItem) =>
  row[kinds[kind].amounts?.[list] ?? 'sumAmount']

/** What the pages of one report hand to the next. */
export interface ReportQuery {
  reportType:
    | typeof Constants.Report_Company_Type
    | typeof Constants.Report_Company_Source
    | typeof Constants.Report_Personal_Type
  /** None in a report by source. */
  type: ReportType | null
  source: ReportSource | null
  action: Direction
  startTime: number
  endTime: number
}

/** The same for the documents of one row. */
export interface DetailQuery extends Omit<ReportQuery, 'reportType'> {
  reportType?: ReportQuery['reportType']
  /** What the row was called. */
  navTitle?: string
  reportItemData?: ReportItem
}

/** What the ranking of a report is called. */
export function rankTitle(kind: ReportKind | undefined, action: Direction) {
  const [paid, received] = kind === 'Report_Type_Invoice' ? ['进项', '销项'] : ['支出', '收入']
  return `${action === 'PAY' ? paid : received}排行`
}
