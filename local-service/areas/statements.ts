import type { Call } from '../caller'
import type { Line } from '../data/statements'
import { balanceSheet, profitStatement, sheet, summary } from '../data/statements'
import { refuse } from '../refusal'
import type { Area, Route } from '../routes'
import { reads } from '../routes'
import { forReaders } from '../userData'

const firstDay = (ofYear: boolean) => {
  const today = new Date()
  return new Date(today.getFullYear(), ofYear ? 0 : today.getMonth(), 1)
}

/** The same statement for this month and for this year. */
const both = (path: string, answer: (call: Call, since: Date) => unknown): Route[] => [
  reads(path, (call) => answer(call, firstDay(false))),
  reads(`${path}/year`, (call) => answer(call, firstDay(true))),
]

/** A company that has just begun has no profit to tell of; its balance sheet has lines from the first day on. */
const told = (lines: Line[]) => sheet(lines.some(({ amount }) => amount) ? lines : [])

/** What the company earns and owns. */
export const statements: Area = {
  name: 'statements',
  routes: forReaders('corpReport', [
    ...both('/v1/accounting/sheet/financial', ({ company }, since) => summary(company, since)),
    ...both('/v1/accounting/sheet/profit', ({ company }, since) => told(profitStatement(company, since))),
    reads('/v1/accounting/sheet/balance/:half', ({ company, params }) => {
      const half = params.half === 'ASSET' || params.half === 'LIABILITY' ? params.half : refuse('请求有误')
      return sheet(balanceSheet(company)[half])
    }),
  ]),
}
