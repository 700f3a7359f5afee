/*
 * Serves small HTML pages: two money reports, an invitation to a company and three travel pages. A
 * report finds its session by the token in the query, from there the company and the person, and
 * hands what `moneyFor` lets that person see to the function that writes the content. The
 * invitation and the travel pages ask for no session. All of them end in `show`, which wraps the
 * content in one document with one style. Figures are worked out anew for each request.
 */
import type { FastifyInstance, FastifyReply } from 'fastify'
import type { Company } from './companies'
import { companies } from './companies'
import type { Direction } from './data/ledger'
import { ledger, sumOf } from './data/ledger'
import { escape } from './html'
import { isOpen, orders, tradeOrder } from './orders'
import { employees } from './people'
import { sessionOf } from './sessions'
import { readersOf } from './userData'

/**
 * A column of `.bars` is 150px high and `overview` draws bars of at most 100px, which leaves room
 * for the figure above and the month below.
 */
const style = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 14px/1.5 -apple-system, "PingFang SC", "Noto Sans SC", sans-serif; color: #333; background: #f5f6fa; padding: 12px }
  section { background: #fff; border-radius: 10px; padding: 14px; margin-bottom: 10px }
  h1 { font-size: 18px; margin: 4px 2px 12px } .trips { text-align: center } h2 { font-size: 15px; margin-bottom: 10px }
  .sums { display: grid; grid-template-columns: 1fr 1fr; gap: 12px } .sums b { display: block; font-size: 17px; color: #3d5eff }
  .bars { display: flex; gap: 10px; text-align: center; font-size: 11px; color: #888 }
  .bars div { flex: 1; display: flex; flex-direction: column; justify-content: flex-end; height: 150px }
  .bars i { border-radius: 4px 4px 0 0; background: linear-gradient(#7d9bff, #3d5eff) }
  a, .row { display: flex; justify-content: space-between; gap: 12px; padding: 12px 0; border-top: 1px solid #f0f1f5; color: inherit; text-decoration: none }
  h2 + a, h2 + .row, .row:first-child { border: 0 } .back { border: 0; padding: 0 2px 8px; color: #3d5eff }
  small { display: block; text-align: center; color: #aaa }
`
/**
 * Title and content go into the page as they are, so texts from records must pass through `escape`
 * before they get here.
 */
const show = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(`<!doctype html><html lang="zh"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title><style>${style}</style>
${content}</html>`)

/**
 * 1234.5 becomes `1,234.50`.
 */
const money = (amount: number) => amount.toLocaleString('zh-CN', { minimumFractionDigits: 2, maximumFractionDigits: 2 })
const sums = (rows: [string, number][]) =>
  `<section class="sums">${rows.map(([name, sum]) => `<div>${name}<b>${money(sum)}</b></div>`).join('')}</section>`

/** The first moment of this month, or of one before it. */
function monthStart(back = 0) {
  // `Date` carries months across the year: in January a `back` of 1 gives the first of December. A
  // `back` of -1 gives the start of next month. Midnight is that of the service's time zone.
  const today = new Date()
  return new Date(today.getFullYear(), today.getMonth() - back, 1).getTime()
}

/** The money that a person may hear of: the company's, or what their own documents have moved. */
function moneyFor(company: Company, personId: number) {
  // Somebody who may not read company reports is told only of records they created. A record
  // without a creator is then told to nobody but the readers.
  const readsAll = readersOf(company, 'corpReport').includes(personId)
  const isTold = ({ creatorId }: { creatorId?: number }) => readsAll || creatorId === personId
  const payments = ledger.rows(company).filter(isTold)
  // `from` counts and `to` doesn't, so a payment at the very start of a month belongs to that
  // month alone. Called with just a direction it covers this month so far.
  const moved = (way: Direction, from = monthStart(), to = Infinity) =>
    sumOf(payments.filter(({ type, time }) => type === way && time >= from && time < to))
  /** What is still to be paid or collected. */
  const waiting = (way: Direction) =>
    orders
      .rows(company)
      .map((order) => tradeOrder(company, order))
      .filter((order) => order.dealType === way && isTold(order))
      .flatMap(({ items, title }) =>
        items
          .filter((item) => isOpen(item) || item.status === 'PAYING')
          .map(({ amount, payer, payee }) => ({ amount, title, contact: way === 'PAY' ? payee : payer })),
      )
  return { payments, moved, waiting }
}

type Money = ReturnType<typeof moneyFor>

function overview({ moved }: Money, link: string) {
  // Oldest month first. For the present one `back - 1` is -1, so its end is the start of next
  // month.
  const months = [5, 4, 3, 2, 1, 0].map((back) => ({
    name: `${new Date(monthStart(back)).getMonth() + 1}月`,
    income: moved('GAIN', monthStart(back), monthStart(back - 1)),
  }))
  // At least 1, or six months without income would divide by zero below.
  const most = Math.max(1, ...months.map(({ income }) => income))
  // The highest month gets 100px and the others their share: 25,000 beside a highest of 50,000
  // shows as 2.5 and 50px. A negative income gets no bar.
  const bars = months.map(
    ({ name, income }) =>
      `<div>${(income / 10_000).toFixed(1)}<i style="height:${Math.max(0, (income / most) * 100)}px"></i>${name}</div>`,
  )
  // All four lead to the same page, which shows the four lists together.
  const links = ['已付款', '待付款', '已收款', '待收款'].map((name) => `<a href="${link}">${name}<span>›</span></a>`)
  return `${sums([
    ['本月收入', moved('GAIN')],
    ['本月支出', moved('PAY')],
  ])}
<section><h2>近六个月收入（万元）</h2><div class="bars">${bars.join('')}</div></section>
<section><h2>报表</h2>${links.join('')}</section>`
}

function receipts({ payments, moved, waiting }: Money) {
  const lately = (way: Direction) => payments.filter(({ type, time }) => type === way && time >= monthStart())
  const details = (name: string, some: { contact?: string; title?: string; amount: number }[]) => {
    // Contact and title come from records and are escaped here; whichever is missing is left out
    // together with its dot.
    const rows = some.map(
      ({ contact, title, amount }) =>
        `<div class="row">${escape([contact, title].filter(Boolean).join(' · '))}<b>${money(amount)}</b></div>`,
    )
    return `<section><h2>${name}</h2>${rows.join('') || '暂无数据'}</section>`
  }
  return `${sums([
    ['本月已付款', moved('PAY')],
    ['待付款', sumOf(waiting('PAY'))],
    ['本月已收款', moved('GAIN')],
    ['待收款', sumOf(waiting('GAIN'))],
  ])}
${details('待付款明细', waiting('PAY'))}
${details('待收款明细', waiting('GAIN'))}
${details('本月收款明细', lately('GAIN'))}
${details('本月付款明细', lately('PAY'))}`
}

/** Small pages in place of the report site and the travel platform. */
export function serveWebPages(service: FastifyInstance) {
  // `content` gets the money of the person asking and a link to the receipts page that keeps them
  // signed in.
  const report = (path: string, title: string, content: (money: Money, link: string) => string) =>
    service.get<{ Querystring: { token?: string; embed?: string } }>(path, ({ query }, reply) => {
      const { token = '', embed } = query
      const session = sessionOf(token)
      const company = companies.get(session?.companyId ?? 0)
      // The session knows the account; the rights and the creator of a record go by the person
      // that this account is in the company.
      const person = company && employees.rows(company).find(({ userId }) => userId === session?.accountId)
      // No session, one that has entered no company, somebody no longer found there and an ended
      // session all get the same page.
      if (!person || session?.ended) return show(reply, title, '<h1>登录已过期，请重新登录</h1>')
      // The token is all that a page knows of its visitor, so every link has to pass it on.
      // `embed=false` makes the receipts page show its way back.
      const rest = `?embed=false&token=${encodeURIComponent(token)}`
      // A page of its own has an arrow of the app above it; in the tab the report must lead back itself.
      const back = path !== '/report' && embed === 'false' ? `<a class="back" href="/report${rest}">‹ 全部报表</a>` : ''
      const money = moneyFor(company, person.id)
      return show(reply, title, `${back}<h1>${title}</h1>${content(money, `/report/receipt${rest}`)}`)
    })
  report('/report', '经营报表', overview)
  report('/report/receipt', '收付款报表', receipts)

  service.get<{ Querystring: { corpId?: string } }>('/join', ({ query }, reply) => {
    const company = companies.get(Number(query.corpId))
    if (!company) return show(reply, '加入企业', '<h1>邀请已失效</h1>')
    // Escaped once here, for both the heading and the third step.
    const name = escape(company.fullName)
    const steps = ['打开Fenvora并登录', '选择“加入一个企业”', `搜索“${name}”，提交申请`, '企业同意后即可进入']
    const rows = steps.map((step, index) => `<div class="row">${index + 1}. ${step}</div>`).join('')
    return show(reply, '加入企业', `<h1>${name}邀请您加入</h1><section>${rows}</section>`)
  })

  // One page for both: what somebody has ordered, and where they order more. Apps lay a button over its upper left
  // corner.
  const trips = {
    train: ['火车票', 'G7512 杭州东-南京南'],
    flight: ['机票', 'MU5137 杭州-北京'],
    hotel: ['酒店', '南京玄武湖酒店'],
  }
  // The texts are constants from above and need no escaping. A hotel is booked for one city, so
  // its page has no row for a destination.
  for (const [kind, [name, order]] of Object.entries(trips)) {
    service.get(`/trip/${kind}`, (_request, reply) =>
      show(
        reply,
        name,
        `<h1 class="trips">${name}</h1>
<section><h2>我的订单</h2><div class="row">${order}<b>已完成</b></div></section>
<section><h2>${name}预订</h2><div class="row">${kind === 'hotel' ? '城市' : '出发'}<b>杭州</b></div>${kind === 'hotel' ? '' : '<div class="row">到达<b>上海</b></div>'}<div class="row">日期<b>明天</b></div></section>
<small>差旅平台</small>`,
      ),
    )
  }
}
