import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import type { ImagePickerOptions } from 'expo-image-picker'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import { shrinkPicture } from './shrinkPicture'

interface PictureWish {
  from: 'album' | 'camera'
  /** The album gives several pictures. */
  several: boolean
  cropping: boolean
  /** From 0 to 1: how much of a picture is kept when it is compressed. */
  quality: number
  /** The pictures are chosen; making them smaller takes a moment. */
  chosen: () => void
}

const most = 9

/** Lets the user take or choose pictures. None when they change their mind. */
export async function pickPictures({ from, several, cropping, quality, chosen }: PictureWish): Promise<PickedImage[]> {
  const options: ImagePickerOptions = { mediaTypes: ['images'], allowsEditing: cropping && !several, quality: 1 }
  const { assets } =
    from === 'camera'
      ? await launchCameraAsync(options)
      : await launchImageLibraryAsync({
          ...options,
          allowsMultipleSelection: several,
          selectionLimit: most,
          orderedSelection: true,
        })
  if (!assets) return []
  chosen()
  // Browsers know no limit.
  if (assets.length > most) Tool.showToast(`最多上传${most}张图片`)
  const pictures: PickedImage[] = []
  // One after the other: nine large photos at once are more than a phone's memory holds.
  for (const asset of assets.slice(0, most)) {
    pictures.push({ ...(await shrinkPicture(asset, quality)), filename: asset.fileName ?? '' })
  }
  return pictures
}
