import type { Id } from './ApiReply'
import { Constants } from './Constants/Constants'
import type { ProjectLink } from './endpoints/projectApi'
import type { Amount } from './money'

const {
  Billing_Detail_Type_SUB_CONTR: SUB_CONTR,
  Billing_Detail_Type_LABOR_FIXED: LABOR_FIXED,
  Billing_Detail_Type_LABOR_RAND: LABOR_RAND,
  Billing_Detail_Type_MATERIAL_FIXED: MATERIAL_FIXED,
  Billing_Detail_Type_MATERIAL_RAND: MATERIAL_RAND,
} = Constants

/** A row of a statement. One that was stored still travels once it is removed, marked as such. */
export interface StatementItem {
  id?: Id
  deleted?: boolean
}

interface Statement {
  id?: Id | null
  /** The unit that books it. */
  institution?: string
  proj?: string | null
  projId?: Id | null
}

/** What the work team owes to another one. */
export interface ParttimeStatementDeduction extends StatementItem {
  target?: string
  targetId?: Id
  amount?: Amount
  remark?: string
}

/** Labour settled by working time. */
export interface ParttimeStatement extends Statement {
  amount?: Amount
  /** As the service stores it. */
  totalPrice?: Amount
  manageFee?: Amount
  manageFeeRate?: Amount
  skilledMd?: Amount
  skilledPrice?: Amount
  unskilledMd?: Amount
  unskilledPrice?: Amount
  parttimeStatementDeductions?: readonly ParttimeStatementDeduction[] | null
}

export interface ProjectStatementItem extends StatementItem {
  parts?: string
  unit?: string
  quantity?: Amount
  price?: Amount
  totalPrice?: Amount
  remark?: string
}

/** Work that was measured and priced item by item. */
export interface ProjectStatement extends Statement {
  /** The amount to charge, which the user may set apart from the total of the rows. */
  amount?: Amount
  totalPrice?: Amount
  business?: string
  segment?: string
  projectStatementItems?: readonly ProjectStatementItem[] | null
}

export interface MaterialStatementItem extends StatementItem {
  deliveryDay?: number | null
  name?: string
  specification?: string
  unit?: string
  quantity?: Amount
  price?: Amount
  totalPrice?: Amount
  /** Bulk material alone has an information price and interest. */
  infoPrice?: Amount
  interest?: Amount
  remark?: string
}

/** Materials that were bought. */
export interface MaterialStatement extends Statement {
  totalPrice?: Amount
  business?: string
  segment?: string
  materialStatementItems?: readonly MaterialStatementItem[] | null
}

/** The statements of a bill or of a document's entry: the one of its kind of detail is set. */
export interface Statements {
  subContr: ProjectStatement | null
  laborFixed: ProjectStatement | null
  laborRand: ParttimeStatement | null
  materialFixed: MaterialStatement | null
  materialRand: MaterialStatement | null
}

export const noStatements: Statements = {
  subContr: null,
  laborFixed: null,
  laborRand: null,
  materialFixed: null,
  materialRand: null,
}

const fields: Record<string, keyof Statements> = {
  [SUB_CONTR]: 'subContr',
  [LABOR_FIXED]: 'laborFixed',
  [LABOR_RAND]: 'laborRand',
  [MATERIAL_FIXED]: 'materialFixed',
  [MATERIAL_RAND]: 'materialRand',
}

/** Where the statement of that kind of detail lies; nothing for a kind without one. */
export const statementField = (detailType: string | undefined) => fields[detailType ?? '']

/**
 * What a statement books. The amount to charge of a construction statement counts for a charge-up bill alone: an entry
 * of a document books the total of its rows.
 */
export function bookedAmount(detailType: string | undefined, held: Partial<Statements>, by: 'bill' | 'entry'): Amount {
  const field = statementField(detailType)
  if (!field) return undefined
  if (field === 'laborRand') return held.laborRand?.amount
  if (by === 'bill' && (field === 'subContr' || field === 'laborFixed')) return held[field]?.amount
  return held[field]?.totalPrice
}

interface OfProject {
  proj?: string | null
  projId?: Id | null
}
/** The project of a contract, under which its statements go out. A stored contract may not tell it. */
export const projectOf = (contract: OfProject | null): ProjectLink | null =>
  contract?.proj && contract.projId ? { proj: contract.proj, projId: contract.projId } : null
