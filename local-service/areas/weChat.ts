import { randomBytes } from 'node:crypto'
import type { Area } from '../routes'

const random = (bytes: number) => randomBytes(bytes).toString('hex')

const accessToken = random(24)

/**
 * The relay to the open platform behind the invoice card bag. It serves signed-in users only, adds the secret of this
 * installation itself, and its token opens nothing but tickets and invoices.
 */
export const weChat: Area = {
  name: 'weChat',
  routes: [],
  // It answers without an envelope, errors included.
  outside(service) {
    service.get<{ Querystring: { grant_type?: string } }>('/cgi-bin/token', ({ query }) =>
      query.grant_type === 'client_credential'
        ? { access_token: accessToken, expires_in: 7200 }
        : { errcode: 40002, errmsg: 'invalid grant_type' },
    )
    service.get<{ Querystring: { access_token?: string } }>('/cgi-bin/ticket/getticket', ({ query }) =>
      query.access_token === accessToken
        ? { errcode: 0, errmsg: 'ok', ticket: random(16), expires_in: 7200 }
        : { errcode: 40001, errmsg: 'invalid credential' },
    )
  },
}
