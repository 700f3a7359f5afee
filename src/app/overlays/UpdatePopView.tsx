/*
 * Shows a pop-up about a version of the app when `checkVersion` finds something to tell. The
 * notice it returns is kept in state and decides what the card contains, including whether there
 * is a button to update. Pressing that button leads to the App Store on iOS and starts a download
 * elsewhere.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/app'
import { Text, useTextScale } from '@/component/base/Text'
import { HtmlContent } from '@/component/picture/HtmlContent'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { device } from '@/service/device'
import { Tool } from '@/service/Tool'
import { checkVersion } from './checkVersion'
import type { UpdateNotice } from './updateNotice'

export interface UpdatePopHandle {
  /** Tells about a newer version, or once what the installed one has brought. */
  checkUpdate(): void
  /**
   * Leaves a check that is still running alone: its pop-up opens when the answer arrives.
   */
  hide(): void
}

export function UpdatePopView({ ref }: { ref?: Ref<UpdatePopHandle> }) {
  const popup = useRef<PopupHandle>(null)
  const [notice, setNotice] = useState<UpdateNotice>()
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({
    hide,
    async checkUpdate() {
      const found = await checkVersion()
      // Null covers both a failed check and nothing new, so the pop-up stays closed.
      if (!found) return
      // The notice is set before the pop-up opens, because the card is drawn only when there is
      // one.
      setNotice(found)
      popup.current?.show()
    },
  }))

  const update = () => {
    // On iOS the pop-up stays open behind the store; on other systems it closes before the
    // download starts.
    if (device.os === 'ios') return device.native.goToAppStore()
    hide()
    // The card leaves its button out only for an undefined `download`, so an empty one gets this
    // far: the pop-up closes and nothing is loaded.
    if (!notice?.download) return
    device.native.downloadApk(notice.download)
    Tool.showToast('开始下载')
  }
  return (
    <Popup ref={popup} name="版本更新" place="centre" backdrop="rgba(0, 0, 0, 0.4)">
      {notice && <UpdateCard notice={notice} update={update} close={hide} />}
    </Popup>
  )
}

/**
 * All main sizes are designed for a window 375 wide and multiplied by one scale. A window of 375
 * by 812 gives min(1, 1.8) = 1 and a card of 275 by 366; one of 800 by 450 gives min(2.13, 1) = 1,
 * the same card.
 */
function UpdateCard({ notice, update, close }: { notice: UpdateNotice; update: () => void; close: () => void }) {
  const { width, height } = useWindowDimensions()
  // The card grows with the window's width, but never out of a wide and low one.
  const scale = Math.min(width / 375, height / 450)
  // Dividing by the text scale keeps the words in proportion to the picture behind them: at a
  // scale of 1 and a text scale of 1.25 the title asks for 22 × 0.8 = 17.6, which is 22 again once
  // enlarged.
  const textScale = scale / useTextScale()
  return (
    <View style={[styles.card, { width: 275 * scale, height: 366 * scale }]}>
      <View style={StyleSheet.absoluteFill}>
        <Picture name="update_version" width={275 * scale} height={366 * scale} />
      </View>
      <View style={{ height: 148 * scale, paddingLeft: 22 * scale, paddingTop: 36 * scale, gap: 6 * scale }}>
        <Text style={[styles.light, { fontSize: 22 * textScale }]}>{notice.title}</Text>
        <Text style={[styles.light, { fontSize: 14 * textScale }]}>{notice.version}</Text>
      </View>
      <ScrollView style={[styles.notes, { width: 240 * scale, height: 140 * scale }]}>
        <HtmlContent html={notice.notes} textStyle={styles.paragraph} />
      </ScrollView>
      {notice.download !== undefined && (
        <Pressable role="button" style={[styles.button, { bottom: 14 * scale }]} onPress={update}>
          <Picture name="update_button" width={220 * scale} height={50 * scale} />
          <Text style={[styles.label, { fontSize: 18 * textScale, lineHeight: 50 * textScale }]}> 立即更新 </Text>
        </Pressable>
      )}
      <Pressable role="button" aria-label="关闭" style={styles.close} onPress={close}>
        <Picture name="update_close" width={35} />
      </Pressable>
    </View>
  )
}

/**
 * The label lies over the button's picture across its full width, and its line height, set in the
 * card to match the picture's 50, centres it vertically. The closing mark sticks out of the card's
 * upper right corner.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  light: { color: 'white' },
  notes: { flexGrow: 0, alignSelf: 'center' },
  paragraph: { marginBottom: 6, fontSize: 15, lineHeight: 22, color: 'grey' },
  button: { position: 'absolute', alignSelf: 'center' },
  label: { position: 'absolute', left: 0, right: 0, textAlign: 'center', color: 'white' },
  close: { position: 'absolute', top: -30, right: -15 },
})
