/*
 * Shows the thumbnail of a privately stored file, whose address comes from `useFileAddress`. An
 * address, once there, wins over everything else; a failure gives a box that calls `retry` when
 * pressed; until then the same box holds a spinner. The box keeps the picture's style in each
 * state, so the layout stays put.
 */
import { StyleSheet, View } from 'react-native'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Spinner } from '@/component/base/Spinner'
import { Text } from '@/component/base/Text'
import { NetImage } from '@/component/picture/NetImage'
import type { PrivateArea } from './fileStore'
import { useFileAddress } from './useFileAddress'

export interface PrivateImageProps {
  /** Its storage key. */
  resource: string
  area?: PrivateArea
  /** The box that the picture fills. */
  style?: StyleProp<ImageStyle>
}

/** The thumbnail of a private file. */
export function PrivateImage({ resource, area, style }: PrivateImageProps) {
  const { address, failed, retry } = useFileAddress(resource, area)
  const box = [styles.box, style as StyleProp<ViewStyle>]
  if (address) return <NetImage style={style} imageUrl={address} shortPath={resource} />
  if (failed) return <RetryBox style={box} retry={retry} />
  // Only an undefined address counts as still loading. With an empty `resource`, or an address
  // that came back empty without a failure, the box stays blank instead of spinning for ever.
  return <View style={box}>{!!resource && address === undefined && <Spinner />}</View>
}

/** Not a button itself: it stands in one, which opens the file. */
export const RetryBox = ({ style, retry }: { style: StyleProp<ViewStyle>; retry: () => void }) => (
  <PressArea role="none" accessible={false} tabIndex={-1} style={[styles.box, style]} onPress={retry}>
    <Text style={styles.retry}>点击重试</Text>
  </PressArea>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  retry: { fontSize: 12, textAlign: 'center', color: '#aaaaaa' },
})
