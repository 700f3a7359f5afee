import { randomUUID } from 'node:crypto'
import type { FastifyInstance } from 'fastify'
import type { Call } from '../caller'
import type { Collection, New, Row } from '../collections'
import type { Company } from '../companies'
import { companies } from '../companies'
import { escape } from '../html'
import { kept, now } from '../memory'
import { dealStatusOf, openOrder, orderOf } from '../orders'
import { pay } from '../settlement'
import { cashAccounts } from './cashAccounts'

/** Money that somebody pays to the company: with a code that ends, or to its finance staff. */
export interface Collected extends Row {
  title: string
  amount: number
  client: string
  creatorId: number
  projId?: unknown
  contrId?: unknown
  planId?: number
  /** By the code. */
  usePay: boolean
  /** When the code ends. */
  closeTime?: number
}

const day = 24 * 3_600_000
export const codeEnds = () => now() + 3 * day

/** The order of money that is paid by a code comes with the payment; until then the code decides. */
export function collectionState(company: Company, { id, usePay, closeTime = 0 }: Collected) {
  const order = orderOf(company, id)
  if (order || !usePay) return dealStatusOf(order)
  return closeTime > Date.now() ? 'DEALING' : 'CLOSED'
}

const codes = kept<string, { company: Company; record: Collected }>()

/** The address behind the code stands for the payer: nobody without the code can guess it. */
export function codeOf({ company, origin }: Call, record: Collected) {
  if (!record.usePay || collectionState(company, record) !== 'DEALING') return undefined
  const known = [...codes].find(([, each]) => each.record.id === record.id)?.[0]
  const code = known ?? randomUUID()
  codes.set(code, { company, record })
  return { qrText: `${origin}/collect/${code}`, closeTime: record.closeTime }
}

/** Keeps money that is to be collected. Paid by hand it waits for the finance staff at once. */
export function collect<Kept extends Collected>(call: Call, into: Collection<Kept>, record: New<Kept>) {
  const added = into.add(call.company, record)
  if (!added.usePay) openOrder(call.company, added.id)
  return codeOf(call, added)
}

function collectByCode(company: Company, { id, client: operator }: Collected) {
  const [account] = cashAccounts.rows(company)
  const accounts = new Map(account && [[id, account.id]])
  pay(company, openOrder(company, id), { accounts, operator, usePay: true })
}

/** The page that a payer sees who scans a code. */
export function servePayer(service: FastifyInstance) {
  interface Scanned {
    Params: { code: string }
  }
  service.get<Scanned>('/collect/:code', ({ params }, reply) => {
    const found = codes.get(params.code)
    const state = found && collectionState(found.company, found.record)
    const said = state === 'DONE' ? '支付完成' : '付款码无效或已失效'
    const { title = '', amount = 0 } = found?.record ?? {}
    return reply.type('text/html; charset=utf-8').send(`<!doctype html><html lang="zh"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>付款</title>
<style>body { font: 16px/1.6 sans-serif; text-align: center; padding: 60px 20px } button { font-size: 17px; padding: 10px 40px }</style>
${
  found && state === 'DEALING'
    ? `<p>${escape(companies.get(found.company.id)?.fullName ?? '')}</p><p>${escape(title)}</p><h1>￥${amount.toFixed(2)}</h1>
<button onclick="fetch(location.href, { method: 'POST' }).then(() => location.reload())">确认付款</button>`
    : `<h1>${said}</h1>`
}</html>`)
  })
  service.post<Scanned>('/collect/:code', ({ params }, reply) => {
    const found = codes.get(params.code)
    if (found && collectionState(found.company, found.record) === 'DEALING') collectByCode(found.company, found.record)
    return reply.code(204).send()
  })
}
