/*
 * Lists shop orders in the shared tab, one ticked at a time, and carries the ticked one into a new
 * business payment. A row opens its detail through a thunk that also gets the tab's `reload`.
 */
import { getShopOrderDetail } from '@/page/shop/ShopActions'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ShopOrder } from '@/service/endpoints/shopApi'
import { add } from '@/service/money'
import { shopOrderFacts } from './importFacts'
import { geShopOrderList, setShopOrderListFooter } from './MineOrderActions'
import { NotebookTab } from './NotebookTab'

/** The orders of the shop, each to be paid by a payment of its own. */
export function ShopOrderItemPage() {
  const [, screen] = useScreen({})
  const { navigation, dispatch } = screen
  // The bar hands over an array even though `single` leaves one order in it, so the total is still
  // a sum: one order of 120.5 gives add(0, 120.5). The sum goes through the money helper instead
  // of a bare `+`.
  const pay = (orderData: ShopOrder[]) =>
    navigation.push('NewBusinessPay', {
      label: Constants.Label_Receive,
      orderData,
      totalAmount: orderData.reduce((sum, { total }) => add(sum, total), 0),
      detailFlag: { name: '商城订单', value: Constants.Pay_Detail_Type_Mall },
    })
  return (
    <NotebookTab
      slice="shopOrderReducer"
      load={geShopOrderList}
      footer={setShopOrderListFooter}
      facts={shopOrderFacts}
      open={({ id }, reload) => dispatch(getShopOrderDetail(id, screen, reload))}
      single
      main={() => ['去申请', pay]}
      none={() => ['去选购', () => navigation.navigate('BusinessBuyList')]}
    />
  )
}
