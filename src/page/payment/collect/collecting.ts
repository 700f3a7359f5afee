import { systemAlert } from '@/platform/systemAlert'
import type { Place } from '@/screen/questions'
import { newest, submitOnce } from '@/screen/submitOnce'
import { isLike } from '@/service/alike'
import { TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import type { PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import type { PaymentCodeHandle } from './PaymentCodePopup'

type Code = ApiReply<PaymentCodeInfo | null>
type Paging = { pageNum: number; pageSize: number }

/** What tells a receipt from those that others file at the same time. */
interface Receipt {
  creator?: string
  client?: string
  amount?: number | string
  /** Paid by its code, not by hand. */
  usePay?: boolean
}

/** Where the receipts of one kind stand, those of everybody. */
export interface Receipts {
  name: string
  list(paging: Paging): Promise<ApiReply<Paged<{ id: Id; amount?: number | string }> | null>>
  read(id: Id): Promise<Receipt | null | undefined>
  codeOf(id: Id): Promise<Code>
  /** Has the list from which the form was opened load anew. */
  refresh?(): void
}

/** A payer must never get the code of a colleague's receipt. Only the receipts themselves tell whose they are. */
const placeOf = ({ name, list, read, refresh }: Receipts, sent: Receipt): Place => ({
  name,
  refresh,
  watch: newest(list, async (row) => {
    if (!isLike(row, sent, 'amount')) return false
    const receipt = await read(row.id)
    if (!receipt) throw new TransportFailure('unreadable')
    return isLike(receipt, sent, 'creator', 'client', 'usePay')
  }),
})

/** Files a receipt once, for `ask`. A code that got lost with the answer is asked for by itself. */
export async function collectOnce<Body>(
  form: object,
  receipts: Receipts,
  receipt: Receipt,
  operation: (body: Body) => Promise<Code>,
  body: Body,
): Promise<Code> {
  const reply = await submitOnce(form, placeOf(receipts, receipt), operation, body)
  if (!reply.arrived || !receipt.usePay) return reply
  // Without its code the receipt is there all the same.
  return receipts.codeOf(String(reply.arrived)).catch(() => reply)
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
