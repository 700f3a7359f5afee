import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Spinner } from '@/component/base/Spinner'
import { Text } from '@/component/base/Text'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { pickPictures } from '@/platform/pickPictures'
import { Color } from '@/service/Color'
import { device } from '@/service/device'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { log } from '@/service/log'
import { Tool } from '@/service/Tool'
import { ActionRows } from './ActionRows'
import { fileKind, pictureName } from './files'
import { checkCameraPermission, checkPhotoPermission } from './permissions'

type Receiver =
  | { noMultiple?: false; selectFile: (pictures: PickedImage[]) => void }
  /** The album then gives the one picture itself, the camera still a list: see `firstPicture`. */
  | { noMultiple: true; selectFile: (picked: PickedImage | PickedImage[]) => void }

type PhotoPickerSheetProps = Receiver & {
  ref?: Ref<PopupHandle>
  /** The user crops the picture; phones only. */
  cropping?: boolean
  imageQuality?: number
}

export const firstPicture = (picked: PickedImage | PickedImage[]) => [picked].flat()[0]

const largestPicture = 10_485_760

/** Whatever a picture was, it is a PNG or JPEG by now: called "a.webp" or "a" it would open for nobody. */
const openable = (fileName: string) => (fileKind({ fileName }) === 'picture' ? fileName : `${fileName}.png`)

/** The one way to take pictures from the device: the album or the camera. */
export function PhotoPickerSheet({ ref, cropping = false, imageQuality = 0.5, ...receiver }: PhotoPickerSheetProps) {
  const { popup, hide } = usePopup(ref)
  const [reading, setReading] = useState(false)
  const cancels = useRef(0)
  const cancel = () => {
    cancels.current++
    hide()
  }
  const bottomSpace = useBottomSpace() + (device.os === 'android' ? 30 : 0)

  const pick = async (from: 'album' | 'camera') => {
    await (from === 'camera' ? checkCameraPermission() : checkPhotoPermission())
    const several = from === 'album' && !receiver.noMultiple
    return pickPictures({ from, several, cropping, quality: imageQuality, busy: () => setReading(true) })
  }
  const take = async (from: 'album' | 'camera') => {
    const before = cancels.current
    const picked = await pick(from).catch((failure: unknown) => {
      log('选择图片失败: ', failure)
      return []
    })
    setReading(false)
    // Large pictures take a while to read: the user may have left by now.
    if (picked.length === 0 || cancels.current !== before) return
    hide()
    if (picked.some(({ size }) => size > largestPicture)) return Tool.showToast('图片大小超过限制')
    // Cameras name their pictures alike.
    const name = ({ filename }: PickedImage) => openable(pictureName(from === 'camera' ? '' : filename))
    const pictures = picked.map((picture) => ({ ...picture, filename: name(picture) }))
    if (receiver.noMultiple && from === 'album') receiver.selectFile(pictures[0])
    else receiver.selectFile(pictures)
  }

  return (
    <Popup ref={popup} {...popupRules.PhotoPickerSheet} close={cancel}>
      <View style={[styles.sheet, { marginBottom: bottomSpace }]}>
        {reading ? (
          <View style={styles.reading}>
            <Spinner />
            <Text style={styles.wait}>获取中</Text>
          </View>
        ) : (
          <ActionRows
            rows={[
              ['从相册中选取', () => void take('album')],
              ['拍照', () => void take('camera')],
            ]}
          />
        )}
        <ActionRows rows={[['取消', cancel]]} strong />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { marginHorizontal: 15, gap: 8 },
  reading: {
    height: 120,
    gap: 10,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 14,
    backgroundColor: 'white',
  },
  wait: { fontSize: 14, color: Color.quietGray },
})
