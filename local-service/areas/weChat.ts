import { randomBytes } from 'node:crypto'
import { daysAgo, many, pick } from '../demo'
import type { Area } from '../routes'

const random = (bytes: number) => randomBytes(bytes).toString('hex')

const accessToken = random(24)

/** What is in everybody's card bag. Amounts are in fen, times in seconds. */
const cards = [
  {
    type: '增值税电子普通发票',
    payee: '杭州外婆家餐饮连锁有限公司',
    card_id: random(8),
    openid: random(8),
    user_info: {
      fee: 38_600,
      fee_without_tax: 36_415,
      tax: 2185,
      billing_time: Math.floor(daysAgo(4, '12:40') / 1000),
      billing_no: '61820347',
      billing_code: '033002400211',
      check_code: '70412856339012845627',
      title: '浙江衡屿建设工程有限公司',
      buyer_number: '91330106MA2B1K3X4T',
      seller_number: '91330106743478210K',
      info: [{ name: '*餐饮服务*餐费', num: 1, unit: '次', fee: 36_415, price: 36_415 }],
    },
  },
  {
    type: '出租车发票',
    payee: '',
    card_id: random(8),
    openid: random(8),
    user_info: {
      fee: 4250,
      billing_time: Math.floor(daysAgo(3, '08:15') / 1000),
      billing_no: '35108826',
      billing_code: '133012070114',
    },
  },
]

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
    service.post<{ Querystring: { access_token?: string }; Body: { item_list?: unknown } }>(
      '/card/invoice/reimburse/getinvoicebatch',
      ({ query, body: { item_list: chosen } }) =>
        query.access_token === accessToken && Array.isArray(chosen)
          ? { errcode: 0, errmsg: 'ok', item_list: many(chosen.length, (index) => pick(cards, index)) }
          : { errcode: 40001, errmsg: 'invalid credential' },
    )
    service.get<{ Querystring: { access_token?: string } }>('/cgi-bin/ticket/getticket', ({ query }) =>
      query.access_token === accessToken
        ? { errcode: 0, errmsg: 'ok', ticket: random(16), expires_in: 7200 }
        : { errcode: 40001, errmsg: 'invalid credential' },
    )
  },
}
