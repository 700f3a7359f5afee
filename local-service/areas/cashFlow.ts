/*
 * Serves daily and weekly cash flow reports and the setting, kept per company, of what forecasts
 * are based on. Both sorts of report lie in one table and are told apart by their weekly flag, so
 * kind builds the same two routes for either.
 */
import { cashFlowReports, reportHead, wholeReport } from '../data/cashFlowReports'
import { kept } from '../memory'
import { refuse } from '../refusal'
import type { Area, Route } from '../routes'
import { answers, pages, reads } from '../routes'
import { forReaders } from '../userData'

interface Setting {
  daily: string
  weekly: string
}
const settings = kept<number, Setting>()

const kind = (name: string, weekly: boolean): Route[] => [
  pages(`/v1/cashflow/${name}/page`, cashFlowReports, {
    where: (report) => report.weekly === weekly,
    show: (report, { company }) => reportHead(company, report),
  }),
  reads(`/v1/cashflow/${name}/:id`, ({ company, params }) => {
    const report = cashFlowReports.get(company, params.id)
    // An id of the other sort is refused as if it did not exist, so a weekly report cannot be read
    // on the daily path.
    return report.weekly === weekly ? wholeReport(company, report) : refuse('报表不存在')
  }),
]

/** Reports of finished days and weeks, and what the forecasts of later ones are based on. */
export const cashFlow: Area = {
  name: 'cashFlow',
  routes: forReaders('corpReport', [
    ...kind('daily', false),
    ...kind('weekly', true),
    reads('/v1/cashflow/source', ({ company }) => settings.get(company.id) ?? { daily: 'order', weekly: 'order' }),
    answers<Setting>('POST', '/v1/cashflow/source', ({ company, body: { daily, weekly } }) => {
      if (!daily || !weekly) refuse('请选择取值方式')
      settings.set(company.id, { daily, weekly })
    }),
  ]),
}
