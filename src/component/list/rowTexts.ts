import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/** "借支单-差旅费-三月": the form's name, and behind it only the next piece. */
export function splitTitle(full: string | undefined) {
  const [title = '', subject = ''] = (full ?? '').split('-')
  return { title, subject: `-${subject}` }
}

/** How long a document has been waiting, from the text that `getDateStr` makes of the time since it was filed. */
export const submittedFor = (elapsed: string, since = '已提交') =>
  !elapsed || elapsed === '刚刚' ? '刚刚' : since + elapsed

interface Audited {
  status: string
  type?: string
  startTime?: number
  /** Why it was rejected or ended. */
  currResult?: string
}

/** The state of an approval, or of the order behind the document. An approved bill is still to be paid one day. */
export const documentState = ({ status, type }: Audited) =>
  status === Constants.ACCEPT && type === Constants.Progress_BILLING
    ? { text: '挂账中', color: Color.themeColor }
    : { text: StatusTool.getApprovalStatusValue(status), color: StatusTool.getApprovalStatusColor(status) }

/** What a row says under the state. */
export function progressText({ status, startTime, currResult }: Audited): string {
  if (status === Constants.REJECT || status === Constants.TERMINATE) return currResult ?? ''
  if (status === Constants.ACCEPT) return ''
  return submittedFor(startTime ? Tool.getDateStr(Date.now() - startTime) : '')
}
