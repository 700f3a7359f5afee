/*
 * Presents a payment code in a popup that its owner steers through a ref and not through props.
 * `show` stores the code and opens the popup; the card then draws the QR picture and the day on
 * which the code expires. The ways to close it meet in one `hide`, which also tells the owner
 * through `closed`.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { QrCode } from '@/component/picture/QrCode'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { Color } from '@/service/Color'
import { deployment } from '@/service/deployment'
import type { PaymentCodeInfo } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'

/**
 * What the owner can do with the popup. A call of `hide` counts as closing, so it triggers
 * `closed` just as the user's own closing does.
 */
export interface PaymentCodeHandle {
  show(code: PaymentCodeInfo): void
  hide(): void
}

/** Shows the code that the payer scans. */
export function PaymentCodePopup({ ref, closed }: { ref?: Ref<PaymentCodeHandle>; closed?: () => void }) {
  const popup = useRef<PopupHandle>(null)
  // A blank code until the first `show`, so the markup needs no null check.
  const [code, setCode] = useState<PaymentCodeInfo>({ qrText: '', closeTime: 0 })
  // Serves the popup, the card and the handle alike. `closed` comes after the popup was told to
  // hide, because it may leave the page or ask a question.
  const hide = () => {
    popup.current?.hide()
    closed?.()
  }
  // Without a dependency list the handle is made anew after each render, so its `hide` calls the
  // current `closed` and not one from an earlier render.
  useImperativeHandle(ref, () => ({
    show(shown) {
      // Replaces the code of an earlier `show`, so one popup can serve several receipts in turn.
      setCode(shown)
      popup.current?.show()
    },
    hide,
  }))
  // Follows the window when it is resized or turned. The card stays 40 narrower: 350 in a window
  // of 390.
  const { width } = useWindowDimensions()
  return (
    <Popup ref={popup} {...popupRules.PaymentCodePopup} close={hide}>
      <ClosableCard width={width - 40} close={hide}>
        <View style={styles.content}>
          <Text style={styles.company}>{deployment.collectionCompany}</Text>
          <QrCode text={code.qrText} size={170} />
          <Text style={styles.scan}>扫描二维码进行支付</Text>
          <Text style={styles.end}>{`该二维码将于${Tool.getDate(code.closeTime, 'yyyy年MM月dd日')}失效`}</Text>
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 30, paddingHorizontal: 20 },
  company: { ...bold, marginBottom: 24, fontSize: 17, lineHeight: 24, textAlign: 'center', color: Color.blackText },
  scan: { marginTop: 24, fontSize: 15, lineHeight: 22, color: Color.rowText },
  end: { marginTop: 6, fontSize: 13, lineHeight: 19, color: Color.quietGray },
})
