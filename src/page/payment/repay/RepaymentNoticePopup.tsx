/*
 * Shows a success card after a repayment was filed; its button closes the popup and then calls
 * backWithSuc.
 */
import type { Ref } from 'react'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { SuccessCard } from '@/component/popup/SuccessCard'
import { usePopup } from '@/component/popup/usePopup'

/** Tells what has to follow a repayment: the money goes to the finance staff. */
export function RepaymentNoticePopup({ ref, backWithSuc }: { ref?: Ref<PopupHandle>; backWithSuc: () => void }) {
  const { popup, hide } = usePopup(ref)
  // The popup is hidden before the caller leaves the page that holds it.
  const read = () => {
    hide()
    backWithSuc()
  }
  return (
    <Popup ref={popup} {...popupRules.RepaymentNoticePopup}>
      <SuccessCard
        text="提交还款单后，请将相应的款项交还给财务部门，等待财务部门确认即可。"
        button="我已经了解"
        press={read}
      />
    </Popup>
  )
}
