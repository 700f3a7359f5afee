import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import type { ImagePickerOptions } from 'expo-image-picker'
import { Platform } from 'react-native'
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
  /** From now on whoever asks has to wait. */
  busy: () => void
}

const most = 9

/** Lets the user take or choose pictures. None when they change their mind. */
export async function pickPictures({ from, several, cropping, quality, busy }: PictureWish): Promise<PickedImage[]> {
  const options: ImagePickerOptions = { mediaTypes: ['images'], allowsEditing: cropping && !several, quality: 1 }
  // Phones show their album over the page, and hand the pictures over when they have fetched all of them, from the
  // network too. Not every browser tells that nothing was chosen.
  if (Platform.OS !== 'web') busy()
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
  busy()
  // Browsers know no limit.
  if (assets.length > most) Tool.showToast(`最多上传${most}张图片`)
  const pictures: PickedImage[] = []
  // One after the other: nine large photos at once are more than a phone's memory holds.
  for (const asset of assets.slice(0, most)) {
    const picture = await shrinkPicture(asset, quality)
    pictures.push({ ...picture, filename: nameOf(asset.fileName ?? '', picture.data) })
  }
  return pictures
}

/** iPhones take pictures of a kind that few computers open. Those that could be read are JPEGs by now. */
const nameOf = (name: string, data: string) => (data.startsWith('/9j/') ? name.replace(/\.hei[cf]$/i, '.jpg') : name)
