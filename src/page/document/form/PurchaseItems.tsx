/*
 * Keeps the list of goods bought for an entry, with a page to fill in one item and another to read
 * it. The list page holds the items and reports each change to its opener through selectDetail.
 * The fill-in page never touches that list: it calls addProductDetail from its params, and the
 * list page then replaces or appends. Items are told apart by position alone.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { BoundedCalendarPicker } from '@/component/calendar/BoundedCalendarPicker'
import type { BoundedCalendarPickerHandle } from '@/component/calendar/BoundedCalendarPicker'
import { SwipeRow } from '@/component/list/SwipeRow'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { guardPresses } from '@/platform/pressGuard'
import { confirm, confirmLeave, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { PurchaseApplyItem } from '@/service/endpoints/tradeApi'
import { moneyOrNothing, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { DocumentRoutes } from '../routes'

/** The things bought for daily use that an entry is made of. */
export function PurchaseDailyList() {
  const [{ items }, screen] = useScreen(({ productList = [] }: DocumentRoutes['PurchaseDailyList']) => ({
    items: productList as readonly PurchaseApplyItem[],
  }))
  // Without isEdit the list can only be read: there is no button to add, no delete action, and a
  // press opens the detail page instead of the form.
  const { isEdit = false, selectDetail } = screen.params
  // Every change must pass through here, so that the list on screen and the one the opener holds
  // stay alike. The opener gets an array of its own.
  const change = (items: readonly PurchaseApplyItem[]) => {
    screen.setState({ items })
    selectDetail?.([...items])
  }
  // Called without an item it opens a blank form, and isEdit is then false.
  const open = (item?: PurchaseApplyItem, index?: number) =>
    screen.navigation.push('AddProductDetail', {
      isEdit: !!item,
      item,
      index,
      // Reads the items anew on each call, since the form can save several in a row and each has
      // to build on the last. With items A, B and C, index 1 and replaces set, the result is A,
      // saved, C; without replaces, saved goes after C and the index plays no part.
      addProductDetail(saved, index, replaces) {
        const { items } = screen.state
        change(replaces ? items.map((old, place) => (place === index ? saved : old)) : [...items, saved])
      },
    })
  // The item is found by its position, and the list is read only after the user agrees.
  const remove = (index: number) =>
    confirm('确定删除该条目吗？', () => change(screen.state.items.filter((_, place) => place !== index)))
  return (
    <Page white title="日常采购" scrolls bottom={isEdit && <WideButton title="新增商品" onPress={() => open()} />}>
      {items.map((item, index) => (
        <SwipeRow
          key={index}
          name={item.specification}
          actions={isEdit ? [{ title: '删除', press: () => remove(index) }] : undefined}
          onPress={() => (isEdit ? open(item, index) : screen.navigation.push('ProductDetail', { item }))}
        >
          <ProductCard item={item} />
        </SwipeRow>
      ))}
      {!items.length && <EmptyView text="暂无商品信息" style={styles.none} />}
    </Page>
  )
}

const ProductCard = ({ item }: { item: PurchaseApplyItem }) => (
  <View style={styles.card}>
    <Text style={styles.name}>{item.specification}</Text>
    <Text style={styles.amount}>{toDecimal2(item.totalPrice)}</Text>
    {!!item.remark && <Text style={styles.remark}>{item.remark}</Text>}
  </View>
)

/**
 * The text fields of the form in their empty state. The fields that take and text accept are
 * derived from it, and it clears the form between two items.
 */
const blank = {
  specification: '',
  totalPrice: '',
  quantity: '',
  unit: '',
  price: '',
  brand: '',
  supplier: '',
  remark: '',
}
/**
 * A null day means that no date is chosen. isEdit is copied from the params because it changes
 * while the page is open, and turn counts the items saved with the button that goes on.
 */
type Product = typeof blank & { day: number | null; isEdit: boolean; turn: number }

