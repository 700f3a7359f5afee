import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StripMenu } from '@/component/filter/dropMenu'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getCashAccountList } from '@/page/payment/account/PayPasswordActions'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import type { Order } from '@/service/endpoints/orderApi'
import { newList } from '@/store/pagedSlice'
import { getCompanyAllOrderList, getFinaceAllOrderList, getPersonalOrderList } from './OrderActions'
import { OrderFilterBar, OrderFilterMenu } from './OrderFilterMenu'
import { OrderRow } from './OrderRow'
import { allOrders, labelNames, orderQuery } from './orderSearch'
import type { OrderSearch, OrderSearchKind } from './orderSearch'
import type { OrderRoutes } from './routes'

/** All orders, as finance staff and the cash-flow reports look at them. */
export const FinaceOrderList = () => <OrderList title="订单列表" load={getFinaceAllOrderList} />
export const CompanyOrderList = () => <OrderList title="企业订单" load={getCompanyAllOrderList} />
/** Those of documents that the user filed. */
export const PersonalOrderList = () => <OrderList title="我的订单" load={getPersonalOrderList} noCompare />

interface OrderListProps {
  title: string
  load: typeof getCompanyAllOrderList
  /** The detail offers nothing of what finance staff do. */
  noCompare?: boolean
}

type Accounts = { id?: Id; name: string; check: boolean }[]

function OrderList({ title, load, noCompare }: OrderListProps) {
  const [{ search, accountList }, screen] = useScreen(
    (params: OrderRoutes['FinaceOrderList']) => ({
      ...newList,
      allOrderList: [] as Order[],
      accountList: [] as Accounts,
      search: { by: 'opening', filters: { ...allOrders, ...params } } as OrderSearch,
    }),
    (opened) => void opened.dispatch(getCashAccountList(opened)),
  )
  const strip = useRef<FilterStripHandle>(null)
  const menu = useRef<StripMenu<OrderSearchKind>>(null)
  const { list, reload } = useOwnList<Order, 'allOrderList'>(screen, 'allOrderList', {
    load: (page, held) => load(page, held, orderQuery(screen.state.search), screen),
    reloadOn: ['Notify_Refresh_OrderList'],
  })
  const narrow = (search: OrderSearch) => {
    screen.setState({ search })
    strip.current?.setSelectedLabelValue(...labelNames(search))
    reload()
  }
  const open = ({ id: orderId }: Order) =>
    screen.navigation.push('FinanceOrderDetail', { orderId, noCompare, refreshOrderList: reload })
  return (
    <Page white title={title}>
      <OrderFilterBar ref={strip} searchTypeChange={(closing, kind) => menu.current?.setSearchType(closing, kind)} />
      <View style={styles.list}>
        <RefreshListView {...list} renderItem={(order) => <OrderRow itemData={order} orderDetail={open} />} />
        <OrderFilterMenu
          ref={menu}
          search={search}
          accounts={accountList.map(({ id, name }) => ({ name, value: id ?? '' }))}
          narrow={narrow}
          hideMenu={() => strip.current?.setLabelUnSelected()}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
