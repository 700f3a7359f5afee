import { sendOnce } from '@/screen/sendOnce'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'

/**
 * Issues, rejects or withdraws an application once: after an answer that got lost it is read again. `page` is what lives
 * as long as the page that asks.
 */
export const endWaiting = (
  id: number | undefined,
  status: 'DONE' | 'REJECT' | 'WITHDRAW',
  page: object,
  send: () => Promise<ApiReply>,
) =>
  sendOnce(page, send, async () => {
    const { data } = await Api.getInvoiceInfoApplyDetail(undefined, id)
    return data?.apply?.status === status
  })
