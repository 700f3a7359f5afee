import { systemAlert } from '@/platform/systemAlert'
import { openRoute } from '@/screen/navigation'
import { device } from '@/service/device'
import { FilePanel } from './FilePanel'
import type { AttachmentGridProps } from './FilePanel'
import { fileKind, nameOf } from './files'
import type { FileRecord } from './files'
import { askAddress, download, openDocument } from './openFile'

const addressErrors = { needsData: '获取文件地址失败', failed: '获取文件地址失败', fault: '获取文件地址异常' }

const showOffice = (file: FileRecord) =>
  void askAddress(file, {
    ...addressErrors,
    done: (fileUrl) => openRoute('OfficeWebView', { fileUrl, fileName: nameOf(file) }),
  })

/** Shows a file that is no picture. */
export const preview = (file: FileRecord) => openDocument(file, showOffice)

function offerDownload(file: FileRecord) {
  if (device.os !== 'android' || !['doc', 'xls', 'pdf'].includes(fileKind(file))) return
  systemAlert('提示', '是否下载该文件', [
    { text: '取消' },
    { text: '确定', onPress: () => download(file, addressErrors) },
  ])
}

/** The files of a saved record, to be seen; a long press on a document downloads it. */
export const AttachmentGrid = (props: AttachmentGridProps & { nameColor?: string }) => (
  <FilePanel {...props} open={preview} hold={offerDownload} gap={10} style={{ paddingBottom: 10 }} />
)
