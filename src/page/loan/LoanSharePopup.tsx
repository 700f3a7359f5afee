/*
 * Shows a popup with three targets and passes a share card to the one that is pressed. The owner
 * calls show with a card; usePopup hands it to the callback, which keeps it until a press needs
 * it. The press then calls the ShareUtils method that its target names. Of the buttons here only
 * the cancel button hides the popup, so one card can go to several targets in turn.
 */
import { useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/loan'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { ShareUtils } from '@/platform/vendorKits'
import { Color } from '@/service/Color'
import type { ShareCard } from '@/service/endpoints/loanApi'
import { Tool } from '@/service/Tool'

export interface LoanSharePopupHandle {
  show(card: ShareCard): void
  hide(): void
}

/**
 * Label, picture and ShareUtils method of each target. The const assertion keeps the method names
 * literal, which share needs to index ShareUtils. They are the React keys as well, so no two rows
 * may name the same method.
 */
const targets = [
  ['微信', 'share_wechat', 'shareToWXSession'],
  ['朋友圈', 'share_friends', 'shareToWXTimeline'],
  ['QQ', 'share_qq', 'shareQQ'],
] as const

/** Sends the card of the loans to friends. It stays open for the next one. */
export function LoanSharePopup({ ref }: { ref?: Ref<LoanSharePopupHandle> }) {
  // A ref is enough, since the card is never drawn: only a press reads it.
  const shared = useRef<ShareCard>(null)
  const { popup, hide } = usePopup(ref, (card) => {
    shared.current = card
  })
  const share = (way: keyof typeof ShareUtils) => {
    // Before the first show there is no card, and a press does nothing.
    if (!shared.current) return
    const { url, title, subTitle, image } = shared.current
    const told = ShareUtils[way](url, title, subTitle, image)
    // Where the ShareUtils method returns a text, the user sees it as a toast.
    if (told) Tool.showToast(told)
  }
  return (
    <Popup ref={popup} {...popupRules.LoanSharePopup}>
      <View style={styles.sheet}>
        <View style={styles.targets}>
          {targets.map(([label, picture, way]) => (
            <PressArea key={way} style={styles.target} onPress={() => share(way)}>
              <Picture name={picture} width={65} />
              <Text style={styles.label}>{label}</Text>
            </PressArea>
          ))}
        </View>
        <TextButton title="取消" onPress={hide} bgStyle={styles.cancel} textStyle={styles.cancelText} />
        <View style={{ height: useBottomSpace() }} />
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: 'white' },
  targets: { flexDirection: 'row', paddingVertical: 28 },
  target: { flex: 1, alignItems: 'center', gap: 10 },
  label: { fontSize: 13, color: Color.grayText },
  cancel: { height: 50, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
  cancelText: { fontSize: 17, color: Color.text },
})
