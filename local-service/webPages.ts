import type { FastifyInstance, FastifyReply } from 'fastify'

const style = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 14px/1.5 -apple-system, "PingFang SC", "Noto Sans SC", sans-serif; color: #333; background: #f5f6fa; padding: 12px }
  section { background: #fff; border-radius: 10px; padding: 14px; margin-bottom: 10px }
  h1 { font-size: 18px; margin: 4px 2px 12px } h2 { font-size: 15px; margin-bottom: 10px }
  .sums { display: flex; gap: 10px } .sums div { flex: 1 } .sums b { display: block; font-size: 19px; color: #3d5eff }
  .bars { display: flex; align-items: flex-end; gap: 12px; height: 120px }
  .bars i { flex: 1; border-radius: 4px 4px 0 0; background: linear-gradient(#7d9bff, #3d5eff) }
  a, .row { display: flex; justify-content: space-between; padding: 12px 0; border-top: 1px solid #f0f1f5; color: inherit; text-decoration: none }
  .row:first-child { border: 0 }
  small { display: block; text-align: center; color: #aaa }
`
const show = (reply: FastifyReply, title: string, content: string) =>
  reply.type('text/html; charset=utf-8').send(`<!doctype html><html lang="zh"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title><style>${style}</style>
${content}</html>`)

const months = [46, 62, 54, 78, 70, 92]
const payments = [
  ['宏泰钢材 · 钢筋采购款', '286,000.00'],
  ['嘉禾劳务 · 进度款', '158,400.00'],
  ['顺达建材 · 水泥款', '64,250.00'],
  ['恒信检测 · 检测费', '12,800.00'],
]

/** Small pages in place of the report site and the travel platform. They tell how they were asked, but no token. */
export function serveWebPages(service: FastifyInstance) {
  interface Asked {
    Querystring: { embed?: string }
  }
  const asked = (path: string, embed?: string) => `<small>${path} · embed=${embed === 'true'}</small>`

  service.get<Asked>('/report', ({ query }, reply) =>
    show(
      reply,
      '经营报表',
      `<h1>经营报表</h1>
<section class="sums"><div>本月收入<b>1,268,400</b></div><div>本月支出<b>846,250</b></div></section>
<section><h2>近六个月收入（万元）</h2><div class="bars">${months.map((height) => `<i style="height:${height}%"></i>`).join('')}</div></section>
<section><h2>报表</h2>${['已付款', '待付款', '已收款', '待收款'].map((name) => `<a href="/report/receipt?embed=false">${name}<span>›</span></a>`).join('')}</section>
${asked('/report', query.embed)}`,
    ),
  )
  service.get<Asked>('/report/receipt', ({ query }, reply) =>
    show(
      reply,
      '收付款报表',
      `<h1>收付款报表</h1>
<section class="sums"><div>已付款<b>521,450.00</b></div><div>笔数<b>${payments.length}</b></div></section>
<section><h2>付款明细</h2>${payments.map(([name, sum]) => `<div class="row">${name}<b>${sum}</b></div>`).join('')}</section>
${asked('/report/receipt', query.embed)}`,
    ),
  )

  const trips = { train: '火车票', flight: '机票', hotel: '酒店' }
  for (const [kind, name] of Object.entries(trips)) {
    service.get(`/trip/${kind}`, (_request, reply) =>
      show(
        reply,
        `${name}预订`,
        `<h1>${name}预订</h1>
<section><div class="row">${kind === 'hotel' ? '城市' : '出发'}<b>杭州</b></div>${kind === 'hotel' ? '' : '<div class="row">到达<b>上海</b></div>'}<div class="row">日期<b>明天</b></div></section>
<small>差旅平台</small>`,
      ),
    )
  }
}
