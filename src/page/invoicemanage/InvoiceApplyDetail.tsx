/*
 * Gives the application page a button for withdrawing and the question that goes with it. The
 * button only opens the question; its confirmation dispatches the withdrawal, which goes back and
 * refreshes the list on success.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { useScreen } from '@/screen/useScreen'
import { ApplicationPage } from './ApplicationPage'
import { withdrawInvoiceInfoApply } from './CorpInvoiceActions'
import type { InvoiceManageRoutes } from './routes'

/** The user's own application, which can be taken back while it waits. */
export function InvoiceApplyDetail() {
  const [, screen] = useScreen<object, InvoiceManageRoutes['InvoiceApplyDetail']>({})
  const question = useRef<TextPopupHandle>(null)
  const { receiptData } = screen.params
  // Closes the question before the request starts, so it is not left open while the withdrawal
  // runs or after it fails.
  const withdraw = () => {
    question.current?.hide()
    void screen.dispatch(withdrawInvoiceInfoApply(receiptData.id, screen))
  }
  return (
    <ApplicationPage
      listed={receiptData}
      actions={<WideButton title="撤回" onPress={() => question.current?.show()} />}
    >
      <AlertView ref={question} message="是否撤回开票申请？" save={withdraw} />
    </ApplicationPage>
  )
}
