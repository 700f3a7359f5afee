import type { Call } from '../caller'
import { contracts } from '../data/contracts'
import type { OpenAmount } from '../data/openAmounts'
import { openAmounts } from '../data/openAmounts'
import { mayRead } from '../data/readers'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { page, reads } from '../routes'
import { forReaders } from '../userData'

const all = ({ company, query: { action } }: Call) =>
  openAmounts(company, action === 'PAY' || action === 'GAIN' ? action : refuse('请求有误'))

/** What stands open under each name, the largest sum first. */
function byName(call: Call) {
  const sums = new Map<string, number>()
  for (const { name, amount } of all(call)) sums.set(name, (sums.get(name) ?? 0) + Math.round(amount * 100))
  const list = [...sums].map(([name, sum]) => ({ name, amount: sum / 100 }))
  return list.sort((one, other) => other.amount - one.amount)
}

/** The money of a contract counts for everybody; one that the caller may not read leads nowhere. */
function row({ dues: _dues, contrId: _contract, ...document }: OpenAmount, call: Call) {
  const contract = document.source === 'CONTRACT' && contracts.find(call.company, document.sourceId)
  return contract && !mayRead(contract, call) ? { ...document, source: 'CLOSED_CONTRACT' } : document
}

/** What the company owes and what is owed to it. */
export const receivablesAndPayables: Area = {
  name: 'openAmounts',
  routes: forReaders('corpReport', [
    reads('/v1/arap/summary/list', (call) => {
      const list = byName(call)
      return { total: Math.round(list.reduce((sum, { amount }) => sum + amount * 100, 0)) / 100, list }
    }),
    reads('/v1/arap/summary/page', (call) => page(byName(call), call.query)),
    reads('/v1/arap/page', (call) => {
      const { name = '' } = call.query
      const shown = all(call).filter((each) => each.name === name)
      return page(
        shown.map((document) => row(document, call)),
        call.query,
      )
    }),
  ]),
}
