import { collection } from './collections'
import type { Company } from './companies'
import { now } from './memory'
import type { Entry, Sheet } from './sheets'
import { sheetOf } from './sheets'

interface Progress {
  status: 'DEALING' | 'PAYING' | 'SUCCESS' | 'FAIL' | 'CLOSED'
  /** When it was paid, collected or closed. */
  updateTime?: number
  /** The company's own account, and who paid or collected with it. */
  cashAccount?: string
  operator?: string
  /** Through the app's own channel. */
  usePay?: boolean
}

/** What becomes of a document in which money moves: who, how much and for what stands in the document. */
export interface Order extends Progress {
  id: number
  sheetId: number
  createTime: number
  closeReason?: string
  remindTime?: number
  /** What another channel took for the payment. */
  fee?: number
  /** The day on which finance staff are reminded of it. */
  delayTime?: string
  /** How far single items have come, by their ids; the others stand like the order. */
  items: Record<number, Progress>
}

export const orders = collection<Order>('order')

export const orderOf = (company: Company, sheetId: unknown) =>
  orders.rows(company).find((order) => order.sheetId === Number(sheetId))

/** Opens the order of a document that needs no agreement any more. */
export const openOrder = (company: Company, sheetId: number, createTime = now()) =>
  orders.add(company, { sheetId, createTime, status: 'DEALING', items: {} })

const dealStates = { DEALING: 'DEALING', PAYING: 'DEALING', FAIL: 'DEALING', SUCCESS: 'DONE', CLOSED: 'CLOSED' }

/** A document waits for its money until its order has ended. */
export const stateWithOrder = <State>(order: Order | undefined, state: State) => {
  if (!order) return state
  return order.status === 'SUCCESS' || order.status === 'CLOSED' ? order.status : 'DEALING'
}

/** The state of an order as the lists of documents tell it. */
export const dealStatusOf = (order: Order | undefined) => order && dealStates[order.status]

const waiting: ((company: Company) => void)[] = []

/** For documents whose order comes on a day of its own: `openDue` opens those that are due, before every call. */
export function opensLater(openDue: (company: Company) => void) {
  waiting.push(openDue)
}

export const openDueOrders = (company: Company) => waiting.forEach((openDue) => openDue(company))

const prefixes = { PAY: 'FK', GAIN: 'SK', BOTH: 'ZZ' }

/** Both sides of an entry: the company's unit pays, or the other one does. */
function sides({ type }: Sheet, { client, dataSet }: Entry) {
  return type === 'GAIN' ? { payer: client, payee: dataSet } : { payer: dataSet, payee: client }
}

function itemsOf(sheet: Sheet): (Partial<Entry> & { id: number; payer?: string; payee?: string })[] {
  const { id, amount, dataSetOut: payer, dataSetIn: payee } = sheet
  if (sheet.type === 'BOTH') return [{ id, amount, payer, payee, dataSet: payee }]
  return sheet.items.map((entry) => ({ ...entry, ...sides(sheet, entry) }))
}

/** The order as clients read it, with one item for each entry of its document, or one for a transfer. */
export function tradeOrder(company: Company, order: Order) {
  const { id, sheetId, status, updateTime, cashAccount, operator, usePay, createTime, closeReason, remindTime } = order
  const sheet = sheetOf(company, sheetId)
  const dealType = sheet?.type ?? 'PAY'
  const progressOf = (itemId: number) => {
    const progress = order.items[itemId] ?? { status, updateTime, cashAccount, operator, usePay }
    // Of a transfer clients show where the money has arrived.
    return dealType === 'BOTH' && progress.cashAccount ? { ...progress, cashAccount: sheet?.accountIn } : progress
  }
  const items = (sheet ? itemsOf(sheet) : []).map((item) => ({
    id: item.id,
    orderNo: `${prefixes[dealType]}${item.id}`,
    dealType,
    amount: item.amount ?? 0,
    tradeType: item.tradeType,
    payer: item.payer,
    payee: item.payee,
    dataSet: item.dataSet,
    account: item.account,
    bank: item.bank,
    branch: item.branch,
    province: item.province,
    city: item.city,
    ...progressOf(item.id),
  }))
  return {
    id,
    sheetId,
    title: sheet?.title,
    creator: sheet?.creator,
    creatorId: sheet?.creatorId,
    status,
    dealType,
    createTime,
    updateTime,
    closeReason,
    remindTime,
    items,
    amount: sum(items),
    paidAmount: sum(items.filter((item) => item.status === 'SUCCESS')),
  }
}

const sum = (items: { amount: number }[]) =>
  items.reduce((cents, { amount }) => cents + Math.round(amount * 100), 0) / 100

/** The order of a record with one entry as the pages of the older kinds read it. */
export function singleOrder(company: Company, of: Order) {
  const { items, paidAmount: _paid, dealType, ...order } = tradeOrder(company, of)
  const [item] = items
  const { fee = 0 } = of
  const isIncome = dealType === 'GAIN'
  return {
    ...order,
    orderNo: item?.orderNo,
    action: isIncome ? 'INCOME' : 'EXPENSE',
    fee,
    totalAmount: sum([order, { amount: isIncome ? -fee : fee }]),
    tradeType: item?.tradeType,
    payer: item?.payer,
    payee: item?.payee,
    clientAccount: item?.account,
    clientBank: item?.bank,
    clientBranch: item?.branch,
    usePay: item?.usePay ?? false,
    cashAccount: item?.cashAccount,
  }
}

/** The entries whose money has moved: others may still wait, or have been closed. */
export const paidItems = (company: Company, order: Order) =>
  new Set(
    tradeOrder(company, order)
      .items.filter(({ status }) => status === 'SUCCESS')
      .map(({ id }) => id),
  )

export const isOpen = ({ status }: Progress) => status === 'DEALING' || status === 'FAIL'

/** Pays, collects or closes the named items that still wait for it, or all of them. The last one ends the order. */
export function settle(
  company: Company,
  order: Order,
  { updateTime = now(), ...progress }: Progress & { status: 'SUCCESS' | 'CLOSED' },
  itemIds?: number[],
) {
  const { items } = tradeOrder(company, order)
  const waiting = items.filter((item) => isOpen(item) && (!itemIds || itemIds.includes(item.id)))
  for (const { id } of waiting) order.items[id] = { ...progress, updateTime }
  orders.changed(company, order)
  const after = tradeOrder(company, order).items
  if (after.some(isOpen)) return waiting
  const has = (status: Progress['status']) => after.some((item) => item.status === status)
  // What is still on its way to the bank leaves nothing to do.
  if (has('PAYING')) order.status = 'PAYING'
  else Object.assign(order, { status: has('SUCCESS') ? 'SUCCESS' : 'CLOSED', updateTime })
  return waiting
}
