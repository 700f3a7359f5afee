import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'

const ways = ['Fenvora支付', '其他渠道支付', '关闭订单']

interface OrderHandlePopupProps {
  ref?: Ref<PopupHandle>
  /** 0: pay through the app's own channel, 1: through others, 2: close the order. */
  orderOperation: (choice: number) => void
}

/** Asks what becomes of an order that waits. */
export function OrderHandlePopup({ ref, orderOperation }: OrderHandlePopupProps) {
  const { popup, hide } = usePopup(ref)
  const choose = (choice: number) => () => {
    hide()
    orderOperation(choice)
  }
  return (
    <Popup ref={popup} {...popupRules.OrderHandlePopup}>
      <ClosableCard width={(useWindowDimensions().width * 11) / 15} close={hide}>
        <View style={styles.ways}>
          {ways.map((title, choice) => (
            <TextButton
              key={title}
              title={title}
              onPress={choose(choice)}
              bgStyle={[styles.way, choice === 0 && styles.first]}
              textStyle={[styles.title, choice === 0 && styles.firstTitle]}
            />
          ))}
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  ways: { alignSelf: 'stretch', gap: 16, paddingVertical: 36, paddingHorizontal: 30 },
  way: { height: 45, borderWidth: 1, borderColor: Color.themeColor, borderRadius: 8 },
  first: { backgroundColor: Color.themeColor },
  title: { ...bold, fontSize: 16, color: Color.themeColor },
  firstTitle: { color: 'white' },
})
