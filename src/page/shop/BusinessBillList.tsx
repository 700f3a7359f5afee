/*
 * Shows the invoicing details kept in the shopProductBillListReducer slice, each with buttons to
 * edit, delete or make it the default. Loading and footer changes go through the actions handed to
 * useSliceList, and the event productBillListChanged, sent after saving, makes the list load
 * again. Deleting and choosing a default don't send that event, so they are given the reload
 * directly. A press on the details themselves hands them to the opener.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { PressRow } from '@/component/base/PressArea'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { confirm } from '@/screen/forms'
import { useSliceList } from '@/screen/lists'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { BillingInfo } from '@/service/endpoints/shopApi'
import { deleteBilling, getProductBillList, makeBillingDefault, setProductBillListFooter } from './BillingActions'
import { BillingRows } from './BillingRows'
import { billingType } from './billingTypes'
import type { ShopRoutes } from './routes'

/** For whom invoices can be made out. Opened from an order, a press chooses the details. */
export function BusinessBillList() {
  // The screen has no state of its own, hence the empty object: the rows are in the store.
  const [, { params, navigation, dispatch }] = useScreen<object, ShopRoutes['BusinessBillList']>({})
  // The event name must stay the same as the one emitted in BillingActions, or the list no longer
  // notices what the form saved.
  const { list, reload } = useSliceList('shopProductBillListReducer', {
    load: getProductBillList,
    footer: setProductBillListFooter,
    reloadOn: ['productBillListChanged'],
  })
  // Without getBillingData in the params a press only goes back. With it, the opener gets the
  // details before this page leaves.
  const choose = (billing: BillingInfo) => {
    params?.getBillingData?.(billing)
    navigation.goBack()
  }
  return (
    <Page
      title="开票信息"
      bottom={<WideButton title="新增开票信息" onPress={() => navigation.push('BusinessBillAdd')} />}
    >
      <RefreshListView
        {...list}
        renderItem={(billing) => (
          <View style={styles.card}>
            <PressRow onPress={() => choose(billing)}>
              <BillingRows billing={billing} type={billingType(billing.type)} phoneName="联系电哈" />
            </PressRow>
            <View style={styles.buttons}>
              <CardButton title="编辑" press={() => navigation.push('BusinessBillEdit', { billInfo: billing })} />
              <CardButton
                title="删除"
                color={Color.red}
                press={() =>
                  confirm('确定删除这项发票信息？', () => dispatch(deleteBilling(billing.id, () => unseen(reload))))
                }
              />
              {billing.isDefault ? (
                <TextButton
                  title="默认"
                  disabled
                  onPress={() => {}}
                  bgStyle={[styles.button, styles.chosen]}
                  textStyle={styles.light}
                />
              ) : (
                <CardButton title="设为默认" press={() => dispatch(makeBillingDefault(billing.id, reload))} />
              )}
            </View>
          </View>
        )}
      />
    </Page>
  )
}

/**
 * Without a color the button takes the theme color; deleting passes red.
 */
interface CardButtonProps {
  title: string
  color?: string
  press: () => void
}

/**
 * One color serves for both border and title. It stands last in each style array, after the shared
 * shape, so that it takes effect.
 */
const CardButton = ({ title, color = Color.themeColor, press }: CardButtonProps) => (
  <TextButton
    title={title}
    onPress={press}
    hitSlop={6}
    bgStyle={[styles.button, { borderColor: color }]}
    textStyle={[styles.title, { color }]}
  />
)

/**
 * chosen must follow button in the array: it fills the disabled default button and gives the
 * border the same grey, so that no outline shows, and light makes its title white.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, padding: 12 },
  button: { minWidth: 70, height: 30, paddingHorizontal: 12, borderWidth: 1, borderRadius: 15 },
  title: { fontSize: 13 },
  chosen: { borderColor: '#b4b8c2', backgroundColor: '#b4b8c2' },
  light: { fontSize: 13, color: 'white' },
})
