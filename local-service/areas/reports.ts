import type { Call } from '../caller'
import type { Company } from '../companies'
import { contracts } from '../data/contracts'
import type { Direction, Payment } from '../data/ledger'
import { ledger, sumOf } from '../data/ledger'
import { departments } from '../data/organization'
import { projects } from '../data/projects'
import { employees, jobTexts, postOf } from '../people'
import { refuse } from '../refusal'
import type { Area, Route } from '../routes'
import { inPeriod, page, reads } from '../routes'

/** What a payment counts for in a report: the fields that name the row, or nothing. */
type Named = Record<string, unknown> | false | undefined

interface Report {
  /** How clients say which way the money went; a report of purchases knows one way only. */
  direction?: 'action' | 'type' | 'property'
  name(payment: Payment, company: Company, query: Call['query']): Named
  /** Nobody asks for their own part of it. */
  companyOnly?: boolean
}

const reports: Record<string, Report> = {
  project: {
    direction: 'action',
    name({ projId }, company) {
      const project = projects.find(company, projId)
      return project && { id: project.id, shortName: project.shortName }
    },
  },
  contract: {
    direction: 'type',
    name({ contrId }, company) {
      const contract = contracts.find(company, contrId)
      return contract && { id: contract.id, shortName: contract.shortName }
    },
  },
  purchase: { name: ({ specification }) => !!specification && { specification } },
  fee: { direction: 'type', name: ({ title }) => ({ title }) },
  receipt: {
    direction: 'property',
    name: ({ type, contact, invoiced }) => invoiced && { [type === 'PAY' ? 'seller' : 'buyer']: contact },
  },
  order: {
    direction: 'action',
    companyOnly: true,
    name({ creatorId }, company, { source }) {
      const person = employees.get(company, creatorId)
      if (source === 'CREATOR') return { creator: person.name }
      if (source === 'ORG') return { org: departments.find(company, person.orgId)?.name ?? person.org }
      if (source === 'ROLE') return { role: postOf(company, person) }
      return source === 'JOB' ? { job: jobTexts[person.job] } : refuse('请求有误')
    },
  },
  payerorpayee: {
    direction: 'type',
    companyOnly: true,
    name: ({ type, contact }) => ({ [type === 'PAY' ? 'payee' : 'payer']: contact }),
  },
}

const ways: Record<string, Direction> = {
  ...{ EXPENSE: 'PAY', PAY: 'PAY', IN: 'PAY' },
  ...{ INCOME: 'GAIN', GAIN: 'GAIN', OUT: 'GAIN' },
}

/** The payments of the asked period and direction, one row for each name, the largest sum first. */
function rowsOf({ direction, name }: Report, { company, query }: Call, mine?: number) {
  const way = direction ? (ways[query[direction] ?? ''] ?? refuse('请求有误')) : 'PAY'
  const groups = new Map<string, { named: object; payments: Payment[] }>()
  for (const payment of ledger.rows(company)) {
    if (payment.type !== way || !inPeriod(payment.time, query) || (mine && payment.creatorId !== mine)) continue
    const named = name(payment, company, query)
    if (!named) continue
    const key = JSON.stringify(named)
    const group = groups.get(key) ?? { named, payments: [] }
    groups.set(key, group)
    group.payments.push(payment)
  }
  return [...groups.values()]
    .map(({ named, payments }) => {
      const sum = sumOf(payments)
      return { id: payments[0]?.id, ...named, sumAmount: sum, sumTotalAmount: sum, sumTotal: sum }
    })
    .sort((one, other) => other.sumAmount - one.sumAmount)
}

/** All rows with their sum, and the same rows page by page: of the company, and of the caller alone. */
const routesOf = ([kind, report]: [string, Report]): Route[] =>
  [true, false].flatMap((ofCompany) => {
    if (!ofCompany && report.companyOnly) return []
    const rows = (call: Call) => rowsOf(report, call, ofCompany ? undefined : call.user.id)
    const ending = ofCompany ? '/corp' : ''
    return [
      reads(`/v1/report/${kind}/list${ending}`, (call) => {
        const list = rows(call)
        const sum = list.reduce((all, { sumAmount }) => all + sumAmount * 100, 0)
        return { total: Math.round(sum) / 100, list }
      }),
      reads(`/v1/report/${kind}/page${ending}`, (call) => page(rows(call), call.query)),
    ]
  })

export const incomeAndExpense: Area = { name: 'reports', routes: Object.entries(reports).flatMap(routesOf) }
