import type { Company } from '../companies'
import { orders, tradeOrder } from '../orders'
import { sheetOf } from '../sheets'
import { cashAccounts } from './cashAccounts'
import type { Direction, Payment } from './ledger'

/**
 * What single accounts gave and got when money was moved between them. To the company it is neither income nor expense.
 */
export function transferred(company: Company): Pick<Payment, 'time' | 'type' | 'amount' | 'accountId'>[] {
  const accounts = new Map(cashAccounts.rows(company).map(({ name, id }) => [name, id]))
  return orders.rows(company).flatMap((order) => {
    const sheet = sheetOf(company, order.sheetId)
    if (sheet?.type !== 'BOTH') return []
    return tradeOrder(company, order).items.flatMap(({ status, amount, updateTime: time = 0 }) => {
      const sides: [Direction, string?][] = [
        ['PAY', sheet.accountOut],
        ['GAIN', sheet.accountIn],
      ]
      return sides.flatMap(([type, name = '']) => {
        const accountId = accounts.get(name)
        return status === 'SUCCESS' && accountId ? [{ time, type, amount, accountId }] : []
      })
    })
  })
}
