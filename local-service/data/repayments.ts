import { collection } from '../collections'
import { opensAsDocument } from '../sheets'
import { takes } from '../taken'
import { accountingSets } from './accountingSets'

/** Money that somebody gives back to the company. */
export interface Repayment {
  id: number
  /** The document that is repaid, and its entry. */
  objectId: number
  sheetItemId: number
  amount: number
  /** Waits until finance staff confirm it. */
  status: 'DEALING' | 'DONE' | 'CLOSED'
  creator: string
  creatorId: number
  createTime: number
  remark: string
  documents: object[]
}

export const repayments = collection<Repayment>('repayment')

// Its order opens as a document, too.
opensAsDocument(repayments, (company, { id, amount, documents, remark, ...repayment }) => {
  const { creator, creatorId, createTime } = repayment
  const dataSet = accountingSets.rows(company)[0]?.name
  return {
    id,
    title: '还款',
    type: 'GAIN',
    creator,
    creatorId,
    createTime,
    remark,
    documents,
    items: [{ id, fee: '还款', amount, client: creator, dataSet }],
  }
})

const stands = { DEALING: 'held', DONE: 'used', CLOSED: 'free' } as const
takes((company) =>
  repayments
    .rows(company)
    .map(({ sheetItemId, amount, status }) => ({ from: sheetItemId, amount, stand: stands[status] })),
)
