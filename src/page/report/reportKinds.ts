import { Constants } from '@/service/Constants/Constants'
import type { ReportItem, ReportParams } from '@/service/endpoints/companyReportApi'

/** Whether money went out or came in. */
export type Direction = typeof Constants.Action_Pay | typeof Constants.Action_Gain

interface Kind {
  /** The parameter that carries the direction, with its values; a report of purchases knows only one direction. */
  asks: Partial<Record<Direction, Partial<ReportParams>>>
  /** The field that names a row; some rows are named by whoever stood on the other side. */
  named: Record<Direction, keyof ReportItem>
}

const { Action_Expense, Action_Income, Invoice_Property_IN, Invoice_Property_OUT } = Constants
const asAction = { PAY: { action: Action_Expense }, GAIN: { action: Action_Income } }
const asType = { PAY: { type: 'PAY' }, GAIN: { type: 'GAIN' } }
const asProperty = { PAY: { property: Invoice_Property_IN }, GAIN: { property: Invoice_Property_OUT } }
const by = (field: keyof ReportItem) => ({ PAY: field, GAIN: field })

/** What a report splits the money by: the types of documents, then the sources. */
const kinds = {
  Report_Type_Project: { asks: asAction, named: by('shortName') },
  Report_Type_Contract: { asks: asType, named: by('shortName') },
  Report_Type_Purchase: { asks: { PAY: {} }, named: by('specification') },
  Report_Type_Business: { asks: asType, named: by('title') },
  Report_Type_Invoice: { asks: asProperty, named: { PAY: 'seller', GAIN: 'buyer' } },
  CREATOR: { asks: asAction, named: by('creator') },
  ORG: { asks: asAction, named: by('org') },
  ROLE: { asks: asAction, named: by('role') },
  JOB: { asks: asAction, named: by('job') },
  CONTACTS: { asks: asType, named: { PAY: 'payee', GAIN: 'payer' } },
} satisfies Record<string, Kind>

export type ReportKind = keyof typeof kinds
export type ReportType = Extract<ReportKind, `Report_Type_${string}`>
export type ReportSource = Exclude<ReportKind, ReportType>

/** The parameters that ask for the direction; nothing when the report has no such side. */
export const directionQuery = (kind: ReportKind, action: Direction) => (kinds[kind] as Kind).asks[action]

export const rowName = (kind: ReportKind, action: Direction, row: ReportItem) =>
  String(row[kinds[kind].named[action]] ?? '')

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
