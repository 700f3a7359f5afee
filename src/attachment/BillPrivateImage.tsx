/*
 * Looks up the address of a stored file and draws its picture over a placeholder icon. While the
 * address is awaited the placeholder shows alone, then `NetImage` is laid over it. A failed lookup
 * replaces both with a box that is given `retry` to ask again.
 */
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/attachment'
import { NetImage } from '@/component/picture/NetImage'
import { RetryBox } from './PrivateImage'
import type { PrivateImageProps } from './PrivateImage'
import { useFileAddress } from './useFileAddress'

/** The thumbnail of a private file, laid over a placeholder. */
export function BillPrivateImage({ resource, area, style }: PrivateImageProps) {
  const { address, failed, retry } = useFileAddress(resource, area)
  // The caller's style comes last, so its size and colours win over those of the box.
  const box = [styles.box, style as StyleProp<ViewStyle>]
  if (failed) return <RetryBox style={box} retry={retry} />
  return (
    <View style={box}>
      <Picture name="placeholder" width={24} />
      {!!address && <NetImage style={StyleSheet.absoluteFill} imageUrl={address} shortPath={resource} />}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#f1f3f7' },
})
