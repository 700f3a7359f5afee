/*
 * Seeds money collected outside of contracts and lets each record open as a document. The state of
 * a record is not stored in it: it follows from the payment order opened under its id, from its
 * closing time and from whether it uses online payment. Orders are therefore opened while the rows
 * are being built.
 */
import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import { openOrder } from '../orders'
import { someone } from '../people'
import { opensAsDocument } from '../sheets'
import { accountingSets } from './accountingSets'
import type { Collected } from './collecting'
import { contacts } from './contacts'
import { contracts } from './contracts'
import { hour } from './course'
import { singleEntrySheet } from './filings'
import { projects } from './projects'

/**
 * The rows below use an empty string where nothing is linked; singleEntrySheet turns that and null
 * into undefined.
 */
type Link = number | '' | null

/** Money that the company collects outside of contracts. */
export interface Gain extends Collected {
  feeId: Link
  clientId: Link
  dataSetId: Link
  verifiable: boolean
  verifiedAmount?: number
  proj: string
  projId: Link
  contr: string
  contrId: Link
  contrPlan: string
  contrPlanId: Link
  remark: string
  documents: object[]
  creator: string
  createTime: number
}

const earned = ['工程进度款', '养护服务费', '废料处置款', '设备转租费', '质保金退回']

/** In every state: paid, waiting for the payer, too late, and one that finance staff still have to collect. */
export const gains = collection<Gain>('businessGain', (company) =>
  many(23, (index) => {
    const { name: creator, id: creatorId } = someone(company, 'EMPLOYEE')
    const client = pick(contacts.rows(company), index)
    const project = pick(projects.rows(company), index)
    // Only index 1 uses it, but that row needs a contract of type GAIN to exist, or reading its
    // short name throws.
    const contract = contracts.rows(company).find(({ type }) => type === 'GAIN')!
    const byHand = index === 2
    // Paid are 5, 6, 7, 9, 10, 11 and so on. The indexes 3, 4, 8, 12, 16 and 20 get no order, and
    // their closing time, 72 hours after creation, has passed.
    const isPaid = index > 4 && index % 4 !== 0
    // The id is drawn before the row exists because the order needs it. Index 10 was created 50
    // days ago at 11:24.
    const [id, createTime] = [newId(), daysAgo(index * 5, `${9 + (index % 8)}:2${index % 6}`)]
    if (byHand || isPaid) {
      const order = openOrder(company, id, createTime)
      const { name: operator } = someone(company, 'FINANCE')
      const paid = {
        status: 'SUCCESS',
        updateTime: createTime + hour,
        cashAccount: '工商银行基本户',
        operator,
      } as const
      // The record to be collected by hand has an order too, but it stays as it was opened.
      if (isPaid) Object.assign(order, paid)
    }
    return {
      id,
      title: pick(earned, index),
      feeId: '',
      amount: amount(index, 500, 90_000),
      client: client.name,
      clientId: client.id,
      dataSetId: pick(accountingSets.rows(company), index).id,
      creator,
      creatorId,
      createTime,
      verifiable: index !== 1,
      verifiedAmount: 0,
      usePay: !byHand,
      closeTime: index < 2 ? Date.now() + 48 * hour : createTime + 72 * hour,
      ...(index % 3 ? { proj: '', projId: '' } : { proj: project.shortName, projId: project.id }),
      ...(index === 1
        ? { contr: contract.shortName, contrId: contract.id, contrPlan: contract.plans[0]?.title ?? '' }
        : { contr: '', contrId: '', contrPlan: '' }),
      contrPlanId: index === 1 ? (contract.plans[0]?.id ?? '') : '',
      remark: index % 2 ? '' : '对方要求先付款后开票，请及时跟进到账情况。',
      documents: index % 5 ? [] : attachments(company, '送货单.png'),
    }
  }),
)

// A gain has no payee, so those fields are filled with empty strings. The type has to follow the
// spread, since singleEntrySheet sets PAY.
opensAsDocument(gains, (company, gain) => ({
  ...singleEntrySheet(
    company,
    {
      ...gain,
      tradeType: undefined,
      payeeAccount: '',
      payeeBank: '',
      payeeBranch: '',
      province: '',
      city: '',
    },
    { title: `收款单-${gain.title}` },
  ),
  type: 'GAIN',
}))
