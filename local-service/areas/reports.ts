import type { Call } from '../caller'
import type { Company } from '../companies'
import { companyReceipts, receiptBy } from '../data/companyReceipts'
import { contracts } from '../data/contracts'
import type { Direction, Payment } from '../data/ledger'
import { ledger, nameless, sumOf } from '../data/ledger'
import { departments } from '../data/organization'
import { paidDocuments } from '../data/paidDocuments'
import { projects } from '../data/projects'
import { employees, jobTexts, postOf } from '../people'
import { refuse } from '../refusal'
import type { Area, Route } from '../routes'
import { inPeriod, page, reads } from '../routes'
import { forReaders } from '../userData'

/** Money that counts in a report: a payment, or an invoice. */
type Line = Pick<Payment, 'id' | 'time' | 'type' | 'amount' | 'creatorId' | 'contact'>
/** The fields that name the row for which a line counts, first the one that tells it from the others; or nothing. */
type Named = Record<string, unknown> | false | undefined

interface Report<Counted extends Line> {
  /** How clients say which way the money went; a report of purchases knows one way only. */
  direction?: 'action' | 'type' | 'property'
  /** What can be counted: all there is in the company, or one person's part of it. */
  lines(company: Company, mine?: number): Counted[]
  name(line: Counted, company: Company, query: Call['query']): Named
  /** The documents behind lines. */
  documents(company: Company, lines: Counted[], query: Call['query']): object[]
}

const paid: Pick<Report<Payment>, 'lines' | 'documents'> = {
  lines: (company, mine) => ledger.rows(company).filter(({ creatorId }) => !mine || creatorId === mine),
  documents: (company, lines, { specification }) =>
    paidDocuments(company, lines).map(({ amount: totalAmount, createTime, ...document }) => ({
      ...document,
      specification,
      totalAmount,
      updateTime: createTime,
      day: createTime,
    })),
}

const project: Report<Payment> = {
  ...paid,
  direction: 'action',
  name({ projId }, company) {
    const project = projects.find(company, projId)
    return project && { id: project.id, shortName: project.shortName }
  },
}
const contract: Report<Payment> = {
  ...paid,
  direction: 'type',
  name({ contrId }, company) {
    const contract = contracts.find(company, contrId)
    return contract && { id: contract.id, shortName: contract.shortName }
  },
}
const purchase: Report<Payment> = { ...paid, name: ({ specification }) => !!specification && { specification } }
const fee: Report<Payment> = { ...paid, direction: 'type', name: ({ title }) => ({ title }) }

const receipt: Report<Line> = {
  direction: 'property',
  lines: (company, mine) =>
    companyReceipts(company)
      .filter(({ creatorId }) => !mine || creatorId === mine)
      .map(
        ({
          id,
          billingDate,
          useDate,
          createTime,
          total: amount = 0,
          creatorId,
          property,
          seller = '',
          buyer = '',
        }) => ({
          id,
          time: billingDate ?? useDate ?? createTime,
          amount,
          creatorId,
          ...(property === 'OUT' ? { type: 'GAIN', contact: buyer } : { type: 'PAY', contact: seller }),
        }),
      ),
  name: ({ type, contact }) => ({ [type === 'PAY' ? 'seller' : 'buyer']: contact }),
  documents: (company, lines) =>
    lines.map(({ id, time: billingDate, amount: total }) => {
      const { property, seller, buyer, remark } = receiptBy(company, id)
      return { id, property: property || 'IN', seller, buyer, billingDate, total, remark }
    }),
}

/** By what the filer of a document is; clients ask for the documents of one row by the same field. */
const sources = { CREATOR: 'creator', ORG: 'org', ROLE: 'role', JOB: 'job' } as const
const order: Report<Payment> = {
  ...paid,
  direction: 'action',
  name({ creatorId }, company, query) {
    const person = employees.get(company, creatorId)
    const field =
      Object.values(sources).find((each) => query[each] !== undefined) ?? sources[query.source as keyof typeof sources]
    if (field === 'creator') return { creator: person.name }
    if (field === 'org') return { org: departments.find(company, person.orgId)?.name ?? person.org }
    if (field === 'role') return { role: postOf(company, person) }
    return field === 'job' ? { job: jobTexts[person.job] } : refuse('请求有误')
  },
}
const payerorpayee: Report<Payment> = {
  ...paid,
  direction: 'type',
  name: ({ type, contact }) => ({ [type === 'PAY' ? 'payee' : 'payer']: contact }),
}

const ways: Record<string, Direction> = {
  EXPENSE: 'PAY',
  PAY: 'PAY',
  IN: 'PAY',
  INCOME: 'GAIN',
  GAIN: 'GAIN',
  OUT: 'GAIN',
}

