import { submitOnce, whether } from '@/screen/submitOnce'
import { unseen } from '@/screen/unseen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'

export const applicationsChanged = () => deviceEvents.emit('Notify_Refresh_Invoice_Apply')

const ofCompany = ['DONE', 'REJECT']

/** An application for an invoice, of which it shows whether it has this state. Whoever ends it finds it among all. */
export const applicationAs = (status: 'WAITING' | 'DONE' | 'REJECT' | 'WITHDRAW', id: Id = 0) => ({
  name: ofCompany.includes(status) ? '开票申请管理' : '申请记录',
  records: [id],
  watch: whether(async () => (await Api.getInvoiceInfoApplyDetail(undefined, id)).data?.apply?.status === status),
  refresh: applicationsChanged,
})

/** Issues, rejects or withdraws an application once. `page` is what lives as long as the page that asks. */
export const endWaiting = <Sent extends unknown[]>(
  id: Id | undefined,
  status: 'DONE' | 'REJECT' | 'WITHDRAW',
  page: object,
  operation: (...sent: Sent) => Promise<ApiReply>,
  ...sent: Sent
) =>
  submitOnce(page, applicationAs(status, id), operation, ...sent).catch((failure: unknown) => {
    // Somebody else may have ended it: the page and the list behind it still show it as waiting.
    unseen(applicationsChanged)
    throw failure
  })
