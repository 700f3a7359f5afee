import type { Ref } from 'react'
import { NoticePopup } from '@/component/popup/NoticePopup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'

/** Warns before a new photo takes the place of all invoices that were entered. */
export const IdentifyAgainPopup = ({ ref, indetifyAgain }: { ref?: Ref<PopupHandle>; indetifyAgain?: () => void }) => (
  <NoticePopup
    ref={ref}
    rules={popupRules.IdentifyAgainPopup}
    picture="submit_fail"
    title="注意"
    text="重新识别会覆盖上次识别的全部数据，如果您只是某些发票信息有误可以直接修改或者移除，未识别的发票您可以点击左下角按钮手动新增"
    textSize={13}
    button="重新识别"
    goOn={indetifyAgain}
  />
)
