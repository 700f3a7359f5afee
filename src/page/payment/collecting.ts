import { systemAlert } from '@/platform/systemAlert'
import type { PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import type { PaymentCodeHandle } from './PaymentCodePopup'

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
