import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { TextButton } from '@/component/base/TextButton'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import type { RecordScreen } from '@/screen/recordScreens'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment, StoredFile } from '@/service/endpoints/fileApi'
import type { Amount } from '@/service/money'
import type { ReceiptItem } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { InvoicePanel } from './InvoiceCardHeader'

/** What a card of the second step holds for its document. */
export interface DetailsEntry extends ApprovalPick {
  readonly key: number
  remark: string
}

/** What stands on the head of a card, and names it elsewhere. */
export interface CardHead {
  billName: string
  amount?: Amount
  resource?: StoredFile | null
  authenticity?: boolean
}

export const invoiceHead = ({ receipt: { type, total }, resource }: ReceiptItem): CardHead => ({
  billName: StatusTool.getInvoiceType(type),
  amount: total,
  resource,
})

/** The handle on one card, with the files that are added to it. */
export type EntryHandle<Entry extends DetailsEntry> = RecordScreen<Entry, { files: AttachmentUploaderHandle }>

/** The files that an invoice has already. */
export interface SavedFiles {
  documents: readonly Attachment[]
  keepsDocuments: boolean
  maxCount?: number
  /** The album gives one picture at a time. */
  noMultiple?: boolean
}

interface InvoiceDetailsCardProps<Entry extends DetailsEntry> {
  index: number
  screen: EntryHandle<Entry>
  head: CardHead
  /** The kind of approval: one of the `Progress_` values of `Constants`. */
  approval: string
  saved?: SavedFiles
  showImage: () => void
  /** Offers to copy what stands here to other invoices. */
  copy?: { button: string; press: () => void }
  /** The rows that only this kind of document has. */
  children: ReactNode
}

/** What the document for one invoice needs beside the invoice. */
export function InvoiceDetailsCard<Entry extends DetailsEntry>({
  index,
  screen,
  head: { resource, ...head },
  approval,
  saved,
  showImage,
  copy,
  children,
}: InvoiceDetailsCardProps<Entry>) {
  return (
    <InvoicePanel index={index} {...head} path={resource?.resource} showImage={showImage}>
      {children}
      <ApprovalRow screen={screen} type={approval} menu />
      <TextAreaRow
        name="备注"
        placeHolder={Constants.Remark_Placeholder}
        maxNum={50}
        defaultValue={screen.state.remark}
        onChangeText={(remark) => screen.setState({ remark } as Partial<Entry>)}
      />
      <AttachmentUploader ref={screen.part('files')} {...saved} />
      {copy && (
        <TextButton title={copy.button} onPress={copy.press} bgStyle={styles.copy} textStyle={styles.copyText} />
      )}
    </InvoicePanel>
  )
}

const styles = StyleSheet.create({
  copy: { height: 36, margin: 15, borderRadius: 5, backgroundColor: Color.red },
  copyText: { fontSize: 14, color: 'white' },
})
