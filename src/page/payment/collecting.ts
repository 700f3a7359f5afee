import { systemAlert } from '@/platform/systemAlert'
import { addOnce } from '@/screen/sendOnce'
import type { Listing } from '@/screen/sendOnce'
import type { ApiReply } from '@/service/ApiReply'
import type { PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import type { PaymentCodeHandle } from './PaymentCodePopup'

type Code = ApiReply<PaymentCodeInfo | null>

/** Files a receipt once, for `ask`. When the answer with its code got lost, the code is asked for by itself. */
export async function collectOnce(
  form: object,
  list: Listing,
  send: () => Promise<Code>,
  codeOf: (id: number) => Promise<Code>,
): Promise<Code> {
  const reply = (await addOnce(form, list, send)) as Code
  if (reply.data) return reply
  try {
    const newest = (await list({ pageNum: 1, pageSize: 1 })).data?.list?.[0]
    return newest ? await codeOf(newest.id) : reply
  } catch {
    // The receipt is there all the same.
    return reply
  }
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
