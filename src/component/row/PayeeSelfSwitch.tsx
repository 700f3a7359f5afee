/*
 * Shows two exclusive boxes, 自己 and 他人, marked from one boolean, so that the marks are opposite by
 * construction. A press keeps the new value and then reports it; the ref handle only keeps it.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { ExclusiveChoice, useFollowedChoice } from './ExclusiveChoice'

export interface PayeeSelfSwitchHandle {
  /** Sets the choice without telling the holder. */
  setSelectSelf(self: boolean): void
}

interface PayeeSelfSwitchProps {
  ref?: Ref<PayeeSelfSwitchHandle>
  title: string
  isSelf?: boolean
  selectSelf: (self: boolean) => void
  nameColor?: string
}

/** Says whether the payee, claimant or borrower is the user or somebody else. */
export function PayeeSelfSwitch(props: PayeeSelfSwitchProps) {
  const { ref, title, isSelf, selectSelf, nameColor } = props
  // `isSelf` goes in as it is: with `|| undefined` the valid choice false would be lost as if
  // nothing were given.
  const [self, setSelf] = useFollowedChoice(props, isSelf, true)
  useImperativeHandle(ref, () => ({ setSelectSelf: setSelf }), [setSelf])
  return (
    <ExclusiveChoice
      name={title}
      isRequest
      nameColor={nameColor}
      fades
      options={[
        { name: '自己', value: true, check: self },
        { name: '他人', value: false, check: !self },
      ]}
      choose={({ value }) => {
        setSelf(value)
        selectSelf(value)
      }}
    />
  )
}
