import type { Id, Paged } from '../ApiReply'
import { get, post } from '../endpoint'
import type { Attachment } from './fileApi'

/** The papers of an application. The last two belong to a mortgage loan. */
export interface LoanPapers {
  creditDocuments?: Attachment[] | null
  transactionDocuments?: Attachment[] | null
  propertyDocuments?: Attachment[] | null
  bizLicenseDocuments?: Attachment[] | null
}

export interface SentLoan extends LoanPapers {
  phone: string
  /** "MORTGAGE" or "CREDIT". */
  type: string
}

export interface LoanApplication extends SentLoan {
  id: Id
  /** The number that people see. */
  code?: string
  applier?: string
  createTime?: number
  /** How far it is: a key of `loanSteps`. */
  status?: string
  statusText?: string
  /** When each step was reached. */
  statusTime?: Record<string, string> | null
  /** Nothing has been paid out without it. */
  amount?: number | null
  bank?: string | null
  branch?: string
  /** How many months it is paid back. */
  period?: number
  repayment?: number
  repayDay?: number | string
}

/** Where a credit report can be had. */
export interface CreditOffice {
  name?: string
  shortName?: string
  address?: string
  phones?: string[] | null
}

export interface ShareCard {
  url: string
  title: string
  subTitle: string
  image: string
}

/** Loans. */
export const loanApi = {
  getVarloPage: get<Paged<LoanApplication> | null, { pageNum: number; pageSize: number }>('/v1/loan/page'),
  getVarloBannar: get<{ bannerList?: { image: string; url?: string }[] } | null>('/v1/loan/index'),
  applyLoan: post<LoanApplication | null, SentLoan>('/v1/loan'),
  getApplyDetail: get<LoanApplication | null>('/v1/loan/'), // id
  getLoanCreditList: get<CreditOffice[] | null>('/v1/loan/credit'),
  getVarloShare: get<ShareCard | null>('/v1/loan/share'),
}
