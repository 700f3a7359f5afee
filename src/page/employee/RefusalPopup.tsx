/*
 * Asks for the reason of a refusal and hands it to the owner with the application's id. Opening it
 * stores the id and empties the reason, and confirming passes both on. The length is checked while
 * typing, as a warning, and again on confirming, where it decides. The pop-up does not close on
 * confirming: the owner hides it through the handle.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import type { ToastHandle } from '@/component/base/FadeToast'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ToastView } from '@/component/base/ToastView'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { CommitInput } from '@/component/row/CommitInput'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { PillButton } from './PillButton'

export interface RefusalHandle {
  /** Asks why this application is refused. */
  show(id: Id): void
  hide(): void
}

interface RefusalPopupProps {
  ref?: Ref<RefusalHandle>
  refuse: (id: Id, reason: string) => void
}

/**
 * Counted by the length of the string, in UTF-16 units, so most Chinese characters count as one
 * and many emoji as two or more.
 */
const longest = 20

export function RefusalPopup({ ref, refuse }: RefusalPopupProps) {
  const toast = useRef<ToastHandle>(null)
  // The id 0 only fills the place until show brings a real one.
  const [{ id, reason }, setState] = useState<{ id: Id; reason: string }>({ id: 0, reason: '' })
  // Starts with an empty reason each time, so what was typed for one applicant never goes to the
  // next.
  const { popup, hide } = usePopup(ref, (id) => setState({ id, reason: '' }))
  // Tells whether the text is short enough and shows the toast if not: 20 characters pass in
  // silence, 21 bring the message. An empty reason passes as well.
  const fits = (text: string) => {
    if (text.length > longest) toast.current?.show(`最多输入${longest}个字`)
    return text.length <= longest
  }
  // Keeps a text that is too long instead of cutting it, so the user can shorten it without losing
  // words. The id must be set again, because setState replaces the whole object.
  const change = (reason: string) => {
    setState({ id, reason })
    fits(reason)
  }
  // Needs its own check, since change lets a long text stand. When it fails, the pop-up stays open
  // with the text in it.
  const confirm = () => {
    if (fits(reason)) refuse(id, reason)
  }
  const { width } = useWindowDimensions()
  return (
    <Popup ref={popup} {...popupRules.RefusalPopup}>
      <ClosableCard width={width - 98} close={hide}>
        <Text style={styles.title}>确定拒绝该员工加入吗？</Text>
        <CommitInput
          value={reason}
          onChangeText={change}
          multiline
          placeholder="请输入拒绝原因(20字以内）"
          aria-label="拒绝原因"
          style={styles.reason}
        />
        <PillButton title="拒绝加入" onPress={confirm} style={styles.button} />
      </ClosableCard>
      <ToastView ref={toast} />
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, marginTop: 22, fontSize: 16, lineHeight: 23, color: Color.text },
  reason: {
    alignSelf: 'stretch',
    height: 70,
    marginTop: 16,
    marginHorizontal: 20,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: Color.text,
    backgroundColor: '#f5f6fa',
  },
  button: { alignSelf: 'stretch', marginHorizontal: 20, marginVertical: 20 },
})
