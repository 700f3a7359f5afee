import type { Call } from '../caller'
import type { Collection, Row } from '../collections'
import type { Company } from '../companies'
import { refuse } from '../refusal'
import type { Route } from '../routes'
import { details } from '../routes'
import { runs } from '../runs'
import { sheetOf } from '../sheets'
import { readersOf } from '../userData'
import { claims } from './claims'
import type { Contract } from './contracts'
import { invoiceApplications } from './invoiceApplications'
import { invoices, invoiceUses } from './invoices'
import type { Listed } from './listedOrders'
import { receipts } from './receipts'
import { repayments } from './repayments'
import { seals } from './seals'
import { isHandedTo } from './sentReceipts'
import { shopOrders } from './shopOrders'
import { travelOrders } from './travelOrders'
import { writeOffs } from './writeOffs'

interface Filed {
  id: number
  creatorId?: number
}

/** Whether somebody has filed a record, approves it, or was sent or handed it. */
function isConcerned({ id, creatorId }: Filed, { company, user }: Call) {
  const people = runs
    .rows(company)
    .filter(({ objectId }) => objectId === id)
    .flatMap(({ historyAudits, futureAudits, refers }) => [
      ...historyAudits.map(({ auditorId }) => auditorId),
      ...futureAudits.map(({ auditorId }) => auditorId),
      ...refers.map(({ ccId }) => ccId),
    ])
  const receipt = receipts.find(company, id)
  return [creatorId, ...people].includes(user.id) || (!!receipt && isHandedTo(receipt, user.id))
}

/** The right to the lists in which the company has a record. */
function listsOf(company: Company, id: number) {
  if (seals.find(company, id)) return 'stampManage'
  return invoices.find(company, id) || invoiceApplications.find(company, id) ? 'invoice' : 'corpDoc'
}

/** The documents that lead to a record: what covers it, repays it or is made of it. */
function waysTo(company: Company, id: number): Filed[] {
  const documentIds = [
    ...invoiceUses.rows(company).flatMap(({ invoiceId, sheetId }) => (invoiceId === id ? [sheetId] : [])),
    repayments.find(company, id)?.objectId,
    receipts.find(company, id)?.documentId,
    shopOrders.find(company, id)?.dealingId,
    travelOrders.find(company, id)?.expenseId,
  ]
  return [
    ...writeOffs
      .rows(company)
      .filter(({ receiptId, orders }) => receiptId === id || orders.some(({ objectId }) => objectId === id)),
    ...claims.rows(company).filter(({ uses }) => uses?.some(({ receiptId }) => receiptId === id)),
    ...documentIds.flatMap((documentId) => (documentId && sheetOf(company, documentId)) || []),
  ]
}

/**
 * Who may open a single record: its creator, its approvers, those who were sent or handed it, whoever may see the
 * company's lists, and who gets to it from a document that they may open.
 */
export const mayOpen = (record: Filed, call: Call): boolean =>
  isConcerned(record, call) ||
  readersOf(call.company, listsOf(call.company, record.id)).includes(call.user.id) ||
  waysTo(call.company, record.id).some((document) => mayOpen(document, call))

/** An order opens like the document that it was made for. */
export const mayOpenOrder = ({ objectId: id, creatorId }: Listed, call: Call) => mayOpen({ id, creatorId }, call)

/** The record for somebody who may open it. */
export const opened = <Kept extends Filed>(record: Kept, call: Call) =>
  mayOpen(record, call) ? record : refuse('您没有查看权限')

/** The row of a single record that not everybody may open. */
export const privateDetails = <Kept extends Row & Filed>(
  path: string,
  from: Pick<Collection<Kept>, 'name' | 'get'>,
  show: (row: Kept, call: Call) => unknown,
): Route => details(path, from, (row, call) => show(opened(row, call), call))

/** Whether somebody may read a contract: all may when it names nobody. Its own people always do. */
export const mayRead = (contract: Contract, call: Call) =>
  !contract.restricts.length ||
  call.user.type === 'BOSS' ||
  isConcerned(contract, call) ||
  contract.restricts.some(({ target, orgId }) => orgId === (target === 'ORG' ? call.user.orgId : call.user.id))

/** The contract for somebody who may read it. */
export const readable = (contract: Contract, call: Call) =>
  mayRead(contract, call) ? contract : refuse('您没有查看权限')

/** Under which conditions a contract pays or brings in money. */
export const plansOf = (contract: Contract, call: Call) => readable(contract, call).plans
