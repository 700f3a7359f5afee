import { Image } from 'react-native'
import type { ImageProps } from 'react-native'

interface NetImageProps extends Omit<ImageProps, 'source'> {
  imageUrl: string
  /** The storage key of the file, when known. */
  shortPath?: string
}

/** Shows a picture by its address. */
export function NetImage({ imageUrl, shortPath: _key, ...picture }: NetImageProps) {
  return <Image {...picture} source={{ uri: imageUrl }} />
}
