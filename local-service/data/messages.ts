import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo } from '../demo'
import { orderOf } from '../orders'
import { someone } from '../people'
import type { Run } from '../runs'
import { companyOf, presentApprover, runs } from '../runs'
import { sheetOf } from '../sheets'
import { documents } from './documents'
import { joinApplications } from './joinApplications'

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
  ...{ empId, category, title, content, createTime, viewed: createTime < daysAgo(3) },
  parameters: Object.entries(parameters).map(([key, value]) => ({ key, value: String(value) })),
})

const results = { ACCEPT: '审批通过', REJECT: '审批驳回', TERMINATE: '审批终止' }

/** What the next approver, the starter and the cashier hear about a document. */
function about(run: Run, cashier: number) {
  const { id: processId, objectId, title, starter, starterId, amount = 0, status } = run
  const order = orderOf(companyOf(run), objectId)
  const at = run.historyAudits.at(-1)?.endTime ?? run.startTime
  const next = presentApprover(run)
  const sum = `¥${amount.toLocaleString('en', { minimumFractionDigits: 2 })}`
  const result = results[status as keyof typeof results] as string | undefined
  const gained = sheetOf(companyOf(run), objectId)?.type === 'GAIN'
  return [
    next &&
      message(next.auditorId, '审批提醒', ['待您审批', `${starter}提交的“${title}”等待您审批`], at, {
        ...{ scene: 'AUDIT_REMIND', processId },
      }),
    result &&
      message(starterId, '审批提醒', [result, `您提交的“${title}”${result}`], at, {
        scene: `AUDIT_${status}`,
        processId,
      }),
    order?.status === 'DEALING' &&
      message(cashier, '支付提醒', ['待支付', `“${title}”${sum}待支付`], at, {
        ...{ scene: 'ORDER_PAY_REMIND', orderId: order.id },
      }),
    order?.status === 'SUCCESS' &&
      message(
        starterId,
        gained ? '收款提醒' : '付款提醒',
        gained ? ['收款成功', `“${title}”已收到${sum}`] : ['付款成功', `“${title}”已付款${sum}`],
        at + 3_600_000,
        { scene: gained ? 'ORDER_GAIN_SUCCESS' : 'ORDER_PAY_SUCCESS', orderId: order.id },
      ),
  ].filter((each) => !!each)
}

function demo(company: Company) {
  documents.rows(company)
  const cashier = someone(company, 'FINANCE').id
  const applied = joinApplications
    .rows(company)
    .filter(({ result }) => result === 'WAIT')
    .map(({ name, createTime }) =>
      message(someone(company, 'BOSS').id, '系统提醒', ['加入申请', `${name}申请加入企业，请及时处理`], createTime, {
        scene: 'CORP_JOIN',
      }),
    )
  const all = [...applied, ...runs.rows(company).flatMap((run) => about(run, cashier))]
  return all.sort((one, other) => other.createTime - one.createTime)
}

export const messages = collection<Message>('message', demo)
