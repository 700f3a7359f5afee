import type { Ref } from 'react'
import { NoticePopup } from './NoticePopup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'

/** Warns when a form's payment is no longer to be written off against invoices. */
export const WriteOffCautionModal = ({ ref }: { ref?: Ref<PopupHandle> }) => (
  <NoticePopup
    ref={ref}
    rules={popupRules.WriteOffCautionModal}
    title="注意"
    text="请确定无法取得发票或无需发票再取消核销"
    button="我已了解"
  />
)
