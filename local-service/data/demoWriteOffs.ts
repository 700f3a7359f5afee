/*
 * Gives the employee write-offs in many stages of approval, each with an invoice and with lines
 * that cover open orders. For each demo a write-off is found or added, its receipt is linked or
 * created, and lines are cut from the orders that are still free. Only then is it filed and
 * brought to its state, so that the filing sees the final amount. All demos draw on one shared
 * pool of orders, which makes their sequence matter.
 */
import type { Company } from '../companies'
import { daysAgo } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import { someone } from '../people'
import { runOf, withdraw } from '../runs'
import type { State } from './course'
import { bringTo, hour } from './course'
import type { Listed } from './listedOrders'
import { listedOrders } from './listedOrders'
import type { Receipt } from './receipts'
import { receipts, receiptWith } from './receipts'
import { isAgreed, leftOf } from './sentReceipts'
import type { WriteOff } from './writeOffs'
import { fileWriteOff, isOpenToWriteOff, lineOf, sideOf, sumOf, writeOffs } from './writeOffs'

interface Demo {
  title: string
  /** Left out for those that stand in the approval lists already. */
  state?: State
  /**
   * The kind of invoice, handed to receiptWith. A linked demo ignores it, since its receipt exists
   * already.
   */
  type: string
  /** What the invoice is worth. */
  total: number
  /** The kinds of the orders, one for each. */
  orders: string[]
  /** The invoice was on account before. */
  linked?: true
  /**
   * Spread last over the new receipt, so it replaces what receiptWith has set.
   */
  more?: (company: Company) => Partial<Receipt>
}

/**
 * Compared with the type of an order letter by letter, so the spelling has to stay as it is.
 */
const everyKind = ['SCATTERED', 'CONTRACT', 'PRUCHASE', 'CHARGE_UP', 'EXPENSE', 'RAW']

const demos: Demo[] = [
  { title: '差旅费核销', type: 'DEDICATED', total: 9000, orders: everyKind, linked: true },
  { title: '备用金核销', type: 'GENERAL', total: 6800, orders: ['SCATTERED', 'RAW'] },
  { title: '办公用品核销', type: 'QUOTA', total: 100, orders: ['RAW'] },
  {
    title: '脚手架扣件等2笔',
    state: 'REJECT',
    type: 'GENERAL',
    total: 12_600,
    orders: ['PRUCHASE', 'RAW'],
    more: (company) => ({ documents: attachments(company, '发票.png', '送货单.png', '施工合同.pdf') }),
  },
  { title: '市内差旅', state: 'REJECT', type: 'TRAIN', total: 553.5, orders: ['SCATTERED'] },
  { title: '停车与通行', state: 'REJECT', type: 'QUOTA', total: 100, orders: ['RAW'] },
  { title: '北京投标差旅', state: 'REJECT', type: 'AIR', total: 1860, orders: ['SCATTERED', 'RAW'] },
  { title: '打车费用', state: 'WITHDRAW', type: 'TAXI', total: 86.5, orders: ['RAW'] },
  {
    title: '施工总承包进度款等3笔',
    state: 'REJECT',
    type: 'DEDICATED',
    total: 1_286_400.5,
    orders: ['CONTRACT', 'SCATTERED', 'RAW'],
    // An issued invoice: sideOf(receipt) decides which orders take looks for, so the property
    // chooses the side of the orders too.
    more: () => ({ property: 'OUT' }),
  },
  {
    state: 'ACCEPT',
    type: 'DEDICATED',
    total: 68_000,
    orders: ['PRUCHASE', 'CHARGE_UP', 'RAW'],
    title: '钱塘江大桥北引桥加固工程现场检测设备及配套耗材采购等3笔',
  },
  { title: '临时设施费', state: 'ACCEPT', type: 'ROLL', total: 3600, orders: ['RAW'] },
  { title: '机械租赁费', state: 'TERMINATE', type: 'PRINTED', total: 2400, orders: ['CHARGE_UP'] },
  { title: '办公耗材', state: 'NO_NEED_AUDIT', type: 'OTHER', total: 480, orders: ['RAW'] },
]

