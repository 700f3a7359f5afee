/*
 * Lays out the listed pictures in a wrapping strip, each at the same width, and ends with a
 * PublicImage in a round frame.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import type { PictureName } from '@/assets/common'
import { PublicImage } from '@/component/picture/PublicImage'
import { Sample } from './Sample'

/**
 * The type rejects a name that the picture set lacks, but a picture added to the set appears here
 * only when it is listed too. Names serve as React keys, so none may occur twice.
 */
const names: PictureName[] = [
  'nav_back',
  'nav_back_black',
  'nav_add',
  'save',
  'list_icon',
  'right_arrow',
  'up_arrow',
  'down_arrow',
  'ticked',
  'unticked',
  'search',
  'clear_text',
  'toast_success',
  'toast_error',
  'submit_success',
  'submit_fail',
  'invoice_scan',
  'invoice_manual',
  'invoice_held',
  'invoice_history',
]

export const PictureSamples = () => (
  <Sample title="图片">
    <View style={styles.pictures}>
      {names.map((name) => (
        <Picture key={name} name={name} width={34} />
      ))}
      <PublicImage resource="missing.png" style={styles.face} />
    </View>
  </Sample>
)

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 15, backgroundColor: '#a9b3cf' },
  face: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'white' },
})
