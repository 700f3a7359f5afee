/*
 * Creates orders in the states DEALING, PAYING, FAIL and SUCCESS, each with the document it
 * belongs to, and books the finished ones into the ledger. The document is always stored first, as
 * openOrder is given nothing but its id. Orders open through olderOrder or ownOrder, are then
 * settled or have their status set directly, and bookFinished runs last because it reads the
 * states that all earlier steps have left.
 */
import type { Company } from '../companies'
import { daysAgo, many, pick } from '../demo'
import type { Order } from '../orders'
import { openOrder, orders, settle, tradeOrder } from '../orders'
import { presentPeople, someone } from '../people'
import { book } from '../settlement'
import type { Entry } from '../sheets'
import { cashAccounts } from './cashAccounts'
import { claims } from './claims'
import { documents, opensItself } from './documents'
import { filingOf } from './filings'
import { instances } from './instances'
import { paymentOf, payments } from './payments'
import { keepRecord } from './records'
import type { Head } from './sheets'
import { filled, sheet } from './sheets'
import { configOf } from './tradeConfigs'
import { tradeTypes } from './tradeTypes'

const hour = 3_600_000

interface Subject {
  /**
   * Has to be drawmoney or a key of keepRecord, otherwise the document is stored without a record
   * of its kind.
   */
  kind: string
  title: string
  /**
   * Left out for money that is paid; olderOrder then takes PAY.
   */
  type?: 'GAIN'
}

const subjects: Subject[] = [
  { kind: 'purchase', title: '盘扣式脚手架立杆' },
  { kind: 'contractPay', title: '劳务分包进度款' },
  { kind: 'claim', title: '业务招待费' },
  { kind: 'contractPay', title: '施工总承包进度款', type: 'GAIN' },
  { kind: 'purchase', title: '钱塘江大桥北引桥加固工程现场检测设备及配套耗材' },
  { kind: 'contractPay', title: '养护服务预付款', type: 'GAIN' },
]

/** What was paid and collected in the last days, of each kind one. */
const lately: Subject[] = [
  { kind: 'drawmoney', title: '塔吊司机劳务费' },
  { kind: 'claim', title: '图纸晒印费' },
  { kind: 'purchase', title: '冬季施工保温棉毡' },
  { kind: 'contractPay', title: '防水专业分包进度款' },
  { kind: 'contractPay', title: '施工总承包进度款', type: 'GAIN' },
]

/** The order of a document of the older kinds that nobody had to approve. */
function olderOrder(company: Company, index: number, entry: Partial<Entry> = {}, subject = pick(subjects, index)) {
  const { kind, title, type = 'PAY' } = subject
  // The first three people present are passed over, so these documents belong to others than them.
  const by = pick(presentPeople(company).slice(3), index)
  const createTime = daysAgo(index, `${8 + (index % 10)}:${10 + index}`)
  const head: Head = { type, title, creator: by.name, creatorId: by.id, createTime }
  const plain = sheet(company, head, [title], index)
  const document = { ...plain, items: plain.items.map((item) => filled(item, entry)) }
  // Kinds in opensItself show their records as documents, so adding them here as well would list
  // them twice.
  if (kind !== 'drawmoney' && !opensItself.includes(kind)) documents.add(company, document)
  const filed = { starter: by.name, starterId: by.id, startTime: createTime }
  // A drawmoney document lives among the payments, the other kinds among the records of their own
  // area.
  if (kind === 'drawmoney') payments.add(company, paymentOf(company, document, kind, filed))
  else keepRecord[kind]?.(company, filingOf(company, document, filed))
  return openOrder(company, document.id, createTime)
}

/** The order of a configured document with these entries. */
function ownOrder(company: Company, index: number, entries: Partial<Entry>[]) {
  const { id: templateId, name, type } = pick(tradeTypes.rows(company), index)
  const by = pick(presentPeople(company).slice(3), index)
  const createTime = daysAgo(index + 1, '10:40')
  const head: Head = { type, title: `${name}-${by.name}`, creator: by.name, creatorId: by.id, createTime }
  const plain = sheet(
    company,
    head,
    many(entries.length, () => name),
    index,
  )
  // Entries are matched by place, which works because the sheet was asked for as many items as
  // there are entries.
  const items = plain.items.map((item, place) => filled(item, entries[place]))
  const needRepayment = configOf(company, templateId)?.repayment
  const document = instances.add(company, { ...plain, items, templateId, needRepayment })
  return openOrder(company, document.id, createTime)
}

