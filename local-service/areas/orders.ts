/*
 * Lists the orders that come from documents and carries out what is done to them: paying,
 * reminding, delaying and closing. The /v1/order lists are built by filtered over listedOrders,
 * while the trade routes turn stored orders into their shown form with tradeOrder. Company-wide
 * lists are wrapped in forReaders; the operations stand outside it and check the caller
 * themselves. Changes land on the stored order, through pay and settle or by setting a field.
 */
import type { Call } from '../caller'
import { cashAccounts } from '../data/cashAccounts'
import type { Listed } from '../data/listedOrders'
import { listedOrders } from '../data/listedOrders'
import { orderKindOf } from '../data/orderKinds'
import { mayOpenOrder } from '../data/readers'
import { now } from '../memory'
import type { Order } from '../orders'
import { isOpen, orders, settle, tradeOrder } from '../orders'
import { checkPayPassword } from '../payPasswords'
import { presentPeople } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, details, inPeriod, newestFirst, page, reads } from '../routes'
import { pay } from '../settlement'
import { sheetOf } from '../sheets'
import { forReaders, needsWriting } from '../userData'

const hour = 3_600_000

/** One page of those that the filters let through. A range of completion days holds finished orders only. */
const filtered = (where: (order: Listed, call: Call) => boolean) => (call: Call) => {
  const { company, query } = call
  const { status, action, cashAccountId, isCreateTime, startTime, endTime } = query
  // Listed orders carry the name of their cash account, not its id, so the id is turned into a
  // name once, before filtering.
  const account = cashAccountId && cashAccounts.get(company, cashAccountId).name
  // Completion time is the default; only the text 'true' switches the range to creation time.
  const moment = ({ createTime, updateTime }: Listed) => (isCreateTime === 'true' ? createTime : updateTime)
  const found = listedOrders(company).filter(
    (order) =>
      (!status || order.status === status) &&
      (!action || order.action === action) &&
      (!account || order.cashAccount === account) &&
      ((!startTime && !endTime) || (!!moment(order) && inPeriod(moment(order), query))) &&
      where(order, call),
  )
  return page(found, query)
}

/**
 * Orders touched since a start derived from today's local midnight. At 14:30 on 17 May the day
 * route starts at 17 May 00:00 and the month route at 1 May 00:00, as setDate returns the new
 * timestamp. The start is worked out while filtering, not when the routes are built, so it moves
 * on with the calendar. Orders without an updateTime are judged by createTime.
 */
const since = (start: (today: Date) => number) =>
  filtered(({ createTime, updateTime = createTime }) => updateTime >= start(new Date(new Date().setHours(0, 0, 0, 0))))

const isDone = (order: Listed, action: string) => order.status === 'SUCCESS' && order.action === action

/**
 * This route is open beyond the readers of orders, so mayOpenOrder decides for the single order.
 */
function detail(call: Call) {
  const order = listedOrders(call.company).find(({ id }) => id === Number(call.params.id)) ?? refuse('订单不存在')
  return mayOpenOrder(order, call) ? order : refuse('您没有查看权限')
}

interface Query {
  status: string
  dealType: string
  minAmount: string
  maxAmount: string
  templateId: string
  keyword: string
}

/** The orders of documents of configured types. */
function tradeOrders({ company, query }: Call) {
  const { status, dealType, minAmount, maxAmount, templateId, keyword = '' } = query as Partial<Query>
  // Kind and template are tested on the stored rows, because they need only the sheetId; the other
  // filters need the amount, title and creator that tradeOrder supplies. Both amount limits are
  // inclusive: with minAmount 100 an order of 80 drops out and one of 100 stays. A missing minimum
  // becomes NaN, which is greater than nothing, but an empty maximum would become 0 and has to be
  // tested for first.
  const found = orders
    .rows(company)
    .filter(({ sheetId }) => !orderKindOf(company, sheetId))
    .filter(({ sheetId }) => !templateId || sheetOf(company, sheetId)?.templateId === Number(templateId))
    .map((order) => tradeOrder(company, order))
    .filter(
      (order) =>
        (!status || order.status === status) &&
        (!dealType || order.dealType === dealType) &&
        !(Number(minAmount) > order.amount) &&
        !(maxAmount && Number(maxAmount) < order.amount) &&
        inPeriod(order.createTime, query) &&
        `${order.title} ${order.creator}`.includes(keyword),
    )
  return newestFirst(found, query)
}

interface Sent {
  tradePassword?: string
  accountId?: number | ''
  fee?: string
  /** Which account pays or collects each item. */
  mappers?: { itemId: number; accountId: number | '' }[]
}

