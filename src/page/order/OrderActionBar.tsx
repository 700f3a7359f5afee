/*
 * Decides from the user's rights and the order's direction and status which buttons stand below an
 * order, if there are any. The cases are tried in turn: collecting, paying, then urging by the one
 * who filed the document. The bar does none of this itself; each press calls a callback of the
 * page. Through the ref the time of a new urge comes back in, and the wait starts from it.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { isSame } from '@/page/approval/standing'
import { useUrgeWait } from '@/page/approval/useUrgeWait'
import { useUser, useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Order } from '@/service/endpoints/orderApi'

export interface OrderActionBarHandle {
  /** The payment was urged at this time: the next urge has to wait for an hour. */
  setLastRemindTime(time: number): void
}

interface OrderActionBarProps {
  ref?: Ref<OrderActionBarHandle>
  detailData: Order
  isNoCompare?: boolean
  refuseAlert: () => void
  poundageAlter: () => void
  delayAlert: () => void
  nowPayment: () => void
  urgePayment: () => void
}

const { Order_DEALING, Order_FAIL, Order_INCOME, Order_EXPENSE } = Constants

/** Finance staff collect, pay, postpone or close an order that waits; whoever filed its document urges the payment. */
export function OrderActionBar({ ref, detailData, isNoCompare = false, ...ways }: OrderActionBarProps) {
  // Begins with the time of the last urge that the order carries, and returns the button's title,
  // whether the wait is still on, and the setter. It has to be called before the branches, even
  // for finance staff who get no urge button, because hooks must run in the same order at each
  // render.
  const { title, waits, setLastRemindTime } = useUrgeWait(detailData.remindTime, '催付')
  // Gives the ref just the setter, so an urge can start the wait without the order being loaded
  // again.
  useImperativeHandle(ref, () => ({ setLastRemindTime }))
  const userId = useUser().id
  // With `isNoCompare` the right to write orders doesn't count: such a user is treated like
  // anybody else, and can still urge the payment of an order they filed.
  const handles = AuthTool.getWriteAuth(useUserAuthes(), 'order') && !isNoCompare
  const { status, action, creatorId } = detailData
  const waitsForMoney = status === Order_DEALING

  // Income has buttons just while it waits for money. If it failed there is no bar at all, unlike
  // an expense in the next case.
  if (handles && action === Order_INCOME && waitsForMoney) {
    return (
      <View style={styles.bar}>
        <Close onPress={ways.refuseAlert} />
        <TextButton
          title="其他渠道收款"
          onPress={ways.poundageAlter}
          bgStyle={styles.filled}
          textStyle={styles.white}
        />
      </View>
    )
  }
  // A failed payment can be tried again, so Order_FAIL counts here beside Order_DEALING.
  if (handles && action === Order_EXPENSE && (waitsForMoney || status === Order_FAIL)) {
    return (
      <View style={styles.bar}>
        <Close onPress={ways.refuseAlert} />
        <TextButton title="延时提醒" onPress={ways.delayAlert} bgStyle={styles.outlined} textStyle={styles.blue} />
        <TextButton title="立即付款" onPress={ways.nowPayment} bgStyle={styles.filled} textStyle={styles.white} />
      </View>
    )
  }
  // What remains is the urge button, for an expense that waits, seen by its creator without the
  // finance buttons. Finance staff get null here even for orders they filed themselves, as they
  // have the buttons above while there is something to do. A creator gets null once the payment
  // has failed.
  if (handles || !isSame(creatorId, userId) || action !== Order_EXPENSE || !waitsForMoney) return null
  return (
    <View style={styles.bar}>
      <TextButton
        title={title}
        onPress={() => {
          // The button is merely greyed during the wait and can still be pressed, so this check is
          // what holds back a second urge.
          if (!waits) ways.urgePayment()
        }}
        bgStyle={[styles.filled, styles.urge, waits && styles.waiting]}
        textStyle={[styles.white, waits && styles.wait]}
      />
    </View>
  )
}

const Close = ({ onPress }: { onPress: () => void }) => (
  <TextButton title="关闭" onPress={onPress} bgStyle={styles.close} textStyle={styles.grey} />
)

/**
 * Two such buttons take 240, the gaps of the bar 24 and its padding 30: 294 in all beside the
 * close button. On a narrow screen `flexShrink` lets them give way instead of running over the
 * edge.
 */
const button = { width: 120, flexShrink: 1, height: 40, borderRadius: 5 } as const

/**
 * The automatic right margin of `close` takes up the free room, which keeps it at the left and the
 * other buttons at the right. In the arrays above a later style wins, so `waiting` and `wait` have
 * to follow the styles whose colours they replace.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, height: 60, paddingHorizontal: 15 },
  close: { height: 40, paddingHorizontal: 10, marginRight: 'auto' },
  filled: { ...button, backgroundColor: Color.themeColor },
  outlined: { ...button, borderWidth: 1, borderColor: Color.themeColor },
  urge: { flex: 1 },
  waiting: { backgroundColor: '#e5e5e5' },
  white: { ...bold, fontSize: 15, color: 'white' },
  wait: { color: Color.grayText },
  blue: { ...bold, fontSize: 15, color: Color.themeColor },
  grey: { fontSize: 15, color: Color.grayText },
})
