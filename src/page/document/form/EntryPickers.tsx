/*
 * Lets the user pick what an entry is made of or pays, and shows the expenses picked earlier. The
 * three pickers share ImportList and differ in the request, the facts on a card and the detail
 * opened by a press. Expenses are requested with unused set, and several can be taken; shop orders
 * and trips allow a single choice and set leavesAtOnce. The list of earlier expenses uses the same
 * cards without ImportList, so it has nothing to pick.
 */
import { FlatList, StyleSheet, View } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { feeFacts, shopOrderFacts, travelOrderFacts } from '@/page/notebook/importFacts'
import { ImportList } from '@/page/notebook/ImportList'
import { ImportCard } from '@/page/notebook/ImportRow'
import { getShopOrderDetail, getTravelOrderDetail } from '@/page/shop/ShopActions'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ShopOrder, TravelOrder } from '@/service/endpoints/shopApi'
import type { DocumentRoutes } from '../routes'

/** Picks the expenses that an entry is made of. */
export const SelectFeeDetail = () => (
  <ImportList<FeeDiary>
    title="我的费用"
    white
    ask={(paging) => Api.getMineFeedList({ ...paging, unused: true })}
    facts={feeFacts}
    open={(item, { navigation }) => navigation.push('FeedDetail', { item })}
  />
)

/** Picks the order of the shop that an entry pays. */
export const SelectShopOrder = () => (
  <ImportList<ShopOrder>
    title="商城订单"
    white
    ask={(paging) => Api.getShopOrderList(paging)}
    facts={shopOrderFacts}
    single="请选择订单"
    leavesAtOnce
    open={({ id }, screen, reload) => screen.dispatch(getShopOrderDetail(id, screen, reload))}
  />
)

/** Picks the trip that an entry pays; none is a choice too. */
export const SelectTravelOrder = () => (
  <ImportList<TravelOrder>
    title="差旅订单"
    white
    ask={(paging) => Api.getTravelOrderList(paging)}
    facts={travelOrderFacts}
    single
    leavesAtOnce
    open={({ id }, screen) => screen.dispatch(getTravelOrderDetail(id, screen))}
  />
)

/** The expenses that an entry was made of. */
export function FeeDetailedList() {
  // The params are partial, so a missing list shows the empty notice. Ids serve as row keys and
  // must differ within the list. isUsed is overwritten after the facts are spread, so that a card
  // here carries no such mark.
  const [, { params, navigation }] = useScreen<object, Partial<DocumentRoutes['FeeDetailedList']>>({})
  return (
    <Page white title="我的费用">
      <FlatList
        data={params.detailIdList ?? []}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<EmptyView text="暂无记录" style={styles.none} />}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <ImportCard
              facts={{ ...feeFacts(item), isUsed: undefined }}
              open={() => navigation.push('FeedDetail', { item })}
            />
          </View>
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  row: { flexDirection: 'row', marginTop: 10, marginHorizontal: 15 },
  none: { flex: 1 },
})
