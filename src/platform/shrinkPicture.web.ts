/*
 * Fits a picture into the size limit by drawing it on a canvas, and returns it as base64 with its
 * weight and measures. `redraw` answers null where it can't do so, and the file then goes on
 * unchanged.
 */
import type { ImagePickerAsset } from 'expo-image-picker'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { fittingSize, staysPng } from './pictureSize'

/** Browser half: compresses on a canvas. A picture that this browser can't read is sent as it is. */
export async function shrinkPicture(asset: ImagePickerAsset, quality: number): Promise<Omit<PickedImage, 'filename'>> {
  const { width, height } = fittingSize(asset)
  const file = asset.file ?? new Blob()
  const smaller = await redraw(file, width, height, staysPng(asset) ? 'image/png' : 'image/jpeg', quality)
  const picture = smaller ?? file
  return { data: await base64Of(picture), size: picture.size, width, height }
}

async function redraw(file: Blob, width: number, height: number, type: string, quality: number) {
  // A rejection becomes null here, so an unreadable picture doesn't fail the whole upload.
  const picture = await createImageBitmap(file).catch(() => null)
  if (!picture) return null
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height)
  picture.close()
  // `toBlob` may give null as well, which leads to the same fallback.
  return new Promise<Blob | null>((done) => canvas.toBlob(done, type, quality))
}

const base64Of = (file: Blob) =>
  new Promise<string>((done, failed) => {
    const reader = new FileReader()
    // A data URL names its type before the comma; only the base64 after it is wanted.
    reader.onload = () => done(String(reader.result).replace(/^[^,]*,/, ''))
    reader.onerror = () => failed(reader.error)
    reader.readAsDataURL(file)
  })
