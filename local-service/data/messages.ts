/*
 * Derives the message centre of a company from its applications, runs and orders, and adds some
 * fixed older news. Each about function turns one record into no, one or two messages, addressed
 * to a person by employee id. Conditions that fail leave an empty value in the array, which the
 * closing filter removes. The demo joins all of these and sorts them newest first, so the order of
 * the sources does not matter.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo } from '../demo'
import type { Order } from '../orders'
import { orders, tradeOrder } from '../orders'
import { presentPeople } from '../people'
import type { Run } from '../runs'
import { presentApprover, runOf, runs } from '../runs'
import { cashFlowReports } from './cashFlowReports'
import { documents } from './documents'
import type { JoinApplication } from './joinApplications'
import { joinApplications } from './joinApplications'
import type { Role } from './staff'

/** What a message can be about, in the order in which the groups are listed. */
export const groups = ['系统提醒', '审批提醒', '支付提醒', '付款提醒', '收款提醒'] as const

/** An entry of one person's message centre. */
export interface Message {
  id: number
  /** Whose it is. */
  empId: number
  title: string
  content: string
  createTime: number
  viewed: boolean
  category: (typeof groups)[number]
  /** Where it leads. */
  parameters: { key: string; value: string }[]
}

/** Old news have been read. */
const message = (
  empId: number,
  category: Message['category'],
  [title, content]: [string, string],
  createTime: number,
  parameters: Record<string, string | number>,
) => ({
  empId,
  category,
  title,
  content,
  createTime,
  viewed: createTime < daysAgo(3),
  parameters: Object.entries(parameters).map(([key, value]) => ({ key, value: String(value) })),
})

/**
 * A run in any other status, such as WITHDRAW, finds nothing here, and its starter gets no result
 * message.
 */
const results = { ACCEPT: '审批通过', REJECT: '审批驳回', TERMINATE: '审批终止' }

/** What the next approver and the starter hear about a document. */
export function aboutRun(run: Run) {
  // The last audit's end dates the messages, or the start of the run while no audit has ended. A
  // reminder counts only if it is later than that: if the starter urges on Tuesday and the
  // approver accepts on Wednesday, the next approver gets the plain text with Wednesday's time.
  const { id: processId, title, starter, starterId, status } = run
  const at = run.historyAudits.at(-1)?.endTime ?? run.startTime
  const urged = (run.remindTime ?? 0) > at ? run.remindTime : undefined
  const next = presentApprover(run)
  const result = results[status as keyof typeof results] as string | undefined
  return [
    next &&
      message(
        next.auditorId,
        '审批提醒',
        ['待您审批', urged ? `${starter}催您尽快审批“${title}”` : `${starter}提交的“${title}”等待您审批`],
        urged ?? at,
        {
          scene: 'AUDIT_REMIND',
          processId,
        },
      ),
    result &&
      message(starterId, '审批提醒', [result, `您提交的“${title}”${result}`], at, {
        scene: `AUDIT_${status}`,
        processId,
      }),
  ].filter((each) => !!each)
}

/**
 * The locale is fixed, so the grouping does not depend on the server: 1234.5 becomes ¥1,234.50.
 */
const yuan = (amount: number) =>
  `¥${amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`

/** What the cashier hears about money that waits, and whoever asked for it once it has moved or will not come. */
export function aboutOrder(company: Company, order: Order) {
  // The title of the run wins over that of the document. An order without a creator addresses its
  // messages to employee 0, and one that was never updated uses its creation time.
  const { amount, paidAmount, creatorId = 0, dealType, ...sheet } = tradeOrder(company, order)
  const { id: orderId, sheetId, status, createTime, updateTime = createTime, closeReason, remindTime } = order
  const title = runOf(company, sheetId)?.title ?? sheet.title
  const gained = dealType === 'GAIN'
  const category = gained ? '收款提醒' : '付款提醒'
  const waits = gained ? '待收款' : '待支付'
  // Small companies have nobody for it but the owner.
  const cashier = personWho(company, 'FINANCE') ?? personWho(company, 'BOSS')
  // The three statuses exclude each other, so an order yields at most one message. While it is
  // DEALING, the cashier reads what is still missing, 600 for an order of 1000 with 400 paid, and
  // a reminder replaces the creation time, which moves the message up the list.
  return [
    status === 'DEALING' &&
      cashier &&
      message(
        cashier.id,
        '支付提醒',
        [waits, `“${title}”${yuan(amount - paidAmount)}${waits}`],
        remindTime ?? createTime,
        {
          scene: 'ORDER_PAY_REMIND',
          orderId,
        },
      ),
    status === 'SUCCESS' &&
      message(
        creatorId,
        category,
        gained
          ? ['收款成功', `“${title}”已收到${yuan(paidAmount)}`]
          : ['付款成功', `“${title}”已付款${yuan(paidAmount)}`],
        updateTime,
        { scene: gained ? 'ORDER_GAIN_SUCCESS' : 'ORDER_PAY_SUCCESS', orderId },
      ),
    status === 'CLOSED' &&
      message(
        creatorId,
        category,
        ['订单已关闭', `“${title}”的订单已关闭${closeReason ? `：${closeReason}` : ''}`],
        updateTime,
        { scene: 'ORDER_CLOSE', orderId },
      ),
  ].filter((each) => !!each)
}

