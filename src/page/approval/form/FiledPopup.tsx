import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import type { Binds, Screen } from '@/screen/useScreen'

/** What `documentSubmitted` opens. */
export interface FiledParts {
  submitSucMenu: TextPopupHandle
}

/** Tells that the form's document is filed, then shows it in "我的申请". */
export const FiledPopup = ({ screen }: { screen: Pick<Screen, 'navigation'> & Binds<FiledParts> }) => (
  <SubmitSuccessPopup
    ref={screen.part('submitSucMenu')}
    backWithSuc={() => screen.navigation.navigate('Approval', { mineApply: true })}
  />
)