/** What counts in the asked period and direction, each line with the row for which it does. */
function linesOf<Counted extends Line>({ direction, lines, name }: Report<Counted>, call: Call, mine?: number) {
  const { company, query } = call
  const way = direction ? (ways[query[direction] ?? ''] ?? refuse('请求有误')) : 'PAY'
  return lines(company, mine).flatMap((line) => {
    const named = line.type === way && inPeriod(line.time, query) && name(line, company, query)
    return named ? [{ line, named }] : []
  })
}

const withName = (named: object) =>
  Object.fromEntries(Object.entries(named).map(([field, name]) => [field, name === '' ? nameless : name]))

/** One row for each name, the largest sum first. */
function rowsOf<Counted extends Line>(report: Report<Counted>, call: Call, mine?: number) {
  const groups = new Map<string, { named: object; lines: Line[] }>()
  for (const { line, named } of linesOf(report, call, mine)) {
    const key = JSON.stringify(named)
    const group = groups.get(key) ?? { named, lines: [] }
    groups.set(key, group)
    group.lines.push(line)
  }
  return [...groups.values()]
    .map(({ named, lines }) => {
      const sum = sumOf(lines)
      return { id: lines[0]?.id, ...withName(named), sumAmount: sum, sumTotalAmount: sum, sumTotal: sum }
    })
    .sort((one, other) => other.sumAmount - one.sumAmount)
}

/** The documents of the row that goes by this value; "无", or no value at all, asks for the row without a name. */
function documentsOf<Counted extends Line>(report: Report<Counted>, call: Call, asked?: string, mine?: number) {
  const name = asked === nameless ? '' : (asked ?? '')
  const lines = linesOf(report, call, mine).filter(({ named }) => String(Object.values(named)[0] ?? '') === name)
  return page(
    report.documents(
      call.company,
      lines.map(({ line }) => line),
      call.query,
    ),
    call.query,
  )
}

const forTheCompany = (...routes: Route[]) => forReaders('corpReport', routes)

/** All rows with their sum, and the same rows page by page: of the company, and of the caller alone. */
const rankings = <Counted extends Line>(kind: string, report: Report<Counted>, companyOnly = false): Route[] =>
  (companyOnly ? ['/corp'] : ['/corp', '']).flatMap((ending) => {
    const rows = (call: Call) => rowsOf(report, call, ending ? undefined : call.user.id)
    const routes = [
      reads(`/v1/report/${kind}/list${ending}`, (call) => {
        const list = rows(call)
        return { total: sumOf(list.map(({ sumAmount: amount }) => ({ amount }))), list }
      }),
      reads(`/v1/report/${kind}/page${ending}`, (call) => page(rows(call), call.query)),
    ]
    return ending ? forTheCompany(...routes) : routes
  })

/** The documents behind a row: of the company, and of the caller alone. */
const details = <Counted extends Line>(
  [ofCompany, own]: readonly [string, string?],
  report: Report<Counted>,
  field: string,
): Route[] => [
  ...forTheCompany(reads(`/v1/report/${ofCompany}`, (call) => documentsOf(report, call, call.query[field]))),
  ...(own ? [reads(`/v1/report/${own}`, (call) => documentsOf(report, call, call.query[field], call.user.id))] : []),
]

export const incomeAndExpense: Area = {
  name: 'reports',
  routes: [
    ...rankings('project', project),
    ...rankings('contract', contract),
    ...rankings('purchase', purchase),
    ...rankings('fee', fee),
    ...rankings('receipt', receipt),
    // One's own orders come page by page only.
    ...rankings('order', order).filter(({ path }) => path !== '/v1/report/order/list'),
    ...rankings('payerorpayee', payerorpayee, true),
    ...forTheCompany(
      reads('/v1/report/order/corp/details/page/v3', (call) => {
        const { query } = call
        const field = Object.values(sources).find((each) => query[each] !== undefined)
        return field ? documentsOf(order, call, query[field]) : documentsOf(project, call, query.projectId)
      }),
    ),
    reads('/v1/report/order/details/page/v3', (call) => documentsOf(project, call, call.query.projectId, call.user.id)),
    ...details(['contract/corp/details/page', 'contract/details/page'], contract, 'contrId'),
    ...details(['purchase/corp/details/page', 'purchase/details/page'], purchase, 'specification'),
    ...details(['fee/page/corp/details/v3', 'fee/page/details/V3'], fee, 'title'),
    ...details(['receipt/corp/details/page', 'receipt/details/page'], receipt, 'name'),
    ...details(['payerorpayee/page/corp/details'], payerorpayee, 'payerOrPayee'),
  ],
}
