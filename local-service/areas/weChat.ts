import { randomBytes } from 'node:crypto'
import type { Area } from '../routes'
import { reads } from '../routes'

const random = (bytes: number) => randomBytes(bytes).toString('hex')

const weChatAppId = `wx${random(8)}`
const weChatAppSecret = random(16)
const accessToken = random(24)

/** The open platform behind the invoice card bag, with the settings that it knows this installation by. */
export const weChat: Area = {
  name: 'weChat',
  routes: [reads('/deployment/settings', () => ({ weChatAppId, weChatAppSecret }))],
  // It answers without an envelope, errors included.
  outside(service) {
    service.get<{ Querystring: { appid?: string; secret?: string } }>('/cgi-bin/token', ({ query }) =>
      query.appid === weChatAppId && query.secret === weChatAppSecret
        ? { access_token: accessToken, expires_in: 7200 }
        : { errcode: 40013, errmsg: 'invalid appid' },
    )
    service.get<{ Querystring: { access_token?: string } }>('/cgi-bin/ticket/getticket', ({ query }) =>
      query.access_token === accessToken
        ? { errcode: 0, errmsg: 'ok', ticket: random(16), expires_in: 7200 }
        : { errcode: 40001, errmsg: 'invalid credential' },
    )
  },
}
