import type { Company } from '../companies'
import { employees } from '../people'
import { sheetOf } from '../sheets'
import type { Payment } from './ledger'
import { sumOf } from './ledger'
import { orderKindOf } from './orderKinds'

/**
 * The documents behind payments, in their order: each once, with all that was paid for it. The money that moved before
 * the app was there has none that could be opened.
 */
export function paidDocuments(company: Company, payments: readonly Payment[]) {
  const byDocument = new Map<number, Payment[]>()
  for (const payment of payments) {
    const key = payment.sheetId ?? payment.id
    byDocument.set(key, [...(byDocument.get(key) ?? []), payment])
  }
  return [...byDocument].map(([id, paid]) => {
    const [{ sheetId, title, creatorId, time }] = paid as [Payment]
    const sheet = sheetId === undefined ? undefined : sheetOf(company, sheetId)
    return {
      id,
      objectId: id,
      type: sheet ? (orderKindOf(company, id) ?? 'SHEET') : 'RAW',
      title: sheet?.title ?? title,
      creator: employees.find(company, creatorId)?.name ?? '',
      amount: sumOf(paid),
      remark: sheet?.remark ?? '',
      createTime: time,
    }
  })
}
