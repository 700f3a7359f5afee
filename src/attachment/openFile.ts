import { ask } from '@/screen/ask'
import type { Asking } from '@/screen/ask'
import { openRoute } from '@/screen/navigation'
import { device } from '@/service/device'
import { Tool } from '@/service/Tool'
import { fileKind, nameOf, storageKey } from './files'
import type { FileRecord } from './files'
import { fileStore } from './fileStore'
import type { PrivateArea } from './fileStore'

const tellUnknown = () => Tool.showToast('不支持该类型文件预览')

/**
 * Shows a file that is no picture. Office files need a way of their own on Android, which can't show them by itself.
 */
export function openDocument(file: FileRecord, office?: (file: FileRecord) => void, area?: PrivateArea) {
  const kind = fileKind(file)
  if (kind === 'other') tellUnknown()
  else if (device.os === 'android' && kind !== 'pdf') office?.(file)
  else openRoute('DocumentFileViewer', { fileData: file, area })
}

/** Asks where the file is to be had. */
export const askAddress = (file: FileRecord, how: Asking<string>, area: PrivateArea = 'company') =>
  ask(() => fileStore[area].address(storageKey(file)), { needsData: true, ...how })

/** Says the same whatever went wrong. */
export const downloadErrors = { toast: () => Tool.showToast('下载失败') }

/** Downloads a file to the device, which then opens it. */
export function download(file: FileRecord, how: Omit<Asking<string>, 'done'>) {
  // The device would offer to install a program.
  if (fileKind(file) === 'other') return tellUnknown()
  void askAddress(file, {
    ...how,
    done(address) {
      Tool.showToast('开始下载')
      device.native.downloadFile(address, nameOf(file))
    },
  })
}
