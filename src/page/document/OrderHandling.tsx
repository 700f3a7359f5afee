/*
 * Offers a button under a document whose order is being dealt with, provided the user has write
 * access to orders. The button opens a choice of ways: two lead to the payment page, the third
 * asks for a reason and then closes the order with all its items. The popups work through refs and
 * report back to handle and close.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { WideButton } from '@/component/base/WideButton'
import type { PopupHandle } from '@/component/popup/Popup'
import { CloseOrderPopup } from '@/page/order/CloseOrderPopup'
import { getOrderRefusePay } from '@/page/order/OrderCenterActions'
import { OrderHandlePopup } from '@/page/order/OrderHandlePopup'
import type { Screen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import type { TradeOrder } from '@/service/endpoints/orderApi'
import type { DocumentRoutes } from './routes'

interface OrderHandlingProps {
  screen: Screen<object, DocumentRoutes['BillDetailPage']>
  order?: TradeOrder | null
}

/** Lets finance staff pay or close the order of a document while it waits. */
export function OrderHandling({ screen, order }: OrderHandlingProps) {
  const choice = useRef<PopupHandle>(null)
  const closing = useRef<PopupHandle>(null)
  const bottom = useBottomSpace()
  const mayHandle = AuthTool.getWriteAuth(useUserAuthes(), 'order')
  // Way 2 opens the reason popup and pushes no page. The others go to payment, where isFVRPay is
  // true for way 0 and false for way 1.
  const handle = (way: number) => {
    if (way === 2) closing.current?.show()
    else if (order) screen.navigation.push('OrderPayEntryList', { orderData: order, isFVRPay: way === 0 })
  }
  const close = (reason: string) => {
    // The refusal names every item of the order; an order without an item list sends an empty one.
    const itemIds = order?.items?.map(({ id }) => id) ?? []
    if (order) void screen.dispatch(getOrderRefusePay(order.id, itemIds, reason, screen))
  }
  // Both popups stay mounted outside the condition, so their refs hold even while the bar is
  // hidden.
  return (
    <>
      {mayHandle && order?.status === Constants.Order_DEALING && (
        // White down to the edge of the window, where the page keeps a space free.
        <View style={[styles.bar, { paddingBottom: bottom, marginBottom: -bottom }]}>
          <WideButton title="处理" onPress={() => choice.current?.show()} />
        </View>
      )}
      <OrderHandlePopup ref={choice} orderOperation={handle} />
      <CloseOrderPopup ref={closing} refusePay={close} />
    </>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white' },
})
