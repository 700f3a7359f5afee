/*
 * Shows the first document of an invoice as a small square that opens a preview when tapped, or a
 * plain image of the same size, without a tap, if there is none.
 */
import { StyleSheet } from 'react-native'
import { preview } from '@/attachment/AttachmentGrid'
import { BillPrivateImage } from '@/attachment/BillPrivateImage'
import { FileFace } from '@/attachment/FileFace'
import { useFileTap } from '@/attachment/FileTiles'
import { PressArea } from '@/component/base/PressArea'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

const size = 50

/** The picture of an invoice in a list; a tap shows it large. */
export function InvoicePicture({ invoice: { documents } }: { invoice: ReceiptData }) {
  // Cutting the list to one keeps the viewer to the file on show and makes index 0 in `tap` right.
  const shown = (documents ?? []).slice(0, 1)
  // Called before the early return, since hooks must run in the same order on each render.
  const { tap, viewer } = useFileTap({ documents: shown, open: preview })
  const [file] = shown
  if (!file) return <BillPrivateImage resource="" style={styles.picture} />
  return (
    <PressArea aria-label="查看发票附件" style={styles.picture} onPress={() => tap(file, 0)}>
      <FileFace file={file} size={size} Thumbnail={BillPrivateImage} />
      {viewer}
    </PressArea>
  )
}

const styles = StyleSheet.create({
  picture: { width: size, height: size, borderRadius: 4, overflow: 'hidden' },
})
