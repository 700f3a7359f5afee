import type { Call } from '../caller'
import type { Company } from '../companies'
import type { Contract } from '../data/contracts'
import { agreedSum, agreedTerms, contracts } from '../data/contracts'
import { invoicedSum } from '../data/invoiced'
import type { Direction, Payment } from '../data/ledger'
import { ledger, sumOf } from '../data/ledger'
import { paidDocuments } from '../data/paidDocuments'
import { projects } from '../data/projects'
import { mayOpen, mayRead } from '../data/readers'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { page, reads } from '../routes'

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

const movedOf = (company: Company, way: Direction) => ledger.rows(company).filter(({ type }) => type === way)

/** Money may move before its contract is agreed: it counts all the same, and is all that the contract comes to. */
function accountsOf(company: Company, way: Direction): (Account & { contract: Contract })[] {
  const moved = movedOf(company, way)
  return contracts.rows(company).flatMap((contract) => {
    const { id, shortName, type } = contract
    const payments = moved.filter(({ contrId }) => contrId === id)
    const terms = type === way && agreedTerms(company, contract)
    if (!terms && !payments.length) return []
    return [{ id, shortName, amount: terms ? agreedSum(terms) : sumOf(payments), payments, contract }]
  })
}

const byContract = (call: Call): Account[] =>
  accountsOf(call.company, directionOf(call))
    .filter(({ contract }) => mayRead(contract, call))
    .map(({ contract: _, ...account }) => account)

/** A project is what its contracts are, and whatever moved without one. */
function byProject(call: Call): Account[] {
  const { company } = call
  const way = directionOf(call)
  const [signed, moved] = [accountsOf(company, way), movedOf(company, way)]
  return projects.rows(company).flatMap(({ id, shortName }) => {
    const own = signed.filter(({ contract }) => contract.projId === id)
    const payments = moved.filter(({ projId }) => projId === id)
    const others = payments.filter(({ contrId }) => !own.some((contract) => contract.id === contrId))
    const amount = sumOf([...own, ...others])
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
    // The figures are for everybody who may read projects, the documents behind them are not.
    reads('/v1/project/standingbook/details/info/page/v2', (call) => {
      const { title = '' } = call.query
      const payments = paymentsOf(call).filter((payment) => payment.title === title)
      const open = payments.filter(({ id, sheetId = id, creatorId }) => mayOpen({ id: sheetId, creatorId }, call))
      return page(paidDocuments(call.company, open), call.query)
    }),
  ],
}
