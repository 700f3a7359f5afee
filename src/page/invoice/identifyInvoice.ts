/*
 * Sends a picture to invoice recognition and spreads the reply over a write-off form. The head
 * fields go into the form's state, the goods lines pass through `recognisedLine` into `moreInfo`,
 * and the picture joins the form's files. The total also goes to the amount field and to the
 * calculation of what is left.
 */
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import type { AmountFieldHandle } from '@/component/row/AmountField'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { moreInfoOf, recognisedLine } from './moreInfo'
import type { InvoiceMoreInfo } from './moreInfo'

/** What a write-off form lets a photo fill in. */
interface PhotographedForm {
  setState(filled: {
    invoiceType: { name: string; value: string }
    invoiceNo: string
    invoiceCode: string
    invoiceDate: number | null
    total: Amount
    moreInfo: InvoiceMoreInfo
  }): void
  state: { orderList: object[] }
  fileItem: Pick<AttachmentUploaderHandle, 'selectFile'>
  /**
   * Optional: without an amount field that step is skipped and the rest still runs.
   */
  totalInput?: Pick<AmountFieldHandle, 'setValue'>
  /** The form shows what is left once these orders are written off. */
  _initNoWriteOffAmount(total: Amount, orderList: object[]): void
}

const notRecognised = '未识别到发票信息'

/** Reads the invoice on a picture into a form, which keeps the picture among its files. */
export const identifyInvoice =
  (picture: PickedImage, screen: PhotographedForm): Thunk =>
  () =>
    ask(() => Api.identifyInvoice({ base64: picture.data, document: true }), {
      fault: notRecognised,
      done(data) {
        // A successful reply can still lack a receipt. The check comes before any change, so the
        // form and its files then stay as they were.
        const receipt = data?.receipt
        if (!receipt) return Tool.showToast(notRecognised)
        const { type, number, code, billingDate, total } = receipt
        screen.fileItem.selectFile([{ ...picture, isInvoice: true }])
        screen.setState({
          invoiceType: { name: StatusTool.getInvoiceType(type), value: type },
          ...{ invoiceNo: number, invoiceCode: code, invoiceDate: billingDate, total },
          moreInfo: moreInfoOf({ ...receipt, items: receipt.items?.map(recognisedLine) }),
        })
        // The field is set through its handle in addition to the state. A missing total counts as
        // 0 here and in the next call, while the state keeps it as it was read.
        screen.totalInput?.setValue(toDecimal2(total || 0))
        screen._initNoWriteOffAmount(total || 0, screen.state.orderList)
      },
    })
