import { Page } from '@/component/page/Page'
import { BillOrderTab } from '@/page/document/BillOrderTab'
import { useScreen } from '@/screen/useScreen'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import { getOrderCenterDetail } from './OrderCenterActions'
import type { OrderRoutes } from './routes'

/** One order of a configured document, to be read. */
export function OrderCenterDetail() {
  const [{ orderData }, { params }] = useScreen<{ orderData: TradeOrder | null }, OrderRoutes['OrderCenterDetail']>(
    { orderData: null },
    (opened) => void opened.dispatch(getOrderCenterDetail(opened.params.id, opened)),
  )
  return (
    <Page white title="订单详情">
      <BillOrderTab key={params.id} orderData={orderData} inFull />
    </Page>
  )
}
