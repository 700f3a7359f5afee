/*
 * Edits a write-off that came back and files it again. The route's detail is turned into form
 * state, and whether its invoice was already approved decides if the invoice's face can be changed
 * or only read. Submitting checks the form, then sends the invoice's face to the server, and
 * dispatches modifyWriteOff only when that call has succeeded. The uploader and the pickers are
 * reached through the screen's parts.
 */
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { InvoicePickers } from '@/page/invoice/wizard/InvoicePickers'
import type { InvoicePickersHandle } from '@/page/invoice/wizard/InvoicePickers'
import { systemAlert } from '@/platform/systemAlert'
import { ask } from '@/screen/ask'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { WriteOffRecord } from '@/service/endpoints/writeOffApi'
import { dayOf, isTicket } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { checks as wrong } from '@/service/tool/checks'
import { InvoiceFaceRows } from './InvoiceFaceRows'
import { changeMore, changing, fieldsOf, showMore } from './invoiceHandle'
import type { WriteOffRoutes } from './routes'
import { newPick, propertyOf } from './writeOff'
import type { WriteOffPick } from './writeOff'
import { modifyWriteOff } from './WriteOffActions'
import { orderChecks, WriteOffForm } from './WriteOffForm'

/**
 * Handles that hang on the screen once their components are mounted: files gives the attachments
 * at submit, and pickers opens the journey fields.
 */
interface Parts {
  files: AttachmentUploaderHandle
  pickers: InvoicePickersHandle
  submitSucMenu: TextPopupHandle
}

/** A write-off that came back, to be changed on a copy. Its approval has to be chosen anew. */
function start({ detailData: { sheet, receipt } }: WriteOffRoutes['EidtWriteOff']): WriteOffPick {
  // A write-off may come without an invoice. One of the type OTHER then takes its place, so that
  // the rest of the form can rely on a receipt.
  const invoice = receipt ?? ({ type: Constants.Invoice_Type_OTHER } as Receipt)
  // The defaults of newPick come first and the saved orders and remark replace them. The amount
  // written off before becomes the input's first text, so an order saved with 50 opens with 50
  // typed in.
  return {
    ...newPick({ ...invoice, property: propertyOf(invoice) }),
    orderList: (sheet?.orders ?? []).map((line) => ({
      ...line,
      id: line.id!,
      inputVerifiedAmount: line.verifiedAmount,
    })),
    remark: sheet?.remark ?? '',
  }
}

/**
 * Air and train only. A taxi ride is no journey here, so it is checked by its number and code, not
 * by seat and traveller.
 */
const isJourney = ({ type }: Receipt) => type === Constants.Invoice_Type_AIR || type === Constants.Invoice_Type_TRAIN
const { isEmptyString } = Tool

/** Such an invoice was on account before its write-off, which doesn't change it. */
const agreed: (string | undefined)[] = [Constants.ACCEPT, Constants.NO_NEED_AUDIT]

/** An invoice that was approved by itself is taken as it is. */
function invoiceChecks(receipt: Receipt) {
  const { shiftNo, seatRank, person, number, code, total } = receipt
  // The same two checks serve both sorts of invoice; only the words differ, so that the message
  // names the field as the form labels it.
  const [day, sum] = isTicket(receipt.type) ? ['出行日期', '金额'] : ['开票日期', '价税合计']
  const identity = isJourney(receipt)
    ? ([
        [isEmptyString(shiftNo), '请输入车次或航班号'],
        [isEmptyString(seatRank), '请选择座位等级'],
        [isEmptyString(person), '请输入出行人信息'],
      ] as const)
    : ([
        [wrong.isRecepitNum(number), Constants.Error_RecepitNumber],
        [wrong.isRecepitCode(code), Constants.Error_RecepitCode],
      ] as const)
  // Identity comes first, then the day, then the sum. Number turns '' and '0.00' into 0 and other
  // text into NaN, and all of these count as no sum.
  return [...identity, [!dayOf(receipt), `请选择${day}`], [!Number(total), `${sum}不能为0`]] as const
}

/** The stored invoice with what the form has changed of its face. */
function faceOf({ receipt: stored }: WriteOffRecord, receipt: Receipt): Receipt {
  const { code, number, checkCode, property, total, useDate, billingDate } = receipt
  return { ...stored!, code, number, checkCode, property, total, useDate, billingDate, items: [] }
}

/** Changes a write-off that came back, and files it again. */
export function EidtWriteOff() {
  const [{ receipt }, screen] = useScreen<WriteOffPick, WriteOffRoutes['EidtWriteOff'], Parts>(start)
  const { detailData } = screen.params
  // The uploader's limit is one more than the stored files: with two stored it is three, with none
  // it is one.
  const documents = detailData.documents ?? []
  // Judged by the receipt in the params, so it stays the same while the form is edited. Without a
  // receipt the status is undefined, and the invoice counts as not approved.
  const isApproved = agreed.includes(detailData.receipt?.status)
  const submit = useOnce(async () => {
    const { state } = screen
    // An approved invoice is read-only here, so the user couldn't mend what a check found; its
    // checks are left out. The orders are checked in either case.
    if (!passes([...(isApproved ? [] : invoiceChecks(state.receipt)), ...orderChecks(state)])) return
    const face = faceOf(detailData, state.receipt)
    // Nothing has to happen in done itself, as the outcome tells how the call ended. Any outcome
    // but 'done' ends the submit here, with the write-off not yet filed.
    const outcome = await ask(() => Api.writeOffModifyCheckInvoice([face]), { done() {} })
    if (outcome === 'done')
      await screen.dispatch(modifyWriteOff(detailData.sheet!.id!, screen, screen.files.getModifyFile()))
  })
  // Shows the two places of the journey from the current state, with '暂无' for an empty one.
  const showJourney = () => {
    const { fromAddr, toAddr } = screen.state.receipt
    systemAlert('其他信息', `起点：${fromAddr || '暂无'}\n终点：${toAddr || '暂无'}`, [{ text: '确定' }])
  }
  // Taxi has to be asked first, or it would fall through to the last line, which opens the further
  // fields of other invoices. An approved invoice gets the reading variant in both remaining
  // cases, any other the changing one.
  const openMore = () => {
    if (receipt.type === Constants.Invoice_Type_TAXI) return Tool.showToast('没有其他信息')
    if (isJourney(receipt)) return isApproved ? showJourney() : screen.pickers.journey(changing(screen))
    return isApproved ? showMore(screen) : changeMore(screen)
  }
  // For this type more is undefined, so the form gets neither label nor action.
  const hasMore = receipt.type !== Constants.Invoice_Type_QUOTA
  return (
    <WriteOffForm
      screen={screen}
      title="编辑核销单"
      invoice={
        <>
          {!isApproved && <FormRow name="发票类型" isRequest value={StatusTool.getInvoiceType(receipt.type)} />}
          <InvoiceFaceRows {...fieldsOf(screen)} readonly={isApproved} />
          {isApproved && <FormRow name="所属项目" value={receipt.proj || '无'} />}
          <AttachmentUploader
            ref={screen.part('files')}
            documents={documents}
            keepsDocuments={isApproved}
            maxCount={documents.length + 1}
            noMultiple
          />
        </>
      }
      more={hasMore ? [isApproved ? '查看更多信息' : '补全更多信息', openMore] : undefined}
      submit={submit}
    >
      <InvoicePickers ref={screen.part('pickers')} />
      <FiledPopup screen={screen} />
    </WriteOffForm>
  )
}