/** Fills in one thing that was bought, or several one after the other. */
export function AddProductDetail() {
  const days = useRef<BoundedCalendarPickerHandle>(null)
  // The stored numbers become text for the inputs. A quantity of 0 or none shows as an empty
  // field, and a missing day becomes today.
  const [state, screen] = useScreen<Product, DocumentRoutes['AddProductDetail']>(({ isEdit = false, item }) => {
    const form = { ...blank, day: Date.now(), isEdit, turn: 0 }
    if (!isEdit || !item) return form
    const { quantity, totalPrice, price, day, id: _, ...texts } = item
    return {
      ...form,
      ...texts,
      day: day || Date.now(),
      quantity: quantity ? String(quantity) : '',
      totalPrice: moneyOrNothing(totalPrice),
      price: moneyOrNothing(price),
    }
  })
  const { day, turn } = state
  // Hands the item over only if name, amount and date are there, and tells the callers whether it
  // did. A name of mere spaces fails, but a valid one is passed on untrimmed. The index falls back
  // to 0, which matters only when an item is replaced.
  const save = () => {
    const { isEdit, day, turn: _, ...texts } = screen.state
    const isReady = passes([
      [!texts.specification.trim(), '请输入商品名或用途'],
      [!texts.totalPrice, '请输入金额'],
      [!day, '请选择日期'],
    ])
    // The second test adds no rule of its own; it lets the type checker see that day is a number.
    if (isReady && day) screen.params.addProductDetail({ ...texts, day }, screen.params.index ?? 0, isEdit)
    return isReady
  }
  // Saves, then clears the page for the next item without leaving it.
  const saveAndGoOn = () => {
    if (!save()) return
    // The inputs take their text as defaultValue, which is read only when they mount, so clearing
    // the state would leave the old words on screen. turn is the key of the block around them:
    // going from 0 to 1 mounts them afresh. isEdit becomes false, so after an edited item the next
    // one is appended and does not replace it again. The date has to be chosen anew.
    screen.setState({ ...blank, day: null, isEdit: false, turn: turn + 1 })
    guardPresses()
  }
  // Stays on the page when a check fails, so nothing entered is lost.
  const saveAndClose = () => {
    if (save()) screen.navigation.goBack()
  }
  const take = (field: keyof typeof blank) => (text: string) => screen.setState({ [field]: text })
  // Only the quantity switches words off. The extra props are spread last and can override the
  // ones before them.
  const text = (name: string, field: keyof typeof blank, placeHolder: string, more?: object) => (
    <TextInputRow
      name={name}
      words={field !== 'quantity'}
      placeHolder={placeHolder}
      defaultValue={state[field]}
      onChangeText={take(field)}
      {...more}
    />
  )
  return (
    <Page
      white
      title="新增商品"
      scrolls
      back={() => confirmLeave(screen.navigation.goBack)}
      bottom={
        <>
          <TextButton
            title="保存并新增"
            onPress={afterEditing(saveAndGoOn)}
            bgStyle={styles.more}
            textStyle={styles.moreText}
          />
          <WideButton title="保存" onPress={saveAndClose} />
        </>
      }
    >
      <View key={turn}>
        <View style={styles.block}>
          {text('商品名或用途', 'specification', '如圆珠笔或午餐', { isRequest: true, maxNum: 50 })}
          <AmountInputRow
            name="金额（元）"
            isRequest
            placeHolder="请输入金额"
            defaultValue={state.totalPrice}
            onChangeText={take('totalPrice')}
          />
          <FormRow
            name="日期"
            isRequest
            isArrow
            placeHolder="请选择"
            value={day ? Tool.getDate(day, 'yyyy-MM-dd') : ''}
            edit={() => days.current?.show()}
          />
        </View>
        {text('数量', 'quantity', '请输入商品数量', { keyboardType: 'numeric' })}
        {text('单位', 'unit', '请输入数量单位')}
        <AmountInputRow
          name="单价（元）"
          placeHolder="请输入商品单价"
          defaultValue={state.price}
          onChangeText={take('price')}
        />
        {text('品牌', 'brand', '如惠普')}
        {text('供应商', 'supplier', '如惠普官方商城')}
        {text('备注', 'remark', '请输入备注', { maxNum: 50 })}
      </View>
      <BoundedCalendarPicker
        ref={days}
        date={day}
        selectDate={({ timestamp }) => screen.setState({ day: timestamp })}
        clearDate={() => screen.setState({ day: null })}
      />
    </Page>
  )
}

/** One thing that was bought. */
export function ProductDetail() {
  // Shows the item from the params without any state of its own; no row has an edit handler.
  const [, { params }] = useScreen<object, DocumentRoutes['ProductDetail']>({})
  const { item } = params
  return (
    <Page white title="商品详情" scrolls>
      <View style={styles.block}>
        <FormRow name="商品名或用途" isRequest value={item.specification} />
        <FormRow name="金额（元）" isRequest value={toDecimal2(item.totalPrice)} />
        <FormRow name="日期" isRequest value={Tool.getDate(item.day || Date.now(), 'yyyy-MM-dd')} />
      </View>
      <FormRow name="数量" value={item.quantity} />
      <FormRow name="单位" value={item.unit} />
      <FormRow name="单价（元）" value={toDecimal2(item.price)} />
      <FormRow name="品牌" value={item.brand} />
      <FormRow name="供应商" value={item.supplier} />
      <FormRow name="备注" value={item.remark} />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
  none: { flex: 1, marginTop: 120 },
  card: {
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
  },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.rowText },
  amount: { ...bold, fontSize: 20, lineHeight: 27, color: Color.blackText },
  remark: { fontSize: 13, lineHeight: 20, color: '#767676' },
  more: {
    flexGrow: 1,
    height: 45,
    marginLeft: 15,
    marginVertical: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: Color.themeColor,
  },
  moreText: { fontSize: 17, color: Color.themeColor },
})