/** Puts what demo documents have paid and collected into the ledger, as if it had happened here. */
function bookFinished(company: Company) {
  // Accounts are found by name, since a settled item carries only the name in cashAccount.
  const accounts = cashAccounts.rows(company)
  for (const order of orders.rows(company)) {
    for (const { id, status, amount, updateTime, cashAccount } of tradeOrder(company, order).items) {
      const account = accounts.find(({ name }) => name === cashAccount)
      // Items that are not paid, or whose account name is unknown to the company, are passed over
      // without an error.
      if (status === 'SUCCESS' && account) book(company, order, id, { amount, accountId: account.id, time: updateTime })
    }
  }
}

/** Orders in every state that the pages can show, beside those that demo documents have got by being approved. */
export function addDemoOrders(company: Company) {
  const { name: operator } = someone(company, 'FINANCE')
  const employee = someone(company, 'EMPLOYEE')
  // Settles the whole order, or just the given items, two hours after it was opened.
  const finish = (order: Order, itemIds?: number[]) => {
    const updateTime = order.createTime + 2 * hour
    settle(company, order, { status: 'SUCCESS', updateTime, cashAccount: '工商银行基本户', operator }, itemIds)
  }
  // Indexes 1 to 17 stay as they were opened. The one with index 4 gets an amount of over twelve
  // million to show a long number.
  many(17, (index) => olderOrder(company, index + 1, index === 3 ? { amount: 12_864_000.5 } : {}))
  Object.assign(olderOrder(company, 18), { status: 'PAYING' })
  Object.assign(olderOrder(company, 20), { status: 'FAIL' })
  lately.forEach((subject, index) => finish(olderOrder(company, index + 2, {}, subject)))
  // Half of the amount is already verified: 2,800 of 5,600.
  const withFee = olderOrder(company, 24, { amount: 5600, verifiedAmount: 2800 })
  withFee.fee = 12.5
  finish(withFee)
  const own = orders.rows(company).filter((order) => tradeOrder(company, order).creatorId === employee.id)
  const urged = own.find(({ status }) => status === 'DEALING')
  // Sets the reminder to ten minutes ago. An employee without a DEALING order gets none.
  if (urged) urged.remindTime = Date.now() - hour / 6

  // One entry for each way of paying, 1,000 in all.
  const channels = (['BANK', 'ALIPAY', 'CASH', 'FIXED', 'WECHAT'] as const).map((tradeType, index) => ({
    tradeType,
    amount: [400, 100, 200, 150, 150][index],
  }))
  // Trade types 5 to 8, with first amounts from 86,400.5 up to 345,602. The empty second entry
  // keeps what the sheet gives it.
  many(4, (index) => ownOrder(company, index + 5, [{ amount: 86_400.5 * (index + 1) }, {}]))
  const mixed = ownOrder(company, 0, channels)
  const [first, second, third] = tradeOrder(company, mixed).items
  finish(mixed, [first!.id])
  // Writes the state of a single item under its id. With the first item settled, one order shows
  // success, failure and payment under way side by side; the last two items get no state here.
  mixed.items[second!.id] = { status: 'FAIL' }
  mixed.items[third!.id] = { status: 'PAYING' }
  // Collected and paid long ago, and without an invoice until today.
  const [{ sheetId: claimId }] = [398, 399].map((index) => {
    const order = olderOrder(company, index)
    finish(order)
    return order
  }) as [Order]
  // Only the first of the two old orders is used here, and its document has to be a claim.
  // Emptying uses leaves it without an invoice.
  Object.assign(claims.get(company, claimId), { uses: [] })
  // Has to stay at the end, as orders finished later would not be seen by this loop.
  bookFinished(company)
}
