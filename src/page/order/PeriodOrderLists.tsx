/*
 * Shows the orders of a day or of a month as cards that open the order's detail. Each exported
 * page binds its own slice, loader and footer setter through `useSliceList`, and leaves the
 * drawing to the shared `PeriodOrderList`. That component passes the list on to `RefreshListView`
 * and adds the navigation for a pressed card.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { Order } from '@/service/endpoints/orderApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { getDayOrderList, getMonthOrderList, setDayOrderFooter, setMonthOrderFooter } from './OrderActions'

export function DayOrderList() {
  // The slice name, the loader and the footer setter have to belong to the same period; mixing
  // them would load one list and show another.
  const { list } = useSliceList('dayOrderReducer', { load: getDayOrderList, footer: setDayOrderFooter })
  return <PeriodOrderList title="本日账单" list={list} />
}

export function MonthOrderList() {
  const { list } = useSliceList('monthOrderReducer', { load: getMonthOrderList, footer: setMonthOrderFooter })
  return <PeriodOrderList title="本月账单" list={list} />
}

interface PeriodOrderListProps {
  title: string
  /**
   * Typed after the day's slice but also given the month's list, so both slices must keep
   * compatible shapes.
   */
  list: ReturnType<typeof useSliceList<'dayOrderReducer'>>['list']
}

function PeriodOrderList({ title, list }: PeriodOrderListProps) {
  // The detail page gets just the order's id, not the order held in the list.
  const [, { navigation }] = useScreen({})
  return (
    <Page title={title}>
      <RefreshListView
        {...list}
        renderItem={(order) => (
          <PeriodOrderCard order={order} open={() => navigation.push('FinanceOrderDetail', { orderId: order.id })} />
        )}
      />
    </Page>
  )
}

/**
 * A total of 0 is left blank just like a missing one, and the amount carries no sign for its
 * direction. The payee and the organisation take the free width and are cut to one line, so that a
 * long name doesn't push the amount or the time out of the card.
 */
const PeriodOrderCard = ({ order, open }: { order: Order; open: () => void }) => (
  <PressRow style={styles.card} onPress={open}>
    <Text style={styles.small}>{order.orderNo}</Text>
    <View style={styles.line}>
      <Text style={styles.payee} numberOfLines={1}>
        {order.payee}
      </Text>
      <Text style={styles.amount}>{order.totalAmount ? toThousands(order.totalAmount) : ''}</Text>
    </View>
    <View style={styles.line}>
      <Text style={[styles.small, styles.org]} numberOfLines={1}>
        {order.org}
      </Text>
      <Text style={styles.small}>{Tool.getDate(order.createTime, 'yyyy-MM-dd hh:mm:ss')}</Text>
    </View>
  </PressRow>
)

const styles = StyleSheet.create({
  card: { gap: 6, marginTop: 10, marginHorizontal: 10, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  org: { flex: 1 },
  payee: { flex: 1, fontSize: 16, lineHeight: 24, color: Color.blackText },
  amount: { ...bold, fontSize: 18, lineHeight: 24, color: Color.themeColor },
})
