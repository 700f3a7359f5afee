import type { Company } from '../companies'
import { standOf } from '../runs'
import type { Entry } from '../sheets'
import { sheetOf } from '../sheets'

type Imports = Pick<Entry, 'empFeeDiaryIds'> & { empMallOrderId?: number | ''; empTripOrderId?: number | '' }

/** What entries import: records of the notebook, shop orders and trips. */
export const importsOf = (entries: readonly Imports[]) =>
  entries
    .flatMap(({ empFeeDiaryIds = [], empMallOrderId, empTripOrderId }) => [
      ...empFeeDiaryIds,
      empMallOrderId,
      empTripOrderId,
    ])
    .filter(Boolean)
    .map(Number)

export const entryWith = (company: Company, documentId: number, recordId: number) =>
  sheetOf(company, documentId)?.items.find((each) => importsOf([each]).includes(recordId))

/** The document that has a record. Nobody has what came back, was ended or is closed without being paid. */
export function holderOf(company: Company, documentId: number | undefined, recordId: number) {
  if (!documentId) return undefined
  return standOf(company, documentId, entryWith(company, documentId, recordId)?.id) === 'free' ? undefined : documentId
}
