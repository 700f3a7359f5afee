/*
 * Asks with four checkboxes which contact details are to be hidden. The caller opens it through
 * the ref with the present flags, which become the ticks. Ticking changes only the popup's own
 * state; the result leaves through save when the user confirms, and cancelling just hides the
 * popup.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { DialogCard, DialogTitle } from '@/component/popup/DialogCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import type { HiddenDetails } from '@/service/endpoints/contactsApi'

export interface HideContactHandle {
  show(hidden: HiddenDetails): void
  hide(): void
}

/**
 * The input of show may lack flags, but save receives all four, so the caller need not tell false
 * from absent.
 */
interface HideContactPopupProps {
  ref?: Ref<HideContactHandle>
  save: (hidden: Required<HiddenDetails>) => void
}

/**
 * The first of each pair is the key in the hidden state as well as the row's key, so a new detail
 * needs an entry here, in nothing and in the defaults below.
 */
const details = [
  ['hidePhone', '登录账号/联系电话'],
  ['hideEmail', '常用邮箱'],
  ['hideQq', '联系QQ'],
  ['hideWechat', '微信号'],
] as const
const nothing = { hidePhone: false, hideEmail: false, hideQq: false, hideWechat: false }

/** Asks which of the user's own contact details colleagues may not see. */
export function HideContactPopup({ ref, save }: HideContactPopupProps) {
  const [hidden, setHidden] = useState(nothing)
  // Showing replaces all ticks, so those left by a cancelled round are gone. Defaults fill what is
  // absent: show({ hidePhone: true }) ticks the phone and unticks the other three. Picking the
  // four fields also keeps the rest of a passed person out of the state.
  const { popup, hide } = usePopup(
    ref,
    ({ hidePhone = false, hideEmail = false, hideQq = false, hideWechat = false }) =>
      setHidden({ hidePhone, hideEmail, hideQq, hideWechat }),
  )
  const confirm = () => {
    hide()
    save(hidden)
  }
  return (
    <Popup ref={popup} {...popupRules.HideContactPopup}>
      <DialogCard cancel={hide} confirm={confirm} style={styles.card}>
        <DialogTitle>隐藏联系方式</DialogTitle>
        <Text style={styles.hint}>被选中的联系方式将不会被其他人看到</Text>
        {details.map(([field, name]) => (
          <PressRow
            key={field}
            role="checkbox"
            aria-checked={hidden[field]}
            style={styles.row}
            onPress={() => setHidden({ ...hidden, [field]: !hidden[field] })}
          >
            <Picture name={hidden[field] ? 'ticked' : 'unticked'} width={17} />
            <Text style={styles.name}>{name}</Text>
          </PressRow>
        ))}
      </DialogCard>
    </Popup>
  )
}

/**
 * The card's width follows from (375 - 100) / 375 = 0.7333.
 */
const styles = StyleSheet.create({
  // The window less 100 units of a 375 wide one.
  card: { alignSelf: 'center', width: '73.33%' },
  hint: {
    marginHorizontal: 20,
    marginBottom: 10,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Color.quietGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 42, paddingHorizontal: 24 },
  name: { fontSize: 15, lineHeight: 21, color: Color.rowText },
})
