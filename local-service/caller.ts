import type { FastifyRequest } from 'fastify'
import type { Company } from './companies'
import { companies } from './companies'
import { readForm } from './forms'
import type { Account, Employee } from './people'
import { accounts, employees } from './people'
import { refuse } from './refusal'
import { endedElsewhere, removed, sessionOf } from './sessions'
import { fromClient } from './strict'

/** One call of an operation, as an answer sees it. */
export interface Call<Sent = unknown> {
  query: Record<string, string | undefined>
  params: Record<string, string>
  /** The JSON body; an empty record when nothing was sent. */
  body: Sent
  /** Where the caller reached this service: addresses of pictures and files begin with it. */
  origin: string
  readonly account: Account
  /** The company that was entered, if any. */
  readonly entered?: Company
  /** The signed-in person in the company that was entered; refuses when none was. */
  readonly user: Employee
  readonly company: Company
}

export function bearer(request: FastifyRequest): string | null {
  const [, token = null] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? []
  return token
}

export function caller(request: FastifyRequest): Call {
  const session = sessionOf(bearer(request))
  return {
    query: fromClient(request.query, true) as Call['query'],
    params: fromClient(request.params, true) as Call['params'],
    body: readForm(fromClient(request.body) ?? {}),
    origin: `${request.protocol}://${request.host}`,
    entered: companies.get(session?.companyId ?? 0),
    get account() {
      return accounts.get(session?.accountId ?? 0) ?? refuse('请先登录')
    },
    get company() {
      return this.entered ?? refuse('请先选择企业')
    },
    get user() {
      const { id } = this.account
      const person = employees.rows(this.company).find(({ userId }) => userId === id)
      return person?.status === 'OK' ? person : endedElsewhere(removed)
    },
  }
}
