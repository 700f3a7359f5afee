import { toDocument } from '@/attachment/files'
import { isFault } from '@/screen/ask'
import { holdHud } from '@/screen/holdHud'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { emptyText, refusalText } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PickedImage } from '@/service/endpoints/fileApi'
import type { ReceiptData, RecognizedInvoice } from '@/service/endpoints/invoiceApi'
import type { Photo } from '@/service/endpoints/receiptApi'
import type { ReceiptItem } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'

interface Reading<Invoice> {
  /** Takes the invoices of the picture in the service's order. */
  recognised(invoices: Invoice[]): void
  /** Tells the user why there are none. */
  failed(text: string): void
  texts?: ReadingTexts
}

/** What a page says in its own words. */
export interface ReadingTexts {
  /** There is no invoice on the picture, whatever else the service says about it. */
  none: string
  /** The service gave no reason. */
  failed: string
  fault: string
}

/** One of the two ways to read a picture: `readReceipts` or `readInvoices`. */
export type Reader<Invoice> = (picture: PickedImage, reading: Reading<Invoice>) => Promise<void>

const notRead = '识别失败'
/** The service has said all there is to say: the user is not led on to entry by hand. */
const refusedForGood = (failure: unknown) => String((failure as Partial<ApiReply> | null)?.code) === '10000'

const reader =
  <Row, Invoice>(
    read: (photo: Photo) => Promise<ApiReply<Row[] | null>>,
    complete: (row: Row) => Invoice,
  ): Reader<Invoice> =>
  async ({ data: base64 }, { recognised, failed, texts }) => {
    const answered = holdHud()
    try {
      const { data, msg } = await read({ base64, document: true })
      answered()
      if (data?.length) recognised(data.map(complete))
      else failed(texts?.none ?? emptyText(msg) ?? notRead)
    } catch (failure) {
      answered()
      if (isFault(failure)) failed(texts?.fault ?? notRead)
      else if (refusedForGood(failure) && !texts) Tool.showToast(refusalText(failure))
      else failed(refusalText(failure) ?? texts?.failed ?? notRead)
    }
  }

/** Reads the invoices of a picture for claims, write-offs and bookings on account. */
export const readReceipts = reader(
  (photo) => Api.multipleBillIndetify(photo),
  (row: ReceiptItem): ReceiptItem => {
    const { receipt } = row
    // A quota invoice bears no date, and only ever comes in.
    const quota = receipt.type === Constants.Invoice_Type_QUOTA && {
      billingDate: Date.now(),
      property: Constants.Invoice_Property_IN,
    }
    return { ...row, receipt: { ...receipt, indetify: true, ...quota } }
  },
)

/** Reads the invoices of a picture for the receipt folder, each with the picture as its document. */
export const readInvoices = reader(
  (photo) => Api.multipleNewBillIndetify(photo),
  ({ invoice, resource }: RecognizedInvoice): ReceiptData => ({
    ...invoice,
    indetify: true,
    ...(invoice.type === Constants.Invoice_Type_QUOTA && { billDate: Date.now() }),
    documents: [toDocument(resource)],
    source: Constants.Invoice_Source_DISTINGUISH,
  }),
)
