import type { Call } from '../caller'
import type { Company } from '../companies'
import { refuse } from '../refusal'
import { feeDiaries } from './feeDiaries'
import { holderOf } from './holders'
import { shopOrders } from './shopOrders'
import { travelOrders } from './travelOrders'

interface Noted {
  id: number
  creatorId: number
  /** The document that has taken it. */
  holder?: number
  hold(by?: number): void
  isCancelled?: boolean
}

/** What documents import: records of the notebook, shop orders and trips. */
const notedOf = (company: Company): Noted[] => [
  ...[...feeDiaries.rows(company), ...shopOrders.rows(company)].map((record) => ({
    id: record.id,
    creatorId: record.creatorId,
    holder: record.dealingId ?? record.expenseId,
    isCancelled: 'isCancelled' in record && record.isCancelled,
    hold(by?: number) {
      record.dealingId = by
    },
  })),
  ...travelOrders.rows(company).map((trip) => ({
    id: trip.id,
    creatorId: trip.creatorId,
    holder: trip.expenseId,
    hold(by?: number) {
      trip.expenseId = by
    },
  })),
]

/**
 * Refuses what a document may not take: what is somebody else's, what another document has, and the same thing twice.
 */
export function checkNoted({ company, user }: Pick<Call, 'company' | 'user'>, wanted: unknown[], documentId?: number) {
  const ids = wanted.map(Number)
  if (new Set(ids).size < ids.length) refuse('同一笔消费记录或订单不能重复使用')
  for (const id of ids) {
    const record = notedOf(company).find((each) => each.id === id)
    if (record?.creatorId !== user.id) return refuse('记录不存在或已删除')
    if (record.isCancelled) refuse('订单已取消，不能付款')
    const holder = holderOf(company, record.holder, id)
    if (holder && holder !== documentId) refuse('所选明细已被其他单据使用')
  }
}

/** From now on the document holds these and nothing else. */
export function holdNoted(company: Company, documentId: number, wanted: unknown[]) {
  for (const record of notedOf(company)) {
    if (wanted.some((id) => Number(id) === record.id)) record.hold(documentId)
    else if (record.holder === documentId) record.hold()
  }
}
