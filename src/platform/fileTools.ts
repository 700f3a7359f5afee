import type { NativeTool } from '@/service/device'
import { log } from '@/service/log'
import { Tool } from '@/service/Tool'

/** What the device does with files; the code behind it is fetched when it is first needed. */
export const fileTools: Pick<NativeTool, 'saveImageToPhoto' | 'downloadFile'> = {
  saveImageToPhoto(address, answer) {
    import('./saveFile')
      .then(({ savePicture }) => savePicture(address))
      .then(
        () => answer(1),
        (failure: unknown) => {
          log('保存图片失败: ', failure)
          answer(0)
        },
      )
  },
  downloadFile(address, fileName) {
    import('./saveFile')
      .then(({ downloadFile }) => downloadFile(address, fileName))
      .catch((failure: unknown) => {
        log('下载文件失败: ', failure)
        Tool.showToast('下载失败')
      })
  },
}
