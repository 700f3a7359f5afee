/*
 * Lists phone numbers in a popup and reports the chosen one to its owner. The numbers given to
 * show land in state through usePopup, and the rows are drawn from there. A press on a number
 * hides the sheet first and calls selectItem after it; the cancel row just hides, so the owner
 * hears nothing.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ActionRows } from '@/attachment/ActionRows'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'

export interface PhoneChoiceSheetHandle {
  show(phones: string[]): void
  hide(): void
}

interface PhoneChoiceSheetProps {
  ref?: Ref<PhoneChoiceSheetHandle>
  selectItem: (phone: string) => void
}

/** Asks which of several numbers is called. */
export function PhoneChoiceSheet({ ref, selectItem }: PhoneChoiceSheetProps) {
  const [phones, setPhones] = useState<string[]>([])
  // The gap to the bottom edge: a bottom space of 34 gives a margin of 44.
  const bottom = useBottomSpace() + 10
  const { popup, hide } = usePopup(ref, setPhones)
  const choose = (phone: string) => {
    hide()
    // The owner gets the number 100 ms after the hide call and not within the press, so the sheet
    // is already on its way out when selectItem acts.
    setTimeout(() => selectItem(phone), 100)
  }
  return (
    <Popup ref={popup} {...popupRules.PhoneChoiceSheet}>
      <View style={[styles.sheet, { marginBottom: bottom }]}>
        <ScrollView style={styles.rows}>
          <ActionRows rows={phones.map((phone) => [phone, () => choose(phone)])} />
        </ScrollView>
        <ActionRows rows={[['取消', hide]]} strong />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { marginHorizontal: 15, gap: 8 },
  // Five of them are in sight.
  rows: { flexGrow: 0, maxHeight: 300, borderRadius: 14 },
})
