import { getTravelOrderDetail } from '@/page/shop/ShopActions'
import { Api } from '@/service/Api'
import type { TravelOrder } from '@/service/endpoints/shopApi'
import { travelOrderFacts } from './importFacts'
import { ImportList } from './ImportList'

/** Picks journeys that were booked on the travel platform. */
export const TravelOrderList = () => (
  <ImportList<TravelOrder>
    title="差旅订单"
    ask={(paging) => Api.getTravelOrderList(paging)}
    facts={travelOrderFacts}
    open={({ id }, screen) => screen.dispatch(getTravelOrderDetail(id, screen))}
  />
)
