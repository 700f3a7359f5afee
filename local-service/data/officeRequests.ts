/*
 * Turns filings into office requests, keeping the filing's id, and seeds the collection with a
 * single one.
 */
import { collection } from '../collections'
import type { Filing } from './filings'
import { withoutRun } from './filings'

/** Anything else that somebody has to agree to. */
interface OfficeRequest {
  id: number
  title: string
  content: string
  proj: string
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

export function officeRequestOf(filing: Filing): OfficeRequest {
  const { id, title, remark, proj, documents, creator, creatorId, createTime } = filing
  // An empty remark falls back to the title as well, which ?? would not do, so the content is
  // blank only if both are.
  return { id, title, content: remark || title, proj, documents, creator, creatorId, createTime }
}

export const officeRequests = collection<OfficeRequest>('officeRequest', (company) => [
  officeRequestOf(withoutRun(company, '车位调整', 2)),
])
