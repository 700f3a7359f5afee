/*
 * Drives the running app by the texts on its screen and checks how stacked pop-ups behave: what
 * they hide, what the back key closes, what the keyboard lifts and what is drawn on top. One app,
 * started by `runsApp`, serves all the tests, so each of them resets it to a single page through
 * `opened`, directly or by way of `payOrder`. The `errors` list lasts as long as the app, so
 * `faults` also reports complaints from earlier tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native/pure'
import { DeviceEventEmitter, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native'
import { openRoute } from '@/screen/navigation'
import { allDrawn, errors, opened, runsApp, settled, undrawable } from './runApp'

runsApp('13800000001')

const comes = (text: string) => screen.findByText(text)
/**
 * Hidden elements count here, because a page or pop-up that is merely covered by another would
 * otherwise pass as closed.
 */
const goes = (text: string) =>
  waitFor(() => expect(screen.queryByText(text, { includeHiddenElements: true })).toBeNull())
const press = async (text: string) => {
  fireEvent.press(await comes(text))
  await settled()
}
/**
 * The texts keep the drawing order from below to above, so a greater index means that a text is
 * drawn later.
 */
const texts = () => allDrawn().flatMap(([drawn]) => (typeof drawn === 'string' ? [drawn] : []))
const faults = () => [...errors, ...allDrawn().flatMap(undrawable)]

/** Asks the service beside the pages: the end of a request hides the progress mark. */
async function asked<Reply>(call: () => Promise<Reply>): Promise<Reply> {
  let reply: Reply
  await act(async () => {
    reply = await call()
  })
  return reply!
}

/** Opens an order that waits for its payment, and the first question about it. */
async function payOrder() {
  const { Api } = await import('@/service/Api')
  const { data } = await asked(() => Api.getFinaceDealingOrderList({ pageNum: 1, pageSize: 20 }))
  await opened('AccountSafety')
  // Takes the first order of the page that can be paid; without one among the first 20, the test
  // fails here.
  const { id: orderId } = data!.list!.find(({ action }) => action === 'EXPENSE')!
  await act(async () => void openRoute('FinanceOrderDetail', { orderId }))
  await press('立即付款')
  await comes('请选择支付方式')
}

test('an order is paid from one pop-up to the next; what is behind them is out of reach', async () => {
  await payOrder()
  // This query passes over hidden elements: the page still exists behind the pop-up but can't be
  // reached, and it comes back once both pop-ups are gone.
  expect(screen.queryByText('订单详情')).toBeNull()
  await press('其他支付渠道')
  await comes('其他渠道支付')
  await goes('请选择支付方式')
  expect(faults()).toEqual([])
  await press('取消')
  await goes('其他渠道支付')
  await comes('订单详情')
})

test('an order of a document is closed from one pop-up to the next', async () => {
  const { Api } = await import('@/service/Api')
  const waiting = { pageNum: 1, pageSize: 20, templateId: '', keyword: '', status: 'DEALING' }
  const { data } = await asked(() => Api.getOrderCenterList(waiting))
  await opened('BillDetailPage', { id: data!.list![0].id, pushType: 'PUSH_ORDER' })
  await press('处理')
  await press('关闭订单')
  await screen.findByPlaceholderText('请输入拒绝原因')
  expect(faults()).toEqual([])
})

/**
 * React Native's `BackHandler` listens for this event, so emitting it stands for a press of the
 * key.
 */
const back = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'))

if (Platform.OS === 'android')
  test('the back key closes one pop-up at a time, and never the page behind it', async () => {
    await payOrder()
    await press('其他支付渠道')
    await press('付款账户')
    // The confirm buttons are counted with the hidden ones, so that a covered pop-up counts too: 2
    // with both open, 1 after the first back.
    const buttons = () => screen.getAllByText('确定', { includeHiddenElements: true })
    expect(buttons()).toHaveLength(2)
    await back()
    await waitFor(() => expect(buttons()).toHaveLength(1))
    await back()
    await goes('其他渠道支付')
    await comes('订单详情')
    await back()
    await goes('订单详情')
  })

if (Platform.OS === 'android')
  test('a page that opens under a dialog of the app leaves it the back key', async () => {
    await opened('AccountSafety')
    await act(async () => globalThis.LoginOutView.show())
    // Serves as a probe: leaving the page by the back key calls it, so no call means that the key
    // never got to the page.
    const selectType = jest.fn()
    await act(async () => void openRoute('SelectStampType', { selectedTypes: [], selectType }))
    await screen.findByText('印章类型', { includeHiddenElements: true })
    await back()
    await comes(' 立即登录 ')
    expect(selectType).not.toHaveBeenCalled()
    await act(async () => globalThis.LoginOutView.hide())
    await goes(' 立即登录 ')
    await back()
    expect(selectType).toHaveBeenCalled()
  })

test('the keyboard lifts the pop-up in which somebody types, not the page behind', async () => {
  await payOrder()
  // `KeyboardAvoidingView` takes its layout event and its padding on the `View` that it draws,
  // hence the search one step further down.
  const frames = screen.UNSAFE_getAllByType(KeyboardAvoidingView).map((each) => each.findByType(View))
  const layout = { x: 0, y: 0, width: 375, height: 812 }
  // The top of the keyboard at 512 covers the lower 300 of a frame that is 812 high.
  const keyboard = { endCoordinates: { screenX: 0, screenY: 512, width: 375, height: 300 } }
  await act(async () => {
    // The frames need a layout first, since the padding is worked out from their place and height.
    // `persist` is there because the component calls it on the event.
    for (const frame of frames) fireEvent(frame, 'layout', { nativeEvent: { layout }, persist() {} })
    DeviceEventEmitter.emit(Platform.OS === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow', keyboard)
  })
  // Of the last two frames, the later one belongs to the pop-up and gets 812 - 512 = 300; the one
  // before it stays at 0.
  const lifted = frames.slice(-2).map(({ props }) => StyleSheet.flatten(props.style).paddingBottom)
  expect(lifted).toEqual([0, 300])
})

test('what the app says lies over an open pop-up, and its own dialogs over that of a page', async () => {
  await payOrder()
  const { Tool } = await import('@/service/Tool')
  await act(async () => {
    Tool.showToast('网络不好')
    Tool.showHud()
  })
  await comes('网络不好')
  expect(screen.queryByLabelText('加载中')).not.toBeNull()
  expect(texts().indexOf('网络不好')).toBeGreaterThan(texts().indexOf('请选择支付方式'))
  await act(async () => Tool.hideHud())

  await act(async () => globalThis.LoginOutView.show())
  await comes(' 立即登录 ')
  expect(screen.queryByText('请选择支付方式')).toBeNull()
  // The pop-up is hidden from queries, yet still drawn below the dialog, which is why it shows
  // again after `hide`.
  expect(texts().indexOf(' 立即登录 ')).toBeGreaterThan(texts().indexOf('请选择支付方式'))
  expect(faults()).toEqual([])
  await act(async () => globalThis.LoginOutView.hide())
  await comes('请选择支付方式')
})
