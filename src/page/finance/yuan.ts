import { toDecimal2 } from '@/service/money'

type Figure = number | null | undefined

/** "1234.56"; a figure that the service did not send is no 0. */
export const figure = (amount: Figure) => toDecimal2(amount) || '--'

/** "￥1234.56" */
export const yuan = (amount: Figure) => figure(amount).replace(/^(?!--)/, '￥')
