import { NarrowedList } from '@/page/document/list/NarrowedList'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import { getOrderCenterList } from './OrderCenterActions'
import { documentOpener, OrderCenterRow } from './OrderCenterRow'

const groups = [
  {
    title: '状态',
    key: 'status',
    options: [
      { name: '全部', value: '' },
      { name: '待付款', value: Constants.Order_DEALING },
      { name: '成功', value: Constants.Order_SUCCESS },
      { name: '失败', value: Constants.Order_FAIL },
      { name: '超时/关闭', value: Constants.Order_CLOSED },
    ],
  },
  {
    title: '方向',
    key: 'dealType',
    options: [
      { name: '全部', value: '' },
      { name: '付款', value: Constants.PAY },
      { name: '收款', value: Constants.GAIN },
    ],
  },
] as const

/** The orders that the company's configured documents have become. */
export function OrderCenterList() {
  const [, { navigation }] = useScreen({})
  return (
    <NarrowedList<TradeOrder>
      title="订单中心"
      routeName="OrderCenterList"
      groups={groups}
      load={getOrderCenterList}
      reloadOn={['Notify_Refresh_OrderList']}
      renderItem={(order, reload) => (
        <OrderCenterRow itemData={order} orderDetail={documentOpener(navigation, reload)} />
      )}
    />
  )
}
