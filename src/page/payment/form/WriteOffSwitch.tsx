import { useRef } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { WriteOffCautionModal } from '@/component/popup/WriteOffCautionModal'
import { SwitchRow } from '@/component/row/SwitchRow'

/** Whether the money has to be written off against invoices later. Who turns it off is warned. */
export function WriteOffSwitch({ value, change }: { value: boolean; change: (value: boolean) => void }) {
  const caution = useRef<PopupHandle>(null)
  const turn = (isOn: boolean) => {
    change(isOn)
    if (!isOn) caution.current?.show()
  }
  return (
    <>
      <SwitchRow name="是否需要核销" value={value} change={turn} />
      <WriteOffCautionModal ref={caution} />
    </>
  )
}
