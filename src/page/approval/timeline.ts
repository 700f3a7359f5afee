/*
 * Turns an approval run into what a timeline shows. stepsOf() chooses the nodes, and stepTexts()
 * gives each its title, colour, picture and two lines, the remark and the end time. stayTime()
 * words the wait of the whole run and shares duration() with the remarks, though it drops the
 * seconds.
 */
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess, ApprovalStep } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'

const endings: string[] = [Constants.TERMINATE, Constants.REJECT, Constants.WITHDRAW]

/** The nodes of a run in their order. Those that an ended run never reached are left out. */
export function stepsOf(run: ApprovalProcess | null | undefined): ApprovalStep[] {
  const answered = run?.historyAudits ?? []
  const last = answered.at(-1)
  // The last answer alone decides whether the run has ended. After an ACCEPT the coming nodes
  // still follow; without any answers they are all there is.
  return last && endings.includes(last.audit) ? answered : [...answered, ...(run?.futureAudits ?? [])]
}

/**
 * Keyed by the decision of a node. stepTexts() falls back to the AUDIT entry for a decision that
 * has none here.
 */
const states = {
  [Constants.ACCEPT]: { title: '审批通过', color: Color.themeColor, picture: 'approval_pass' },
  [Constants.REJECT]: { title: '审批驳回', color: '#3db33d', picture: 'approval_diss' },
  [Constants.WITHDRAW]: { title: '审批撤回', color: '#f99902', picture: 'approval_back' },
  [Constants.NO_NEED_AUDIT]: { title: '无需审批', color: '#58A400', picture: 'approval_pass' },
  [Constants.TERMINATE]: { title: '已终止', color: '#5ea0ff', picture: 'approval_wait' },
  [Constants.AUDIT]: { title: '等待流转', color: Color.paleText, picture: 'approval_wait' },
} as const

const time = (moment: ApprovalStep['endTime']) => Tool.getDate(moment, 'yyyy-MM-dd hh:mm:ss')

/** What the timeline says about a node, from top to bottom. */
export function stepTexts(step: ApprovalStep) {
  const lines = [remark(step), time(step.endTime)]
  // A node that is active has no decision to name yet, so the time it began serves as its title.
  return step.active
    ? ({ title: time(step.startTime), color: Color.paleText, picture: 'approval_wait', lines } as const)
    : { ...(states[step.audit] ?? states.AUDIT), lines }
}

function remark({ audit, result, active, startTime, endTime }: ApprovalStep): string {
  // The label stays even without a reason, while an empty opinion on an ACCEPT gives way to the
  // time taken.
  if (audit === Constants.REJECT || audit === Constants.TERMINATE) return `原因：${result ?? ''}`
  if (audit === Constants.ACCEPT && result) return `意见：${result}`
  // An active node is measured up to now, so its text grows with each call. Under one second the
  // text is empty.
  const end = active ? Date.now() : endTime
  return startTime && end ? duration(Math.floor((end - startTime) / 1000)) : ''
}

/** How long the run has been standing where it is. */
export function stayTime(since: number | null | undefined, now = Date.now()): string {
  if (!since) return ''
  const seconds = Math.floor((now - since) / 1000)
  // 60 seconds still say "刚刚"; 61 lose their odd second and say "1分钟". A start in the future also
  // ends up here as "刚刚".
  return seconds <= 60 ? '刚刚' : duration(seconds - (seconds % 60))
}

/** "2天5分钟": only the parts that are above 0. */
function duration(seconds: number): string {
  // 90,061 seconds give 1 day, 1 hour, 1 minute and 1 second, as each part takes what the larger
  // ones leave over.
  const parts = [
    [Math.floor(seconds / 86_400), '天'],
    [Math.floor((seconds % 86_400) / 3600), '小时'],
    [Math.floor((seconds % 3600) / 60), '分钟'],
    [seconds % 60, '秒'],
  ] as const
  return parts.map(([count, unit]) => (count > 0 ? `${count}${unit}` : '')).join('')
}
