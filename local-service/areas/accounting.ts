import type { Call } from '../caller'
import { accountingSets } from '../data/accountingSets'
import { cashAccounts } from '../data/cashAccounts'
import type { Direction } from '../data/ledger'
import { ledger, sumOf } from '../data/ledger'
import { transferred } from '../data/transfers'
import { now } from '../memory'
import type { Area } from '../routes'
import { inPeriod, reads } from '../routes'
import { forReaders } from '../userData'

const balance = (accounts: { balance: number }[]) =>
  Math.round(accounts.reduce((sum, account) => sum + account.balance * 100, 0)) / 100

function assets({ company }: Call) {
  const accounts = cashAccounts.rows(company)
  const [cash, bank] = [true, false].map((isCash) => accounts.filter(({ type }) => (type === 'CASH') === isCash))
  const shown = (some = accounts) =>
    some.map(({ id, name, balance }) => ({ accountId: id, accountName: name, sum: balance }))
  return {
    sum: balance(accounts),
    bankSum: balance(bank ?? []),
    cashSum: balance(cash ?? []),
    bankList: shown(bank),
    cashList: shown(cash),
    pieChart: shown(),
  }
}

/** Up to twelve points that divide the part of the period that has passed. */
function tendency({ company, query }: Call) {
  const { accountId } = query
  const concerns = (id: number) => !accountId || String(id) === accountId
  const moves = [...ledger.rows(company), ...(accountId ? transferred(company) : [])]
  const payments = moves.filter((move) => concerns(move.accountId))
  const held = balance(cashAccounts.rows(company).filter(({ id }) => concerns(id)))
  const from = Number(query.startTime)
  const to = Math.min(Number(query.endTime) || Infinity, now())
  const count = Math.max(1, Math.min(12, Math.ceil((to - from) / 86_400_000)))
  const step = (to - from) / count
  const points = Array.from({ length: count }, (_, index) => ({
    since: from + index * step,
    date: from + (index + 1) * step,
  }))

  const moved = (type: Direction, since: number, until: number) =>
    sumOf(payments.filter((each) => each.type === type && each.time > since && each.time <= until))
  const series = (amount: (point: { since: number; date: number }) => number) =>
    points.map((point) => ({ date: Math.round(point.date), amount: Math.round(amount(point) * 100) / 100 }))
  return {
    sum: series(({ date }) => held - moved('GAIN', date, Infinity) + moved('PAY', date, Infinity)),
    income: series(({ since, date }) => moved('GAIN', since, date)),
    expend: series(({ since, date }) => moved('PAY', since, date)),
  }
}

function periodTotals({ company, query }: Call) {
  const payments = ledger.rows(company).filter(({ time }) => inPeriod(time, query))
  const moved = (way: Direction) => sumOf(payments.filter(({ type }) => type === way))
  const [credit, debit] = [moved('PAY'), moved('GAIN')]
  return { credit, debit, difference: Math.round((debit - credit) * 100) / 100 }
}

export const accounting: Area = {
  name: 'accounting',
  routes: forReaders('corpReport', [
    reads('/v1/personal/home/asset/info/time', periodTotals),
    reads('/v1/accounting/asset', assets),
    reads('/v1/accounting/tendency', tendency),
    reads('/v1/accounting/summary', ({ company }) => ({ dataSetSummaryList: accountingSets.rows(company) })),
  ]),
}
