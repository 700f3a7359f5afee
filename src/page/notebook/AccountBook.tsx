/*
 * Puts three lists of spending into tabs under one title: other expenses, travel orders and shop
 * orders. Each tab is a component of its own, and this page only decides which comes first.
 */
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useScreen } from '@/screen/useScreen'
import { MineFeeItemPage } from './MineFeeItemPage'
import type { NotebookRoutes } from './routes'
import { ShopOrderItemPage } from './ShopOrderItemPage'
import { TravelOrderItemPage } from './TravelOrderItemPage'

/** What the user has spent outside the company's documents. */
export function AccountBook() {
  // The params may be missing. Then the travel orders, at index 1, come first;
  // `notFromCreateOrder` starts at index 0.
  const [, { params }] = useScreen<object, NotebookRoutes['AccountBook']>({})
  return (
    <Page title="消费记录" white toEdge>
      <SwipeTabs
        first={params?.notFromCreateOrder ? 0 : 1}
        tabs={[
          ['其他消费', <MineFeeItemPage key="fee" />],
          ['差旅订单', <TravelOrderItemPage key="travel" />],
          ['商城订单', <ShopOrderItemPage key="shop" />],
        ]}
      />
    </Page>
  )
}
