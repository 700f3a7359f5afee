/*
 * Gathers an address, invoicing details, a date and a remark for goods chosen earlier, and hands
 * them to createOrder. The page state is an OrderForm: start fills it from the route, two requests
 * look for the defaults, and the choosers, the calendar and the remark row write the rest. Two
 * listeners keep the chosen address and invoicing details in step with news about those records.
 * Pressing the order button dispatches only once both are present, and createOrder then reads
 * goods, date and remark from screen.state.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { CalendarPicker } from '@/component/calendar/CalendarPicker'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { passes, preset } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import type { BillingInfo } from '@/service/endpoints/shopApi'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { getDefaultAddress } from './AddressActions'
import { BillingRows } from './BillingRows'
import { DefaultTag } from './DefaultTag'
import { Goods, GoodsPrice } from './Goods'
import type { ShopRoutes } from './routes'
import { createOrder, getBillIsDefault } from './ShopActions'
import type { OrderForm } from './ShopActions'
import { ShopTotalBar } from './ShopTotalBar'

/**
 * Opened without parameters, the page has no goods and a total of 0. The date starts as the
 * present moment in milliseconds. The total is for display: createOrder does not send it.
 */
const start = ({ productArray = [], totalPrice = 0 }: ShopRoutes['CheckOrderPage'] = {}): OrderForm => ({
  productArray,
  totalPrice,
  date: Date.now(),
  addressData: null,
  billingData: null,
  remark: '',
})

/** Follows what becomes of the chosen address or invoicing details on their own pages. */
function follow<Field extends 'addressData' | 'billingData'>(screen: Screen<OrderForm>, field: Field) {
  // The news is JSON text, and empty text is ignored.
  return (news: string) => {
    if (!news) return
    const { deleted, data } = JSON.parse(news) as { deleted: boolean; data: OrderForm[Field] }
    // Read when the news arrives, not when the listener is made, so the comparison is with the
    // present choice.
    const chosen = screen.state[field]
    // With nothing chosen there is nothing to follow; news about a record must not choose it for
    // the user.
    if (!data || !chosen) return
    // Ids are compared as text, so 7 and '7' are the same record. With 7 chosen, news of an edited
    // 7 replaces it and news of its deletion sets null, which brings back the row for adding one.
    // News that 9 is now the default leaves 7 chosen but takes away its default mark.
    if (String(chosen.id) === String(data.id)) screen.setState({ [field]: deleted ? null : data })
    // There is one default at most.
    else if (data.isDefault) screen.setState({ [field]: { ...chosen, isDefault: false } })
  }
}

