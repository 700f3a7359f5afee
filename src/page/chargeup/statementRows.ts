import { add, mul, sub, toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import type { MaterialStatementItem, StatementItem } from '@/service/statements'
import { Tool } from '@/service/Tool'

/**
 * The rows of a statement in its editor. Stored ones that were removed wait out of sight: the service must hear of
 * them.
 */
export interface EditedRows<Row extends StatementItem> {
  rows: readonly Row[]
  removed: readonly Row[]
}

/** Amounts come from the service as numbers; the editors hold texts, as the inputs do. */
export function withTexts<Fields extends object>(record: Fields): Fields {
  const isAmount = (name: string, value: unknown) => typeof value === 'number' && !/(^id|Id|Day)$/.test(name)
  const entries = Object.entries(record).map(([name, value]) => [name, isAmount(name, value) ? String(value) : value])
  return Object.fromEntries(entries) as Fields
}

export const editedRows = <Row extends StatementItem>(stored?: readonly Row[] | null): EditedRows<Row> => ({
  rows: (stored ?? []).filter(({ deleted }) => !deleted).map(withTexts),
  removed: (stored ?? []).filter(({ deleted }) => deleted),
})

/** Puts a row into its place, or behind the others. */
export const withRow = <Row extends StatementItem>({ rows, removed }: EditedRows<Row>, row: Row, place?: number) => ({
  rows: place === undefined ? [...rows, row] : rows.map((old, index) => (index === place ? row : old)),
  removed,
})

export function withoutRow<Row extends StatementItem>({ rows, removed }: EditedRows<Row>, place: number) {
  const row = rows[place]
  return {
    rows: rows.filter((_, index) => index !== place),
    removed: row?.id ? [...removed, { ...row, deleted: true }] : removed,
  }
}

export const sentRows = <Row extends StatementItem>({ rows, removed }: EditedRows<Row>) => [...rows, ...removed]

/** What the rows come to. Interest counts when there is any. */
export const totalOf = (rows: readonly Pick<MaterialStatementItem, 'totalPrice' | 'interest'>[]) =>
  rows.reduce((sum, { totalPrice, interest }) => add(add(sum, totalPrice), Number(interest) > 0 ? interest : 0), 0)

/** Price times quantity, once both are there. */
export const lineTotal = (price: Amount, quantity: Amount) =>
  isFilled(price) && isFilled(quantity) ? { totalPrice: toDecimal2(mul(price, quantity)) } : {}

export const isFilled = (amount: Amount) => !Tool.isEmptyString(amount)

interface WorkingTime {
  skilledMd: string
  skilledPrice: string
  unskilledMd: string
  unskilledPrice: string
  manageFeeRate: string
}

/** Labour by working time, less the fee for managing it. A grade without a time or a price adds nothing. */
export function labourSums({ skilledMd, skilledPrice, unskilledMd, unskilledPrice, manageFeeRate }: WorkingTime) {
  const grade = (time: string, price: string) => (isFilled(time) && isFilled(price) ? mul(time, price) : 0)
  const gross = add(grade(skilledMd, skilledPrice), grade(unskilledMd, unskilledPrice))
  const manageFee = isFilled(manageFeeRate) ? toDecimal2(mul(mul(gross, manageFeeRate), 0.01)) : '0.00'
  return { manageFee, amount: sub(gross, manageFee) }
}
