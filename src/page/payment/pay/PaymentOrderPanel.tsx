import { FormRow } from '@/component/row/FormRow'
import type { Order } from '@/service/endpoints/orderApi'
import { toThousands } from '@/service/money'
import { OrderRows } from '../OrderRows'

interface PaymentOrderPanelProps {
  order: Order
  /** The accounting set that pays, and the person who did. */
  dataSet?: string
  payer?: string
}

/** The order that pays an approved payment. */
export const PaymentOrderPanel = ({ order, dataSet, payer }: PaymentOrderPanelProps) => (
  <OrderRows
    order={order}
    other={['收款方', order.payee]}
    amounts={
      <>
        <FormRow name="总金额（元）" value={toThousands(order.amount)} />
        <FormRow name="含手续费（元）" value={toThousands(order.totalAmount)} />
      </>
    }
    usePay={order.usePay}
  >
    <FormRow name="付款单位" value={dataSet} marginTop={8} />
    <FormRow name="付款账户" value={order.cashAccount} />
    <FormRow name="付款人" value={payer} />
  </OrderRows>
)
