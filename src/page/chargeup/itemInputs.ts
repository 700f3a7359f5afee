import type { ProjectStatementItem } from '@/service/statements'
import { isFilled } from './statementRows'

/** The price of a row and its total, which may be typed over but never is nothing. */
export const priceChecks = ({ price, totalPrice }: Pick<ProjectStatementItem, 'price' | 'totalPrice'>, none: string) =>
  [
    [!isFilled(price), none],
    [!(Number(price) > 0), '单价应大于0'],
    [!isFilled(totalPrice), '请输入合价'],
    [!(Number(totalPrice) > 0), '合价应大于0'],
  ] as const

/** What the inputs of all rows take. */
export const typed = { words: true, placeHolder: '请输入', maxNum: 50 }
export const counted = { placeHolder: '请输入', maxAmount: 99_999_999_999 }
