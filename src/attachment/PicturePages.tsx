/*
 * Shows a list of pictures to turn and zoom, with a button for the full-size version and a menu
 * that saves the picture in sight. ZoomPages reports each turn to `place`, and both the button and
 * `save` work on the picture at that place. Larger addresses are fetched by the owner through
 * `showFull`, which brings them back in `pictures`. A tap closes the pages, and a picture that
 * does not load is told to the owner through `failed`.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { TextButton } from '@/component/base/TextButton'
import { popupRules } from '@/component/popup/popupRules'
import { SlideSheet } from '@/component/popup/SlideSheet'
import type { SlideSheetHandle } from '@/component/popup/SlideSheet'
import { device } from '@/service/device'
import { Tool } from '@/service/Tool'
import { ActionRows } from './ActionRows'
import { checkReadSDCardPermission } from './permissions'
import { WholePicture } from './WholePicture'
import { ZoomPages } from './ZoomPages'

export interface PicturePage {
  /**
   * PictureViewer finds the entry to replace by this key when the full-size address arrives.
   */
  key: string
  address: string
  /** There is no larger one. */
  isFull: boolean
}

export interface PicturePagesProps {
  pictures: PicturePage[]
  start: number
  showFull: (picture: PicturePage) => void
  close: () => void
  /** A picture did not come. */
  failed: () => void
}

/** Pictures to be turned and enlarged. A long press offers to save the one in sight. */
export function PicturePages({ pictures, start, showFull, close, failed }: PicturePagesProps) {
  const menu = useRef<SlideSheetHandle>(null)
  // `start` counts only at mounting; after that `place` follows the turns, and a new `start` alone
  // does not move it.
  const [place, setPlace] = useState(start)
  const bottom = useBottomSpace()
  // `place` must lie within `pictures`, as `isFull` is read below without a check. PictureViewer
  // therefore fills the list before it shows the popup.
  const picture = pictures[place]

  const save = async () => {
    // The menu goes first, so that it does not stay open while the permission is being asked for.
    // A refusal rejects here, which skips the saving and is swallowed by the menu row.
    menu.current?.hide()
    await checkReadSDCardPermission()
    // Saves the address now in the list: the full-size one if it has been fetched, otherwise the
    // smaller one. A result of 1 means saved, and everything else shows the failure message.
    device.native.saveImageToPhoto(picture.address, (result) => Tool.showToast(result === 1 ? '保存成功' : '保存失败'))
  }
  return (
    <View style={styles.window}>
      <ZoomPages
        pages={pictures}
        draw={({ address }, size) => <WholePicture address={address} size={size} failed={failed} />}
        start={start}
        turned={setPlace}
        tap={close}
        hold={() => menu.current?.show()}
      />
      {!picture.isFull && (
        <TextButton
          title="查看原图"
          onPress={() => showFull(picture)}
          bgStyle={[styles.full, { bottom: bottom + 20 }]}
          textStyle={styles.fullText}
        />
      )}
      <SlideSheet ref={menu} travel={160 + bottom} style={styles.clear} {...popupRules.PictureMenu}>
        <View style={[styles.menu, { marginBottom: bottom + (device.os === 'android' ? 10 : 0) }]}>
          {/* The alert about a right that was refused has said all. */}
          <ActionRows rows={[['保存图片', () => void save().catch(() => {})]]} />
          <ActionRows rows={[['取消', () => menu.current?.hide()]]} strong />
        </View>
      </SlideSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  full: {
    position: 'absolute',
    alignSelf: 'center',
    width: 80,
    height: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'white',
    borderRadius: 4,
  },
  fullText: { fontSize: 12, color: 'white' },
  clear: { backgroundColor: 'transparent' },
  menu: { marginHorizontal: 15, gap: 15 },
})
