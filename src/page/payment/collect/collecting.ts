import { systemAlert } from '@/platform/systemAlert'
import { sendOnce } from '@/screen/sendOnce'
import type { ApiReply, Paged } from '@/service/ApiReply'
import type { PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import type { PaymentCodeHandle } from './PaymentCodePopup'

type Code = ApiReply<PaymentCodeInfo | null>
interface Receipt {
  title?: string
  amount?: string | number
}
type Receipts = (paging: {
  pageNum: number
  pageSize: number
}) => Promise<ApiReply<Paged<Receipt & { id: number }> | null>>

/** The newest receipts, as they were before a form was first sent. */
const before = new WeakMap<object, Set<number>>()

/**
 * Files a receipt once, for `ask`. After an answer that got lost it is looked for in the list in which everybody's
 * receipts stand: it is the new one with this title and amount. The code that got lost is asked for by itself.
 */
export async function collectOnce<Sent extends Receipt>(
  form: object,
  list: Receipts,
  sent: Sent,
  send: (sent: Sent) => Promise<Code>,
  codeOf?: (id: number) => Promise<Code>,
): Promise<Code> {
  const newest = async () => (await list({ pageNum: 1, pageSize: 10 })).data?.list ?? []
  const known = before.get(form) ?? new Set((await newest()).map(({ id }) => id))
  before.set(form, known)
  let found: { id: number } | undefined
  const reply = await sendOnce(
    form,
    () => send(sent),
    async () => {
      found = (await newest()).find(
        ({ id, title, amount }) => !known.has(id) && title === sent.title && Number(amount) === Number(sent.amount),
      )
      return !!found
    },
  )
  before.delete(form)
  if (!found || !codeOf) return reply
  // Without its code the receipt is there all the same.
  return codeOf(found.id).catch(() => reply)
}

/** Shows the code with which the payer pays. Without one it can be asked for again on the receipt's own page. */
export function showPaymentCode(code: PaymentCodeInfo | null, screen: { paymentCode: PaymentCodeHandle }) {
  if (code?.qrText && code.closeTime) screen.paymentCode.show(code)
  else Tool.showToast('获取付款码信息失败')
}

/** Tells what has to follow a receipt in cash, by cheque or bill: the money goes to the finance staff. */
export const collectedByHand = (leave: () => void) =>
  systemAlert(
    '收款订单已生成',
    '您提交的收款单已生成收款订单，请您在确认收到款项后，将款项转往财务人员，以便完成订单及财务核算',
    [{ text: '我已了解', onPress: leave }],
  )
