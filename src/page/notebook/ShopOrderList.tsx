import { getShopOrderDetail } from '@/page/shop/ShopActions'
import { Api } from '@/service/Api'
import type { ShopOrder } from '@/service/endpoints/shopApi'
import { ImportList } from './ImportList'

/** Picks an order of the shop. */
export const ShopOrderList = () => (
  <ImportList<ShopOrder>
    title="商城订单"
    ask={(paging) => Api.getShopOrderList(paging)}
    facts={({ title, total, remark, orderTime, products, status, mstatusDesc }) => ({
      ...{ title, amount: total, remark, time: orderTime, cover: products?.[0]?.cover },
      ...{ state: mstatusDesc, isUrgent: status === '1' },
    })}
    single="请选择订单"
    open={({ id }, screen) => screen.dispatch(getShopOrderDetail(id, screen))}
  />
)
