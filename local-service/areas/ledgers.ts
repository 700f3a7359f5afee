import type { Call } from '../caller'
import type { Company } from '../companies'
import { mayRead } from '../data/contractReaders'
import { agreedSum, contracts } from '../data/contracts'
import { invoicedSum } from '../data/invoiced'
import type { Direction, Payment } from '../data/ledger'
import { ledger, sumOf } from '../data/ledger'
import { paidDocuments } from '../data/paidDocuments'
import { projects } from '../data/projects'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { page, reads } from '../routes'
import { standOf } from '../runs'

const cents = (amount: number) => Math.round(amount * 100) / 100

/** What has moved for a contract or a project, beside what was agreed. */
interface Account {
  id: number
  shortName: string
  amount: number
  payments: Payment[]
}

const directionOf = ({ query: { type } }: Call): Direction =>
  type === 'PAY' || type === 'GAIN' ? type : refuse('请求有误')

const agreed = (company: Company, way: Direction) =>
  contracts.rows(company).filter(({ id, type }) => type === way && standOf(company, id) === 'used')

function byContract(call: Call): Account[] {
  const way = directionOf(call)
  const moved = ledger.rows(call.company).filter(({ type }) => type === way)
  return agreed(call.company, way)
    .filter((contract) => mayRead(contract, call))
    .map((contract) => {
      const { id, shortName } = contract
      const payments = moved.filter(({ contrId }) => contrId === id)
      return { id, shortName, amount: agreedSum(contract), payments }
    })
}

/** A project is what its contracts are, and whatever moved without one. */
function byProject(call: Call): Account[] {
  const way = directionOf(call)
  const signed = agreed(call.company, way)
  const known = new Set<number | undefined>([undefined, ...signed.map(({ id }) => id)])
  const moved = ledger.rows(call.company).filter(({ type, contrId }) => type === way && known.has(contrId))
  return projects.rows(call.company).flatMap(({ id, shortName }) => {
    const payments = moved.filter(({ projId }) => projId === id)
    const own = signed.filter(({ projId }) => projId === id).map((contract) => ({ amount: agreedSum(contract) }))
    const amount = sumOf([...own, ...payments.filter(({ contrId }) => contrId === undefined)])
    return amount || payments.length ? [{ id, shortName, amount, payments }] : []
  })
}

/** How much of each is paid or collected, or covered by invoices, and how much is not; the largest first. */
const ledgerOf = (path: string, accounts: (call: Call) => Account[], part: 'clearing' | 'receipted') => {
  const rows = (call: Call) =>
    accounts(call)
      .map(({ payments, ...account }) => {
        const done = part === 'clearing' ? sumOf(payments) : invoicedSum(call.company, payments)
        return { ...account, done, difference: cents(account.amount - done) }
      })
      .sort((one, other) => other.done - one.done)
  return [
    reads(`${path}/sum`, (call) => {
      const all = rows(call)
      const done = sumOf(all.map(({ done: amount }) => ({ amount })))
      const amount = sumOf(all)
      return { amount, [part]: done, difference: cents(amount - done) }
    }),
    reads(`${path}/page`, (call) => {
      const { total, list } = page(rows(call), call.query)
      return { total, list: list.map(({ amount: _amount, done, ...row }) => ({ ...row, [part]: done })) }
    }),
  ]
}

const paymentsOf = (call: Call) =>
  byProject(call).find(({ id }) => id === Number(call.query.projId))?.payments ?? refuse('项目不存在')

/** What the money of a project was for, the largest sum first. */
function partsOf(call: Call) {
  const payments = paymentsOf(call)
  const titles = [...new Set(payments.map(({ title }) => title))]
  return titles
    .map((title) => ({ title, amount: sumOf(payments.filter((payment) => payment.title === title)) }))
    .sort((one, other) => other.amount - one.amount)
}

/** How far contracts and projects are settled and invoiced. */
export const ledgers: Area = {
  name: 'ledgers',
  routes: [
    ...ledgerOf('/v1/contract/standingbook', byContract, 'clearing'),
    ...ledgerOf('/v1/contract/receipt/standingbook', byContract, 'receipted'),
    ...ledgerOf('/v1/project/standingbook', byProject, 'clearing'),
    ...ledgerOf('/v1/project/receipt/standingbook', byProject, 'receipted'),
    reads('/v1/project/standingbook/details/list', (call) => {
      const list = partsOf(call)
      return { total: sumOf(list), list }
    }),
    reads('/v1/project/standingbook/details/page', (call) => page(partsOf(call), call.query)),
    reads('/v1/project/standingbook/details/info/page/v2', (call) => {
      const { title = '' } = call.query
      const documents = paidDocuments(
        call.company,
        paymentsOf(call).filter((payment) => payment.title === title),
      )
      return page(documents, call.query)
    }),
  ],
}
