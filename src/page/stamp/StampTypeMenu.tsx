/*
 * A popup sheet in which the user ticks seals. The form opens it through its ref with the seals it
 * holds; ticks stay in the sheet's own state until confirm passes them to selectStampType, so
 * closing it leaves the form as it was.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { SheetHeader } from '@/component/popup/SheetHeader'
import { usePopup } from '@/component/popup/usePopup'
import { SealRows } from './SealRows'
import { sealNames } from './seals'

export interface StampTypeMenuHandle {
  /** Opens with these seals ticked. */
  show(chosen: readonly string[]): void
  hide(): void
}

interface StampTypeMenuProps {
  ref?: Ref<StampTypeMenuHandle>
  /**
   * Called on confirm alone, with an empty array if nothing is ticked.
   */
  selectStampType: (chosen: string[]) => void
}

/** The seals from which a request chooses. */
export function StampTypeMenu({ ref, selectStampType }: StampTypeMenuProps) {
  const [ticked, setTicked] = useState<string[]>([])
  // Filtering sealNames puts the ticks in their fixed order and drops unknown names: ['合同章', '公章']
  // becomes ['公章', '合同章'].
  const { popup, hide } = usePopup(ref, (chosen) => setTicked(sealNames.filter((name) => chosen.includes(name))))
  const confirm = () => {
    hide()
    selectStampType(ticked)
  }
  return (
    <Popup ref={popup} {...popupRules.StampTypeMenu}>
      <View style={[styles.sheet, { paddingBottom: useBottomSpace() }]}>
        <SheetHeader left="关闭" cancel={hide} confirm={confirm} />
        <SealRows ticked={ticked} change={setTicked} height={50} />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: 'white' },
})
