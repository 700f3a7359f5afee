/*
 * Warns that a removed employee cannot enter the company again, and offers two ways to go on:
 * removing and marking as left, or removing only. It just reports the choice, while the request
 * and the messages about its result are the owner's part.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { Color } from '@/service/Color'
import { PillButton } from './PillButton'

interface RemovalPopupProps {
  ref: Ref<PopupHandle>
  close: () => void
  /**
   * Gets true for marking as left and false for keeping the employment state. Neither button
   * closes the pop-up, so the owner has to do that once the request is through.
   */
  remove: (hasLeft: boolean) => void
}

/** Asks whether somebody who is removed has also left the company. */
export const RemovalPopup = ({ ref, close, remove }: RemovalPopupProps) => {
  const { width } = useWindowDimensions()
  return (
    <Popup ref={ref} {...popupRules.RemovalPopup}>
      <ClosableCard width={width - 98} close={close}>
        <Text style={styles.text}>
          确定移除该员工吗？移除员工后，该员工无法再次进入本企业，但所产生的数据将会保留。
        </Text>
        <View style={styles.buttons}>
          <PillButton title="移除并标记离职" onPress={() => remove(true)} />
          <PillButton title="仅移除(保留在职)" outlined onPress={() => remove(false)} />
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  text: { marginTop: 28, marginHorizontal: 22, fontSize: 15, lineHeight: 23, color: Color.text },
  buttons: { alignSelf: 'stretch', gap: 12, marginVertical: 24, marginHorizontal: 25 },
})
