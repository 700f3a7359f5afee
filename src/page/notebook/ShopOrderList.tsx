import { getShopOrderDetail } from '@/page/shop/ShopActions'
import { Api } from '@/service/Api'
import type { ShopOrder } from '@/service/endpoints/shopApi'
import { shopOrderFacts } from './importFacts'
import { ImportList } from './ImportList'

/** Picks an order of the shop. */
export const ShopOrderList = () => (
  <ImportList<ShopOrder>
    title="商城订单"
    ask={(paging) => Api.getShopOrderList(paging)}
    facts={shopOrderFacts}
    single="请选择订单"
    open={({ id }, screen, reload) => screen.dispatch(getShopOrderDetail(id, screen, reload))}
  />
)
