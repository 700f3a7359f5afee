import { File } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { ImagePickerAsset } from 'expo-image-picker'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { bytesIn, fittingSize, staysPng } from './pictureSize'

/** Compresses a chosen picture for its upload. */
export async function shrinkPicture(asset: ImagePickerAsset, quality: number): Promise<Omit<PickedImage, 'filename'>> {
  const work = ImageManipulator.manipulate(asset.uri)
  const size = fittingSize(asset)
  if (size.width < asset.width) work.resize(size)
  const image = await work.renderAsync()
  const format = staysPng(asset) ? SaveFormat.PNG : SaveFormat.JPEG
  const saved = await image.saveAsync({ base64: true, compress: quality, format })
  work.release()
  image.release()
  // The picker leaves a copy of each picture, and the compressed one is a file too.
  for (const uri of [asset.uri, saved.uri]) remove(new File(uri))
  const { width, height, base64: data = '' } = saved
  return { data, size: bytesIn(data), width, height }
}

function remove(file: File) {
  try {
    file.delete()
  } catch {
    // The system empties this folder when it needs room.
  }
}
