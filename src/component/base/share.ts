import { mul, toDecimal2 } from '@/service/money'

type Sum = number | null | undefined

/** "29.00%": the exact part of the total, cut after two decimals. It keeps the sign of the amount. */
export const shareText = (amount: Sum, total: Sum, nothing = '0.00%') =>
  amount && total ? `${toDecimal2(mul(amount, 100) / total)}%` : nothing
