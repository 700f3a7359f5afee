import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { DialogCard } from './DialogCard'
import { Popup } from './Popup'
import { popupRules } from './popupRules'
import { useTextPopup } from './useTextPopup'
import type { TextPopupHandle } from './useTextPopup'

interface AlertViewProps {
  ref?: Ref<TextPopupHandle>
  /** Asked when `show` is given no text. */
  message?: string
  /** "确定": the dialog stays until the holder hides it. */
  save?: () => void
  cancel?: () => void
}

/** Asks one question with "取消" and "确定". */
export function AlertView({ ref, message = '', save, cancel }: AlertViewProps) {
  const { popup, text, hide } = useTextPopup(ref)
  const refuse = () => {
    hide()
    cancel?.()
  }
  return (
    <Popup ref={popup} {...popupRules.AlertView} name={text || message} close={refuse}>
      <DialogCard cancel={refuse} confirm={() => save?.()} confirmColor={Color.rowText} style={styles.card}>
        <Text style={styles.question}>{text || message}</Text>
      </DialogCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  // The window less 100 units of a 375 wide one.
  card: { alignSelf: 'center', width: '73.33%' },
  question: {
    ...bold,
    marginHorizontal: 20,
    marginVertical: 30,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: Color.rowText,
  },
})
