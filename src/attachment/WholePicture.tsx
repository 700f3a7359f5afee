/*
 * Draws one picture fitted into a given box, under a spinner until the image has loaded or failed.
 * Either outcome is stored with the address it belongs to, so a new address brings the spinner
 * back without a reset. After a load the picture's own measures are asked for, and a white sheet
 * as large as the fitted picture goes behind it.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/attachment'
import { Spinner } from '@/component/base/Spinner'
import { NetImage } from '@/component/picture/NetImage'
import type { Size } from './ZoomPages'

interface WholePictureProps {
  address: string
  size: Size
  failed: () => void
}

/** A picture as large as it fits, with a mark until it is there. */
export function WholePicture({ address, size, failed }: WholePictureProps) {
  const [ended, setEnded] = useState({ address: '', broken: false })
  const [paper, setPaper] = useState<Size>()
  const show = () => {
    setEnded({ address, broken: false })
    Image.getSize(address, (width, height) => {
      // The smaller ratio keeps both sides inside the box: 200 by 100 in 400 by 800 gives scale 2
      // and a sheet of 400 by 200.
      const scale = Math.min(size.width / width, size.height / height)
      setPaper({ width: width * scale, height: height * scale })
    })
  }
  const fail = () => {
    setEnded({ address, broken: true })
    failed()
  }
  return (
    <View style={[styles.page, size]}>
      {/* Signatures and drawings are black on nothing. */}
      {paper && <View style={[styles.paper, paper]} />}
      <NetImage imageUrl={address} resizeMode="contain" style={size} onLoad={show} onError={fail} />
      <View style={[StyleSheet.absoluteFill, styles.page]}>
        {ended.address !== address && <Spinner color="white" />}
        {ended.broken && <Picture name="placeholder" width={60} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', alignItems: 'center' },
  paper: { position: 'absolute', backgroundColor: 'white' },
})
