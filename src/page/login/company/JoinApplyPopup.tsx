/*
 * Shows a card with a company and a field for a remark, and hands the remark to `apply`. The
 * parent opens it through the ref, as no prop does so. Company and remark are state of this
 * component, outside the card, so they outlast a close by the mark and are cleared by `hide`.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { CommitInput } from '@/component/row/CommitInput'
import { Color } from '@/service/Color'
import type { Corporation } from '@/service/UserData'
import { SubmitButton } from '../SubmitButton'
import { CompanyLogo } from './CompanyLogo'

export interface JoinApplyHandle {
  /**
   * Replaces the company but leaves the remark, so words typed before a close by the mark are
   * there again.
   */
  show(company: Corporation): void
  /** Forgets the company and the remark too. */
  hide(): void
}

interface JoinApplyPopupProps {
  ref?: Ref<JoinApplyHandle>
  /**
   * Gets the remark alone: the parent has to remember which company it passed to `show`.
   */
  apply: (remark: string) => void
}

/** Asks for a few words to the company that the user wants to join. Closed by its mark, it keeps them. */
export function JoinApplyPopup({ ref, apply }: JoinApplyPopupProps) {
  const popup = useRef<PopupHandle>(null)
  const [company, setCompany] = useState<Corporation>()
  const [remark, setRemark] = useState('')
  const close = () => popup.current?.hide()
  const hide = () => {
    close()
    setCompany(undefined)
    setRemark('')
  }
  // Without a list of dependencies the handle is made anew on each render.
  useImperativeHandle(ref, () => ({
    show(shown) {
      setCompany(shown)
      popup.current?.show()
    },
    hide,
  }))

  // Closes at once, without waiting for what `apply` starts, and the next `show` begins with an
  // empty remark. The button is `ready` from the start, so an empty remark can be sent too.
  const submit = () => {
    apply(remark)
    hide()
  }
  return (
    <Popup ref={popup} {...popupRules.JoinApplyPopup}>
      {company && (
        <ClosableCard width={285} close={close}>
          <View style={styles.logo}>
            <CompanyLogo size={85} address={company.logo} />
          </View>
          <Text style={styles.name}>{company.fullName}</Text>
          <CommitInput
            value={remark}
            onChangeText={setRemark}
            maxNum={20}
            multiline
            placeholder="附言"
            style={styles.remark}
          />
          <SubmitButton title="提交申请" ready onPress={submit} style={styles.submit} />
        </ClosableCard>
      )}
    </Popup>
  )
}

/**
 * The side margin of 20 on `submit` replaces the button's own 25 and lines it up with the remark
 * field.
 */
const styles = StyleSheet.create({
  logo: { marginTop: 26 },
  name: {
    ...bold,
    marginTop: 14,
    marginHorizontal: 20,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
    color: Color.text,
  },
  remark: {
    alignSelf: 'stretch',
    height: 76,
    marginTop: 18,
    marginHorizontal: 20,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 15,
    lineHeight: 21,
    textAlignVertical: 'top',
    color: Color.text,
    backgroundColor: '#f5f6fa',
  },
  submit: { alignSelf: 'stretch', marginTop: 18, marginBottom: 22, marginHorizontal: 20 },
})