/**
 * Both operations that end an order with money: through the app's own channel with the pay password, or through others.
 */
const pays = (path: string, usePay: boolean) =>
  acts('PUT', path, orders, (order, { company, user, body }) => {
    const { tradePassword, accountId, fee = '', mappers } = body as Sent
    needsWriting(user, 'order')
    if (usePay) checkPayPassword(user, tradePassword)
    // Mappers name an account for each item; without them the one accountId serves all items.
    // Items 4 and 7 with accountId 2 give the map 4 to 2 and 7 to 2.
    const named = mappers ?? tradeOrder(company, order).items.map(({ id }) => ({ itemId: id, accountId }))
    if (!named.length) refuse('没有可支付的订单条目')
    // Has to come before the conversion below, where a blank account would turn into the number 0.
    if (named.some((each) => !each.accountId)) refuse('请为每个条目选择账户')
    const accounts = new Map(named.map((each) => [Number(each.itemId), Number(each.accountId)]))
    pay(company, order, { accounts, operator: user.name, usePay, fee: Number(fee) })
  })

function remind(order: Order, { company, user }: Call) {
  const { creatorId } = tradeOrder(company, order)
  if (creatorId !== user.id) refuse('只有申请人可以催付')
  if (order.status !== 'DEALING') refuse('订单已处理，无需催付')
  // After a reminder at 10:00, one at 10:59 is refused and one at 11:00 goes through.
  if (order.remindTime && now() - order.remindTime < hour) refuse('一小时内只能催付一次')
  order.remindTime = now()
  // The first finance person found is the one to call. The answer is null if there is none or the
  // phone is hidden, and the reminder counts all the same.
  const cashier = presentPeople(company).find(({ type }) => type === 'FINANCE')
  return cashier && !cashier.hidePhone ? cashier.phone : null
}

/** What becomes of approved documents in which money moves. */
export const orderCentre: Area = {
  name: 'orders',
  routes: [
    ...forReaders('order', [
      reads(
        '/v1/order/page/corp',
        filtered(() => true),
      ),
      reads(
        '/v1/order/page/day',
        since((today) => today.getTime()),
      ),
      reads(
        '/v1/order/page/month',
        since((today) => today.setDate(1)),
      ),
      reads(
        '/v1/order/paying',
        filtered(({ status }) => status === 'DEALING' || status === 'PAYING'),
      ),
      reads(
        '/v1/order/paid',
        filtered((order) => isDone(order, 'EXPENSE')),
      ),
      reads(
        '/v1/order/received',
        filtered((order) => isDone(order, 'INCOME')),
      ),
      reads(
        '/v1/order/failed',
        filtered(({ status }) => status === 'FAIL'),
      ),
      reads('/v1/trade/order/page', tradeOrders),
      details('/v1/trade/order/:id', orders, (order, { company }) => tradeOrder(company, order)),
    ]),
    reads(
      '/v1/order/page/emp',
      filtered((order, { user }) => order.creatorId === user.id),
    ),
    reads('/v1/order/:id', detail),
    pays('/v1/order/pay/v2', true),
    pays('/v1/order/v2', false),
    acts('POST', '/v1/order/:id/remind', orders, remind),
    acts('PUT', '/v1/order/delay', orders, (order, { user, body }) => {
      const { delayTime = '' } = body as { delayTime?: string }
      needsWriting(user, 'order')
      if (!isOpen(order)) refuse('订单已处理，请刷新后查看')
      // Without a time the day would begin in Greenwich.
      if (!(new Date(`${delayTime}T00:00`).getTime() > now())) refuse('请选择今天之后的日期')
      // Only a day after today gets this far: today's midnight has already passed, and a missing
      // or unreadable date gives NaN, which fails the comparison. The text is stored as it was
      // sent.
      order.delayTime = delayTime
    }),

    pays('/v1/trade/order/auto', true),
    pays('/v1/trade/order', false),
    acts('PUT', '/v1/trade/order/deny', orders, (order, { company, user, body }) => {
      const { itemIds, reason } = body as { itemIds?: number[]; reason?: string }
      needsWriting(user, 'order')
      if (!reason?.trim()) refuse('请输入原因')
      // Without itemIds settle gets undefined in their place. An empty result means that nothing
      // was closed, and the refusal then keeps the reason from being written to the order.
      if (!settle(company, order, { status: 'CLOSED' }, itemIds).length) refuse('没有可关闭的订单条目')
      order.closeReason = reason
    }),
  ],
}
