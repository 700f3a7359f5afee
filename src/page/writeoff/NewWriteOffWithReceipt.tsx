/*
 * Shows an existing invoice read-only and collects only the orders, the approval choice and a
 * remark for it. The invoice from the route parameters becomes part of the form state once, and
 * the shared form and createWriteOff take over from there. The documents already stored with the
 * invoice are sent as the files, so there is no uploader here.
 */
import { AttachmentGrid } from '@/attachment/AttachmentGrid'
import { storedItems } from '@/attachment/files'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { QuotaInvoiceForm } from '@/page/invoice/wizard/invoiceForms'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { dayOf } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { showMore } from './invoiceHandle'
import type { WriteOffRoutes } from './routes'
import { newPick, propertyOf } from './writeOff'
import type { WriteOffPick } from './writeOff'
import { createWriteOff, repeatApproval } from './WriteOffActions'
import { orderChecks, WriteOffForm } from './WriteOffForm'

type Params = WriteOffRoutes['NewWriteOffWithReceipt']

/** Writes orders off against an invoice that is there already and stays as it is. */
export function NewWriteOffWithReceipt() {
  // The property is worked out by propertyOf up front because this page has no row to choose it,
  // and the shared form refuses to open the order list without one.
  const [{ receipt }, screen] = useScreen<WriteOffPick, Params>(
    ({ invoiceData }) => newPick({ ...invoiceData, property: propertyOf(invoiceData) }),
    repeatApproval,
  )
  const submit = useOnce(async () => {
    const { state } = screen
    if (!passes(orderChecks(state))) return
    // The promise is awaited so that useOnce covers the whole request and not just its start.
    await screen.dispatch(createWriteOff(screen, state, storedItems(state.receipt.documents)))
  })
  return (
    <WriteOffForm
      screen={screen}
      title="新增核销单"
      invoice={
        <>
          <FormRow name="发票类型" isRequest value={StatusTool.getInvoiceType(receipt.type)} />
          <QuotaInvoiceForm readonly receipt={{ ...receipt, billingDate: dayOf(receipt) }} />
          <FormRow name="所属项目" value={receipt.proj || '无'} />
          <AttachmentGrid documents={receipt.documents} />
        </>
      }
      remark={
        <TextInputRow name="备注" words placeHolder="请输入" onChangeText={(remark) => screen.setState({ remark })} />
      }
      more={['查看更多信息', () => showMore(screen)]}
      submit={submit}
    />
  )
}
