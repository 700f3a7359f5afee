/*
 * Builds a form state from an invoice that may be passed in, lets the user complete it, and files
 * it together with the chosen orders. The invoice rows, the type menu and the photo recognition
 * all work on the same screen state, and submitting reads that state afresh. Attachments are the
 * exception: they stay in the uploader until submit asks for them. Once the state is set up, a
 * default project and the remembered approval choice are filled in separately.
 */
import { useRef } from 'react'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { firstPicture, PhotoPickerSheet } from '@/attachment/PhotoPickerSheet'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { identifyInvoice } from '@/page/invoice/photo/identifyInvoice'
import { WriteOffInvoiceTypeMenu } from '@/page/invoice/wizard/fieldMenus'
import { QuotaInvoiceForm } from '@/page/invoice/wizard/invoiceForms'
import { InvoicePickers } from '@/page/invoice/wizard/InvoicePickers'
import type { InvoicePickersHandle } from '@/page/invoice/wizard/InvoicePickers'
import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { projectFields } from '@/page/payment/form/relation'
import type { ProjectPick } from '@/page/payment/form/relation'
import { getDefaultProject } from '@/page/project/ProjectActions'
import { useOnce, passes, preset } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { dayOf, emptyReceiptItem } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { changeMore, fieldsOf } from './invoiceHandle'
import type { WriteOffRoutes } from './routes'
import { newPick, propertyOf, remainOf } from './writeOff'
import type { WriteOffPick } from './writeOff'
import { createWriteOff, repeatApproval } from './WriteOffActions'
import { orderChecks, WriteOffForm } from './WriteOffForm'

interface State extends WriteOffPick, ProjectPick {
  /** The menu calls some types by other names than the lists. */
  typeName?: string
}

/**
 * The keys have to match the strings given to screen.part in the JSX, since that is how
 * screen.fileItem and screen.pickers come to exist. Both belong to rendered components, so they
 * are read from handlers and not while rendering.
 */
interface Parts {
  fileItem: AttachmentUploaderHandle
  pickers: InvoicePickersHandle
}

/** The invoice is entered anew: one that was handed in only fills the rows. */
function faceOf(invoice?: Receipt): Receipt {
  // Starting from an empty receipt keeps everything not listed below out of the new one, such as
  // the id or the documents of the invoice handed in. Without an invoice only the billing date is
  // preset, to the current time.
  const { receipt } = emptyReceiptItem()
  if (!invoice) return { ...receipt, billingDate: Date.now() }
  const { type, number, code, total, buyer, buyerTin, seller, sellerTin, amount, taxAmount } = invoice
  return {
    ...receipt,
    type,
    number,
    code,
    total,
    buyer,
    buyerTin,
    seller,
    sellerTin,
    amount,
    taxAmount,
    property: propertyOf(invoice),
    billingDate: dayOf(invoice),
  }
}

/**
 * The project is required from the start: withProject is true while project is null, so the check
 * on it fails until one is set.
 */
const start = (params: WriteOffRoutes['NewWriteOff']): State => ({
  ...newPick(faceOf(params?.invoiceData)),
  withProject: true,
  project: null,
})

const { isEmptyString } = Tool

/**
 * Each row pairs a condition that must not hold with its message. The total goes through Number,
 * so an empty value, "0.00" and text that is no number are all refused. A remainder of exactly 0
 * passes: orders may use up the invoice completely, but not exceed it.
 */
function checks(state: State) {
  const { receipt, withProject, project } = state
  return [
    [!receipt.type, '请选择发票类型'],
    [isEmptyString(receipt.number), '请输入发票号码'],
    [isEmptyString(receipt.code), '请输入发票代码'],
    [!receipt.property, '请选择发票性质'],
    [!dayOf(receipt), '请选择开票日期'],
    [!Number(receipt.total), '价税合计不能为0'],
    [withProject && !project, '请选择所属项目'],
    ...orderChecks(state),
    [remainOf(state) < 0, '核销总金额不能大于发票金额'],
  ] as const
}

/** Writes orders off against one invoice that is entered here. */
export function NewWriteOff() {
  const [state, screen] = useScreen<State, WriteOffRoutes['NewWriteOff'], Parts>(start, (screen) => {
    screen.dispatch(getDefaultProject(preset(screen, 'project')))
    void repeatApproval(screen)
  })
  const photo = useRef<PopupHandle>(null)
  const types = useRef<PopupHandle>(null)
  const submit = useOnce(async () => {
    // The two project fields are form state only. They are taken out here and reach the receipt
    // through projectFields; with withProject off, null goes in even if a project is still held.
    const { withProject, project, ...form } = screen.state
    if (!passes(checks(screen.state))) return
    const receipt = { ...form.receipt, ...projectFields(withProject ? project : null) }
    await screen.dispatch(createWriteOff(screen, { ...form, receipt }, screen.fileItem.getFiles()))
  })
  const { receipt, typeName } = state
  return (
    <WriteOffForm
      screen={screen}
      title="新增核销单"
      recognise={() => photo.current?.show()}
      invoice={
        <>
          <FormRow
            name="发票类型"
            isRequest
            isArrow
            value={typeName ?? StatusTool.getInvoiceType(receipt.type)}
            edit={() => types.current?.show()}
          />
          <QuotaInvoiceForm {...fieldsOf(screen)} receipt={{ ...receipt, billingDate: dayOf(receipt) }} />
          <ProjectRows screen={screen} required />
          <AttachmentUploader ref={screen.part('fileItem')} />
        </>
      }
      more={['补全更多信息', () => changeMore(screen)]}
      submit={submit}
    >
      <InvoicePickers ref={screen.part('pickers')} />
      <WriteOffInvoiceTypeMenu
        ref={types}
        selectInvoiceType={({ name, value }) =>
          screen.setState({ typeName: name, receipt: { ...screen.state.receipt, type: value } })
        }
      />
      <PhotoPickerSheet
        ref={photo}
        noMultiple
        imageQuality={0.5}
        selectFile={(picked) => {
          // A name picked from the menu wins over the one looked up from receipt.type. It is
          // cleared first, or the row would keep showing the old name after recognition has set
          // another type.
          screen.setState({ typeName: undefined })
          screen.dispatch(identifyInvoice(firstPicture(picked), screen))
        }}
      />
    </WriteOffForm>
  )
}
