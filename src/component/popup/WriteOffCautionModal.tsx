import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { Color } from '@/service/Color'
import { ClosableCard } from './ClosableCard'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'

/** Warns when a form's payment is no longer to be written off against invoices. */
export function WriteOffCautionModal({ ref }: { ref?: Ref<PopupHandle> }) {
  const popup = useRef<PopupHandle>(null)
  const hide = () => popup.current?.hide()
  useImperativeHandle(ref, () => ({ show: () => popup.current?.show(), hide }))
  const { width } = useWindowDimensions()
  return (
    <Popup ref={popup} {...popupRules.WriteOffCautionModal}>
      <ClosableCard width={width * 0.65} close={hide}>
        <Text style={styles.title}>注意</Text>
        <Text style={styles.text}>请确定无法取得发票或无需发票再取消核销</Text>
        <TextButton
          title="我已了解"
          onPress={hide}
          bgStyle={[styles.button, { width: width / 2 }]}
          textStyle={styles.buttonText}
        />
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: 20, fontSize: 17, color: 'black' },
  text: { margin: 20, fontSize: 16, lineHeight: 24, color: '#666666', textAlign: 'center' },
  button: { height: 40, marginBottom: 20, borderRadius: 8, backgroundColor: Color.themeColor },
  buttonText: { fontSize: 16, color: 'white' },
})
