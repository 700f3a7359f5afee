/*
 * Offers the two ways to end an application below its details. Entering an invoice pushes
 * NewMineReceipt; refusing opens the reason dialog through a ref, and the confirmed reason goes to
 * getInvoiceApplyReject with the application's id and this screen.
 */
import { useRef } from 'react'
import { ButtonPair } from '@/component/base/ButtonPair'
import { getInvoiceApplyReject } from '@/page/receipt/InvoiceFolderActions'
import { useScreen } from '@/screen/useScreen'
import { ApplicationPage } from './ApplicationPage'
import { RejectReasonDialog } from './RejectReasonDialog'
import type { RejectReasonDialogHandle } from './RejectReasonDialog'
import type { InvoiceManageRoutes } from './routes'

/** A colleague's application: finance staff enter the invoice that they have issued, or say why there is none. */
export function InvoiceApplyManagerDetail() {
  const [, screen] = useScreen<object, InvoiceManageRoutes['InvoiceApplyManagerDetail']>({})
  const dialog = useRef<RejectReasonDialogHandle>(null)
  const { receiptData } = screen.params
  const { id } = receiptData
  // The receipt form is handed the application's id, not its data, together with this page's name
  // as the place it was opened from.
  const issue = () =>
    screen.navigation.push('NewMineReceipt', { isContinueAdd: false, id, routeName: 'InvoiceApplyManagerDetail' })
  return (
    <ApplicationPage
      listed={receiptData}
      actions={
        <ButtonPair
          other={['拒绝开票', () => dialog.current?.show('是否拒绝开票申请？', true)]}
          main={['录入销项票', issue]}
        />
      }
    >
      <RejectReasonDialog
        ref={dialog}
        compareReason={(reason) => screen.dispatch(getInvoiceApplyReject(id, reason, screen))}
      />
    </ApplicationPage>
  )
}
