/*
 * Shows the buttons that fit the user's standing in an approval run. standing() decides from the
 * progress and the user's id whether the three answers, the pair for withdrawing and urging, or
 * nothing appears. Presses go to the parent's callbacks, while the wait between urges lives in
 * useUrgeWait, fed by lastUrgeTime and through the ref.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { standing } from './standing'
import { useUrgeWait } from './useUrgeWait'

export interface ApprovalActionBarHandle {
  /** The approver was urged at this time: the next urge has to wait for an hour. */
  setLastRemindTime(time: number): void
}

export interface ApprovalActionBarProps {
  ref?: Ref<ApprovalActionBarHandle>
  progress?: ApprovalProcess | null
  lastUrgeTime?: number | null
  cancelApproval: () => void
  urgeApproval: () => void
  endApproval: () => void
  returnBackApproval: () => void
  agreeApproval: () => void
}

/** Offers what the signed-in user may do with a run as it stands now, or nothing. */
export function ApprovalActionBar({ ref, progress, lastUrgeTime, ...ways }: ApprovalActionBarProps) {
  const { title, waits, setLastRemindTime } = useUrgeWait(lastUrgeTime)
  // Without a dependency list the handle is renewed after each render, so it carries the current
  // setter.
  useImperativeHandle(ref, () => ({ setLastRemindTime }))
  const { mayDecide, mayWithdraw } = standing(progress, useUser().id)
  const bottom = useBottomSpace()
  // Stands below all hooks, since React needs them to run in the same order on each render, also
  // on one that shows nothing. Deciding comes first: someone who may do both sees only the three
  // answers.
  if (!mayDecide && !mayWithdraw) return null
  return (
    // White down to the edge of the window, where the page keeps a space free.
    <View style={[styles.foot, { paddingBottom: bottom, marginBottom: -bottom }]}>
      {mayDecide ? (
        <DecisionBar {...ways} />
      ) : (
        <View style={[styles.bar, styles.ofStarter]}>
          <TextButton title="撤回" onPress={ways.cancelApproval} bgStyle={styles.outlined} textStyle={styles.blue} />
          <TextButton
            title={title}
            onPress={() => {
              // The button stays pressable while the wait lasts and merely looks grey, so the
              // press itself has to be ignored.
              if (!waits) ways.urgeApproval()
            }}
            bgStyle={[styles.filled, waits && styles.waiting]}
            textStyle={[styles.white, waits && styles.wait]}
          />
        </View>
      )}
    </View>
  )
}

/**
 * Just the callbacks that the answers need, so the bar can be used without a run or a ref.
 */
type DecisionBarProps = Pick<ApprovalActionBarProps, 'endApproval' | 'returnBackApproval' | 'agreeApproval'>

/** The three answers of an approver. */
export const DecisionBar = ({ endApproval, returnBackApproval, agreeApproval }: DecisionBarProps) => (
  <View style={styles.bar}>
    <TextButton title="终止" onPress={endApproval} bgStyle={styles.plain} textStyle={styles.grey} />
    <TextButton title="驳回" onPress={returnBackApproval} bgStyle={styles.outlined} textStyle={styles.blue} />
    <TextButton title="同意" onPress={agreeApproval} bgStyle={styles.filled} textStyle={styles.white} />
  </View>
)

const button = { flex: 1, height: 46, borderRadius: 8 } as const

/**
 * The bar pads only its right side: the plain button begins at the edge, and its margin of -12
 * cancels the gap after it. The starter's pair has no such button and adds the left padding.
 */
const styles = StyleSheet.create({
  foot: { backgroundColor: 'white' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 75,
    paddingRight: 12,
    backgroundColor: 'white',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#e4e6ee',
  },
  ofStarter: { paddingLeft: 12 },
  plain: { width: 75, height: 46, marginRight: -12 },
  outlined: { ...button, borderWidth: 1, borderColor: Color.themeColor },
  filled: { ...button, backgroundColor: Color.themeColor },
  waiting: { backgroundColor: '#e5e5e5' },
  grey: { fontSize: 16, color: Color.grayText },
  blue: { ...bold, fontSize: 16, color: Color.themeColor },
  white: { ...bold, fontSize: 16, color: 'white' },
  wait: { color: Color.grayText },
})
