import { memo } from 'react'
import { Image } from 'react-native'
import type { ImageStyle, StyleProp } from 'react-native'
import type { PickedImage } from '@/service/endpoints/fileApi'

export const dataAddress = ({ data }: Pick<PickedImage, 'data'>) => `data:image/png;base64,${data}`

/** A picture drawn from its own bytes: no request is needed. */
export const PickedPicture = memo(function PickedPicture({
  picture,
  style,
}: {
  picture: PickedImage
  style?: StyleProp<ImageStyle>
}) {
  return <Image source={{ uri: dataAddress(picture) }} style={style} resizeMethod="resize" />
})
