/*
 * Shows either a QR code or a message on the same card, above a hint on how joining works. The
 * owner opens it through the handle, and the arguments of show become the state that decides
 * between the two. The card itself makes no request, so the text must be there before it opens.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { QrCode } from '@/component/picture/QrCode'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'

export interface InvitationHandle {
  /** 1 shows the text as a code to scan, 0 says why there is none. */
  show(kind: 1 | 0, text?: string): void
  /**
   * Closes the card, as its own close button does.
   */
  hide(): void
}

/** Shows the code that somebody scans to join the company. */
export function InvitationPopup({ ref }: { ref?: Ref<InvitationHandle> }) {
  const [{ kind, text }, setShown] = useState({ kind: 0, text: '' })
  // A missing text becomes an empty one. With kind 0 the general message about a faulty answer
  // then takes its place.
  const { popup, hide } = usePopup(ref, (kind, text = '') => setShown({ kind, text }))
  const { width } = useWindowDimensions()
  // The card is 50 wider than the code, which leaves 25 on each side: on a screen 375 wide, the
  // card takes 300 and the code 250. The message gets the same least height, so the card does not
  // collapse around a short text.
  const size = width - 125
  return (
    <Popup ref={popup} {...popupRules.InvitationPopup}>
      <ClosableCard width={width - 75} close={hide}>
        <View style={[styles.code, { width: size, minHeight: size }]}>
          {kind === 1 ? (
            <QrCode text={text} size={size} />
          ) : (
            <>
              <Text style={styles.title}>提示</Text>
              <Text style={styles.trouble}>{text || '服务器返回异常'}</Text>
            </>
          )}
        </View>
        <Text style={styles.hint}>
          请将该二维码展示给邀请加入的用户，待该用户提交加入申请后，在查看待加入员工里同意加入即可
        </Text>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  code: { marginTop: 25, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { ...bold, fontSize: 18, lineHeight: 25, color: Color.text },
  trouble: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: Color.grayText },
  hint: { margin: 25, marginTop: 18, fontSize: 13, lineHeight: 20, color: Color.quietGray },
})
