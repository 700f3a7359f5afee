import type { ImagePickerAsset } from 'expo-image-picker'

const longestSide = 4096

/** The size of the picture within the limit, in its own proportions. */
export function fittingSize({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, longestSide / Math.max(width, height, 1))
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

/** JPEG would blacken the clear parts of a logo. A large PNG is a photo or a screenshot and becomes far smaller. */
export const staysPng = ({ mimeType, fileSize = 0 }: ImagePickerAsset) =>
  mimeType === 'image/png' && fileSize < 1_000_000

/** How many bytes the base64 text stands for. */
export const bytesIn = (base64: string) => (base64.length * 3) / 4 - (/=*$/.exec(base64)?.[0].length ?? 0)
