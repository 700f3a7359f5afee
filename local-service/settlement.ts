import type { Company } from './companies'
import { cashAccounts } from './data/cashAccounts'
import { linksOf } from './data/entryLinks'
import type { Payment } from './data/ledger'
import { ledger } from './data/ledger'
import { now } from './memory'
import type { Order } from './orders'
import { isOpen, settle, tradeOrder } from './orders'
import { refuse } from './refusal'
import type { Entry } from './sheets'
import { sheetOf } from './sheets'

const cents = (amount: number) => Math.round(amount * 100) / 100

interface Settlement {
  /** The company's account for each item; items without one stay as they are. */
  accounts: Map<number, number>
  operator: string
  usePay?: boolean
  /** For orders with one item. */
  fee?: number
}

/** Pays or collects items of an order: balances move, and what was paid or received counts in every report. */
export function pay(company: Company, order: Order, { accounts, operator, usePay, ...asked }: Settlement) {
  const fee = cents(asked.fee ?? 0)
  const { items, dealType } = tradeOrder(company, order)
  // A transfer goes the way that was agreed upon, whatever account was chosen for it.
  const sheet = dealType === 'BOTH' ? sheetOf(company, order.sheetId) : undefined
  const [source, target] = [sheet?.accountOut, sheet?.accountIn].map((named) =>
    cashAccounts.rows(company).find(({ name }) => name === named),
  )
  const moves = items
    .filter((item) => isOpen(item) && accounts.has(item.id))
    .map((item) => ({
      id: item.id,
      amount: item.amount,
      account: source ?? cashAccounts.find(company, accounts.get(item.id)) ?? refuse('请选择账户'),
    }))
  if (!moves.length) refuse('订单已处理，请刷新后查看')
  if (target && moves.some(({ account }) => account === target)) refuse('转出账户与转入账户不能相同')
  if (!(fee >= 0 && Number.isFinite(fee))) refuse('手续费有误')
  if (dealType === 'GAIN' && moves.some(({ amount }) => fee > amount)) refuse('手续费不能超过收款金额')
  for (const { account } of dealType === 'GAIN' ? [] : moves) {
    const total = moves.reduce((sum, move) => (move.account === account ? sum + move.amount + fee : sum), 0)
    if (cents(total) > account.balance) refuse(`账户“${account.name}”余额不足`)
  }

  if (fee) order.fee = fee
  for (const { id, amount, account } of moves) {
    account.balance = cents(account.balance + (dealType === 'GAIN' ? amount : -amount) - fee)
    if (target) target.balance = cents(target.balance + amount)
    settle(company, order, { status: 'SUCCESS', cashAccount: account.name, operator, usePay }, [id])
    book(company, order, id, { amount, accountId: account.id })
  }
}

/** What was bought counts thing by thing, never for more than was paid; the last one takes what the others leave. */
function partsOf({ purchaseApplyItems }: Entry, amount: number): Pick<Payment, 'amount' | 'specification'>[] {
  const bought = (purchaseApplyItems ?? []) as { specification?: string; totalPrice?: number | string }[]
  if (!bought.length) return [{ amount }]
  let rest = amount
  return bought.map(({ specification, totalPrice }, index) => {
    const part = index < bought.length - 1 ? cents(Math.min(Number(totalPrice) || 0, rest)) : cents(rest)
    rest -= part
    return { amount: part, specification }
  })
}

/**
 * Enters a payment into the ledger. A transfer is neither income nor expense. What a channel took for it has nothing to
 * do with the contract or the project: it leaves less of an income, and is a cost of its own beside all else.
 */
export function book(
  company: Company,
  { sheetId, fee }: Order,
  itemId: number,
  { amount, accountId, time = now() }: { amount: number; accountId: number; time?: number },
) {
  const sheet = sheetOf(company, sheetId)
  if (!sheet) return
  const type = sheet.type === 'GAIN' ? 'GAIN' : 'PAY'
  const moved = { time, type, creatorId: sheet.creatorId, accountId, sheetId } as const
  const entry = sheet.items.find(({ id }) => id === itemId)
  if (entry) {
    const payment = { ...moved, itemId, title: entry.fee, contact: entry.client ?? '', ...linksOf(company, entry) }
    for (const part of partsOf(entry, amount)) ledger.add(company, { ...payment, ...part })
  }
  if (fee) ledger.add(company, { ...moved, title: '手续费', contact: '', amount: type === 'GAIN' ? -fee : fee })
  ledger.rows(company).sort((one, other) => other.time - one.time)
}
