import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { presentPeople } from '../people'
import { cashAccounts } from './cashAccounts'
import { contacts } from './contacts'
import { contracts } from './contracts'
import { projects } from './projects'

export type Direction = 'PAY' | 'GAIN'

/** Money that has left the company or reached it. All reports add these up. */
export interface Payment {
  id: number
  time: number
  type: Direction
  /** Below zero when it was paid back. */
  amount: number
  /** What it was for. */
  title: string
  /** Who filed the document behind it. */
  creatorId: number
  /** Who got the money or sent it. */
  contact: string
  /** The company's own account. */
  accountId: number
  projId?: number
  contrId?: number
  /** The condition of the contract. */
  planId?: number
  /** The thing that was bought. */
  specification?: string
  /** An invoice covers an older payment. */
  invoiced?: boolean
  /** The document that it was paid for, and its entry; older payments have none. */
  sheetId?: number
  itemId?: number
}

const bought = [
  'HRB400E 螺纹钢 φ25',
  'P.O42.5 散装水泥',
  'C35 商品混凝土',
  '盘扣式脚手架立杆',
  'SBS 改性沥青防水卷材',
  '安全帽与反光衣',
]
const spentOn = ['材料费', '人工费', '机械租赁费', '差旅费', '业务招待费', '检测费', '办公用品', '临时设施费']
const earnedBy = ['工程进度款', '竣工结算款', '养护服务费', '质保金退回']

/**
 * Most money moves on the first two accounts. Small sums are paid in cash or from the third one, some from the last.
 */
function accountFor(type: Direction, amount: number, index: number) {
  if (type === 'PAY' && amount < 5000) return amount < 1500 ? 3 : 2
  return type === 'PAY' && index % 14 === 8 ? 4 : Number(index % 3 === 0)
}

function demo(company: Company) {
  const people = presentPeople(company)
  const accounts = cashAccounts.rows(company)
  const firms = contacts.rows(company)
  const sites = projects.rows(company)
  /** The same rhythm as everywhere would let every person file only one kind of cost. */
  const turn = (index: number) => Math.floor(index * 1.618)

  return many(360, (index) => {
    const type: Direction = index % 4 === 3 ? 'GAIN' : 'PAY'
    const withContract = type === 'GAIN' || index % 4 === 0
    const contract = pick(
      contracts.rows(company).filter((each) => each.type === type),
      turn(index),
    )
    const title = type === 'GAIN' ? pick(earnedBy, index >> 2) : pick(spentOn, turn(index))
    const isPurchase = title === '材料费'
    const refund = index % 45 === 1
    const paid = type === 'GAIN' ? amount(index, 30_000, 600_000) : amount(index, 300, 80_000)
    return {
      // The nearer to today, the more there is.
      time: Math.min(
        daysAgo(Math.floor(index ** 2 / 250), `${8 + (index % 10)}:${10 + (index % 50)}`),
        // Early in the morning nothing of today has happened yet.
        Date.now() - index * 60_000,
      ),
      type,
      amount: refund ? -Math.round(paid / 4) : paid,
      title: refund ? (type === 'GAIN' ? '客户退款' : '供应商退款') : title,
      creatorId: pick(people, turn(index)).id,
      contact: pick(firms, type === 'GAIN' ? index >> 2 : turn(index)).name,
      accountId: accounts[accountFor(type, paid, index)]!.id,
      projId: withContract ? contract.projId : index % 5 === 4 ? undefined : pick(sites, turn(index)).id,
      contrId: withContract ? contract.id : undefined,
      planId: withContract ? contract.plans[index % 3]?.id : undefined,
      specification: isPurchase ? pick(bought, index >> 1) : undefined,
      invoiced: index % 3 !== 1,
    }
  })
}

/** Newest first. An area in which money moves adds its own payments. */
export const ledger = collection<Payment>('payment', demo)

/** What stands in rankings for those whom nobody has named. */
export const nameless = '无'

export const sumOf = (payments: readonly Pick<Payment, 'amount'>[]) =>
  Math.round(payments.reduce((sum, { amount }) => sum + amount * 100, 0)) / 100