const cents = (amount: number) => Math.round(amount * 100) / 100

/** Write-offs of the employee in every state. They cover orders, which have to be there before. */
export function addDemoWriteOffs(company: Company) {
  const by = someone(company, 'EMPLOYEE')
  const approvers = [someone(company, 'FINANCE'), someone(company, 'BOSS')]
  // The pool that take shrinks. It is read once, so the orders must exist before this function
  // runs.
  const open = listedOrders(company).filter((order) => isOpenToWriteOff(company, order))

  /** Each order stands in one write-off only, with half of what it has left at most. */
  const take = (kind: string, action: string) => {
    const place = open.findLastIndex((order) => order.type === kind && order.action === action)
    // Removing the order from the pool is what keeps a second write-off from getting it.
    return open.splice(place, 1)[0] as Listed
  }
  const onAccount = (least: number) =>
    receipts.rows(company).find((receipt) => {
      // The receipt must be the employee's own, not tied to a document and not shared with others.
      // The next line adds that it came in, is agreed and has enough left.
      const isOwn = receipt.creatorId === by.id && !receipt.documentId && !receipt.authedTo?.length
      return isOwn && receipt.property === 'IN' && isAgreed(company, receipt) && leftOf(company, receipt) >= least
    })!

  demos.forEach(({ title, state, type, total, orders, linked, more }, index) => {
    // Write-offs that came with the approval lists are recognised by their title alone and
    // completed, not added again.
    const known = writeOffs.rows(company).find((writeOff) => writeOff.title === title)
    const filed = { creator: by.name, creatorId: by.id, createTime: daysAgo(430 + index * 6, `${9 + index}:25`) }
    // A new one starts with receiptId 0 and no lines, because the receipt needs its id first. The
    // real values follow further down.
    const writeOff: WriteOff =
      known ??
      writeOffs.add(company, { ...filed, title, amount: 0, remark: '', receiptId: 0, orders: [], documents: [] })
    const { id, remark, documents, createTime } = writeOff
    // Uses the createTime of the write-off, which for a known one differs from the time in filed.
    const booked = { ...filed, createTime, id: newId(), proj: '', projId: '' as const, remark, documents }
    const receipt = linked
      ? onAccount(total)
      : receipts.add(company, {
          ...receiptWith(company, type, 40 + index, total, booked),
          documentId: id,
          ...more?.(company),
        })
    const lines = orders.map((kind) => {
      const order = take(kind, sideOf(receipt))
      // Two limits apply: half of what the order still has open, and an equal share of 90 percent
      // of the invoice. With 9,000 and six orders the share is 1,350, so the lines come to 8,100
      // at most.
      return lineOf(company, id, order, cents(Math.min(order.waitVerifiedAmount / 2, (total * 0.9) / orders.length)))
    })
    Object.assign(writeOff, {
      orders: lines,
      amount: sumOf(lines),
      receiptId: receipt.id,
      documents: linked ? documents : [],
    })
    const run = runOf(company, id)
    // A known write-off was submitted before it had these lines, so the amount of its run is
    // brought into line with their sum.
    if (run) run.amount = writeOff.amount
    // Demos without a state keep the run they already have and are not filed a second time.
    if (!state) return
    const auditors = (state === 'NO_NEED_AUDIT' ? [] : approvers).map((person) => ({ auditorId: person.id }))
    const begun = fileWriteOff({ company, user: by }, writeOff, { auditors }, createTime)
    // Withdrawn one hour after filing. For NO_NEED_AUDIT nobody has to answer, so nothing follows.
    if (state === 'WITHDRAW') withdraw(begun, by, createTime + hour)
    else if (state !== 'NO_NEED_AUDIT') bringTo(state, begun, approvers)
  })
}
