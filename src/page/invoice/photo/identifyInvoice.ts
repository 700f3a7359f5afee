/*
 * Reads the invoice on a picture and merges it into the form's single `receipt` object. Lines are
 * formatted by `recognisedLine`, `moreInfoOf` fills gaps with blanks and zeros, and the result is
 * laid over what the form held. Without a receipt in the reply, neither the form nor its files
 * change.
 */
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { PickedImage } from '@/service/endpoints/fileApi'
import type { Receipt } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { moreInfoOf, recognisedLine } from '../goods/moreInfo'

/** What a write-off form lets a photo fill in. */
interface PhotographedForm {
  state: { receipt: Receipt }
  setState(filled: { receipt: Receipt }): void
  fileItem: Pick<AttachmentUploaderHandle, 'selectFile'>
}

const notRecognised = '未识别到发票信息'

/** Reads the invoice on a picture into a form, which keeps the picture among its files. */
export const identifyInvoice =
  (picture: PickedImage, screen: PhotographedForm): Thunk =>
  () =>
    ask(() => Api.identifyInvoice({ base64: picture.data, document: true }), {
      fault: notRecognised,
      done(data) {
        const read = data?.receipt
        if (!read) return Tool.showToast(notRecognised)
        const { type, number, code, billingDate, useDate } = read
        screen.fileItem.selectFile([{ ...picture, isInvoice: true }])
        // `receipt` is replaced as a whole, so the old one is spread first to keep fields such as
        // `property`. Whatever follows wins even when it is empty: an undefined `useDate` or a
        // blank buyer overwrites the form's value.
        screen.setState({
          receipt: {
            ...screen.state.receipt,
            type,
            number,
            code,
            billingDate,
            useDate,
            ...moreInfoOf({ ...read, items: read.items?.map(recognisedLine) }),
          },
        })
      },
    })