/** The last page before goods are ordered: where they go, for whom the invoice is, and when. */
export function CheckOrderPage() {
  // The remark is left out here because its row only reports typing; the text stays in the state
  // for createOrder.
  const [{ productArray, totalPrice, date, addressData, billingData }, screen] = useScreen<
    OrderForm,
    ShopRoutes['CheckOrderPage']
  >(start, (page) => {
    // Both requests write through what preset returns instead of the page itself. If the server
    // names no default invoicing details, billingData stays null.
    page.dispatch(getDefaultAddress(preset(page, 'addressData')))
    page.dispatch(getBillIsDefault(preset(page, 'billingData')))
    // Event and field must stay paired: the parsed data is cast to the type of the field, with no
    // check at run time.
    page.listen('Notify_Modify_Check_Address', follow(page, 'addressData'))
    page.listen('Notify_Modify_Check_Billing', follow(page, 'billingData'))
  })
  const calendar = useRef<PopupHandle>(null)
  const { navigation } = screen
  // The list page answers through the callback in its route parameters, which puts the chosen
  // address straight into this page's state. The empty row and the address card both come here.
  const chooseAddress = () =>
    navigation.push('AddressList', { getAddressData: (addressData) => screen.setState({ addressData }) })
  const chooseBilling = () =>
    navigation.push('BusinessBillList', { getBillingData: (billingData) => screen.setState({ billingData }) })
  // Each pair holds the condition that stops the order and the message that belongs to it.
  const order = () => {
    const isWhole = passes([
      [!addressData, '请选择收货地址'],
      [!billingData, '请选择开票信息'],
    ])
    // The non-null assertions rest on the check above. The whole screen goes along because
    // createOrder reads its state, uses it as the form for submitOnce and navigates with it. A
    // cleared date does not stop the order; expectDate is then null.
    if (isWhole) void screen.dispatch(createOrder(addressData!, billingData!, screen))
  }
  return (
    <Page title="填写订单" scrolls bottom={<ShopTotalBar total={totalPrice} button="预定" press={order} />}>
      {addressData ? (
        <AddressCard address={addressData} edit={chooseAddress} />
      ) : (
        <MarkedRow>
          <FormRow name="新增收货地址" isArrow edit={chooseAddress} />
        </MarkedRow>
      )}
      <View style={styles.block}>
        {productArray.map(({ skuId, name, cover, price, quantity, unit }) => (
          <Goods key={skuId} name={name} cover={cover} style={styles.product}>
            <View style={styles.line}>
              <GoodsPrice price={price} />
              <Text style={styles.quantity}>
                x{quantity}
                {unit}
              </Text>
            </View>
          </Goods>
        ))}
      </View>
      <MarkedRow>
        <FormRow
          name="期望收货日期"
          value={Tool.getDate(date, 'yyyy-MM-dd')}
          placeHolder="请选择"
          isArrow
          edit={() => calendar.current?.show()}
        />
      </MarkedRow>
      {billingData ? (
        <BillingBlock billing={billingData} manage={chooseBilling} />
      ) : (
        <MarkedRow>
          <FormRow name="新增开票信息" isArrow edit={chooseBilling} />
        </MarkedRow>
      )}
      <View style={styles.block}>
        <TextAreaRow
          name="备注"
          placeHolder="如定制公司名称或型号颜色要求等"
          onChangeText={(remark) => screen.setState({ remark })}
        />
      </View>
      <CalendarPicker
        ref={calendar}
        date={date}
        selectDate={({ timestamp }) => screen.setState({ date: timestamp })}
        clearDate={() => screen.setState({ date: null })}
      />
    </Page>
  )
}

/** A row behind a short blue bar. */
const MarkedRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.block}>
    {children}
    <View style={styles.mark} />
  </View>
)

/**
 * A missing phone becomes an empty string before it is masked. The tag appears only while
 * isDefault is set, which a listener of the page may take away.
 */
const AddressCard = ({ address, edit }: { address: DeliveryAddress; edit: () => void }) => (
  <PressRow style={[styles.block, styles.address]} onPress={edit}>
    <View style={styles.lines}>
      <View style={styles.region}>
        {address.isDefault && <DefaultTag />}
        <Text style={styles.text}>
          {address.province}
          {address.city}
          {address.county}
        </Text>
      </View>
      <Text style={styles.street}>{address.address}</Text>
      <Text style={styles.text}>
        {address.name} {Tool.maskedPhone(address.phone ?? '')}
      </Text>
    </View>
    <Picture name="right_arrow" width={8} height={13} />
  </PressRow>
)

/**
 * Only the heading reacts to a press; the rows with the details lie outside the PressRow.
 */
const BillingBlock = ({ billing, manage }: { billing: BillingInfo; manage: () => void }) => (
  <View style={styles.block}>
    <PressRow style={styles.head} onPress={manage}>
      <SectionTitle text="开票信息" size={15} style={styles.lines}>
        <Text style={styles.manage}>管理开票信息</Text>
        <Picture name="right_arrow" width={7} height={11} />
      </SectionTitle>
    </PressRow>
    <BillingRows billing={billing} type={StatusTool.getInvoiceType(billing.type)} />
  </View>
)

/**
 * The mark is positioned absolutely, so it takes no room from the row it sits on. It is drawn
 * after the children and therefore lies over them.
 */
const styles = StyleSheet.create({
  block: { marginTop: 8, backgroundColor: 'white' },
  mark: {
    position: 'absolute',
    left: 12,
    top: 18,
    width: 3,
    height: 14,
    borderRadius: 1.5,
    backgroundColor: Color.themeColor,
  },
  address: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  lines: { flex: 1, gap: 4 },
  region: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { fontSize: 13, lineHeight: 19, color: Color.grayText },
  street: { ...bold, fontSize: 17, lineHeight: 24, color: Color.text },
  product: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  quantity: { fontSize: 14, color: Color.grayText },
  head: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 14 },
  manage: { fontSize: 13, color: Color.quietGray },
})
