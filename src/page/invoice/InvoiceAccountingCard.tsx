/*
 * Draws the booking form of one invoice inside its panel: project, approval, remark and files. The
 * card holds no state of its own. Its rows share the handle in screen, read the entry from it and
 * write changes back to it, and the uploader registers itself there as a part. What was saved
 * before reaches only the project rows and the uploader.
 */
import { StyleSheet } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { TextButton } from '@/component/base/TextButton'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { ApprovalRow } from '@/page/approval/ApprovalRow'
import { ProjectRows } from '@/page/payment/ProjectRows'
import type { RecordScreen } from '@/screen/recordScreens'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import { StatusTool } from '@/service/StatusTool'
import type { AccountingEntry } from './accounting'
import { InvoicePanel } from './InvoiceCardHeader'

/**
 * The part name files has to match the name given to screen.part in the card, or the uploader
 * cannot be reached through the handle.
 */
export type AccountingHandle = RecordScreen<AccountingEntry, { files: AttachmentUploaderHandle }>

/** The files of an invoice that was filed before. */
export interface SavedFiles {
  documents: readonly Attachment[]
  keepsDocuments: boolean
}

interface InvoiceAccountingCardProps {
  index: number
  /** The handle on the entry. */
  screen: AccountingHandle
  /**
   * Present only for an invoice that was filed before. Its mere presence sets forgets on the
   * project rows, even when documents is empty.
   */
  saved?: SavedFiles
  showImage?: () => void
  /** Offers to copy what stands here to other invoices. */
  copyInfo?: () => void
}

/**
 * Exported because the page puts the same words on the button of its copy menu.
 */
export const copyButton = '复制这张发票明细到其他发票'

/** What the booking of one invoice needs beside the invoice. */
export function InvoiceAccountingCard({ index, screen, showImage, copyInfo, saved }: InvoiceAccountingCardProps) {
  const { receipt, resource, remark } = screen.state
  return (
    <InvoicePanel
      index={index}
      billName={StatusTool.getInvoiceType(receipt.type)}
      amount={receipt.total}
      path={resource?.resource}
      showImage={showImage}
    >
      <ProjectRows screen={screen} required asSwitch forgets={!!saved} />
      <ApprovalRow screen={screen} type={Constants.Progress_Receipt} menu />
      <TextAreaRow
        name="备注"
        placeHolder={Constants.Remark_Placeholder}
        maxNum={50}
        defaultValue={remark}
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <AttachmentUploader ref={screen.part('files')} {...saved} />
      {copyInfo && (
        <TextButton title={copyButton} onPress={copyInfo} bgStyle={styles.copy} textStyle={styles.copyText} />
      )}
    </InvoicePanel>
  )
}

const styles = StyleSheet.create({
  copy: { height: 36, margin: 15, borderRadius: 5, backgroundColor: '#f0373c' },
  copyText: { fontSize: 14, color: 'white' },
})