/** What the owner hears about somebody who wants to join. */
export function aboutApplicant(company: Company, { name, createTime, result }: JoinApplication) {
  // Once the application is decided, or if the company has no owner present, there is nothing to
  // tell.
  const owner = personWho(company, 'BOSS')
  if (!owner || result !== 'WAIT') return []
  const text = `${name}申请加入企业，请及时处理`
  return [message(owner.id, '系统提醒', ['加入申请', text], createTime, { scene: 'CORP_JOIN' })]
}

/** What the service tells people by itself, and of what has ended. */
function older(company: Company) {
  // Each search takes the first match and may find none. The row that needs it then has undefined
  // parameters.
  const [daily, weekly] = [false, true].map((weekly) =>
    cashFlowReports.rows(company).find((report) => report.weekly === weekly),
  )
  const ended = (isSo: (run: Run) => boolean) => runs.rows(company).find(isSo)
  const withdrawn = ended(({ status }) => status === 'WITHDRAW')
  const closed = orders.rows(company).find(({ status }) => status === 'CLOSED')
  const waiting = orders.rows(company).find(({ status }) => status === 'DEALING')
  const told: [Role, Message['category'], string, string, Record<string, string | number> | undefined][] = [
    ['BOSS', '系统提醒', '资金日报', '昨日的资金日报已生成', daily && { scene: 'CASHFLOW_DAILY', reportId: daily.id }],
    [
      'BOSS',
      '系统提醒',
      '资金周报',
      '上周的资金周报已生成',
      weekly && { scene: 'CASHFLOW_WEEKLY', reportId: weekly.id },
    ],
    ['BOSS', '审批提醒', '抄送提醒', '有单据抄送给您，请查阅', { scene: 'AUDIT_REFER' }],
    ['BOSS', '审批提醒', '待审批汇总', '您还有单据等待审批，请及时处理', { scene: 'AUDIT_SYS_REMIND' }],
    ['BOSS', '支付提醒', '待支付汇总', '企业还有订单等待支付', { scene: 'ORDER_SYS_REMIND' }],
    ['BOSS', '系统提醒', '批量审批完成', '您提交的批量审批已全部处理完成', { scene: 'AUDIT_BATCH_SUCCESS' }],
    [
      'FINANCE',
      '审批提醒',
      '申请已撤回',
      `“${withdrawn?.title}”已被申请人撤回`,
      withdrawn && { scene: 'AUDIT_WITHDRAW', processId: withdrawn.id },
    ],
    [
      'FINANCE',
      '支付提醒',
      '支付失败',
      '收款账户信息有误，请核对后重新支付',
      waiting && { scene: 'ORDER_FAIL_ALERT', orderId: waiting.id },
    ],
    [
      'FINANCE',
      '支付提醒',
      '订单已关闭',
      '订单已关闭，无需支付',
      closed && { scene: 'ORDER_CLOSE', orderId: closed.id },
    ],
  ]
  // Rows without parameters or without a person in the role are dropped, so a text with a missing
  // title is never shown. The index still counts dropped rows, which keeps each message on its own
  // day, from 6 to 14 days ago. All are thus older than three days and start as viewed.
  return told.flatMap(([role, category, title, text, parameters], index) => {
    const person = parameters && personWho(company, role)
    return person ? [message(person.id, category, [title, text], daysAgo(6 + index, '08:30'), parameters)] : []
  })
}

/**
 * Takes the first person present with the role. As a const it exists only once the module has run
 * to this point, so the functions above must not be called earlier.
 */
const personWho = (company: Company, role: Role) => presentPeople(company).find(({ type }) => type === role)

function demo(company: Company) {
  // The result is dropped, so the call can matter only for what it sets off. Keep it ahead of the
  // reads of runs and orders below.
  documents.rows(company)
  return [
    ...joinApplications.rows(company).flatMap((application) => aboutApplicant(company, application)),
    ...runs.rows(company).flatMap(aboutRun),
    ...orders.rows(company).flatMap((order) => aboutOrder(company, order)),
    ...older(company),
  ].sort((one, other) => other.createTime - one.createTime)
}

export const messages = collection<Message>('message', demo)
