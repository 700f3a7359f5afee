/*
 * Asks for confirmation before an order is produced for a bill. The caller opens it with the
 * bill's id, which is held until the user agrees; closing the card produces nothing.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { GradientButton } from '@/component/base/GradientButton'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'

export interface EarlySettlementPopupHandle {
  show(id: Id): void
  hide(): void
}

interface EarlySettlementPopupProps {
  ref?: Ref<EarlySettlementPopupHandle>
  produceOrder: (id: Id) => void
}

/** Asks before a bill is settled ahead of its day. */
export function EarlySettlementPopup({ ref, produceOrder }: EarlySettlementPopupProps) {
  // The bill of the latest opening; undefined until the popup has been shown once.
  const [bill, setBill] = useState<Id>()
  // The id given to show arrives in setBill, so each opening replaces the bill before.
  const { popup, hide } = usePopup(ref, setBill)
  const agree = () => {
    // Closes before the order is requested, so the question is gone while the request runs.
    hide()
    // Skips a missing id, including the 0 that BillingDetail uses when it has no bill.
    if (bill) produceOrder(bill)
  }
  return (
    <Popup ref={popup} {...popupRules.EarlySettlementPopup}>
      <ClosableCard width={useWindowDimensions().width - 100} close={hide}>
        <Text style={styles.text}>{'立即生成订单会提前进入结算\n程序确定要提前结算吗？'}</Text>
        <GradientButton title="确定" onPress={agree} style={styles.button} />
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  text: {
    marginVertical: 36,
    marginHorizontal: 20,
    fontSize: 16,
    lineHeight: 26,
    textAlign: 'center',
    color: Color.rowText,
  },
  button: { marginBottom: 28 },
})
