/*
 * Shows how long the next audit has been pending, beside buttons for the user's part in the run.
 * The list type in the route picks the set: the applicant's or the approver's. `useDecisions`
 * supplies both the handlers and the popups, which are rendered within the bar.
 */
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import type { Screen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { isReturned, isSame } from '../standing'
import { stayTime } from '../timeline'
import { useDecisions } from '../useDecisions'

const { Approval_Mine_Apply, Approval_Mine_Self } = Constants

interface StayTimeBarProps {
  run: ApprovalProcess
  /**
   * `type` must be in the route's parameters: without a matching one there is no bar.
   */
  screen: Screen<object, { type: string }>
}

/** How long a run has been waiting, and what the list that it was opened from lets the user do with it. */
export function StayTimeBar({ run, screen }: StayTimeBarProps) {
  // This and the hooks below stand above the early return, so that they run in the same order on
  // each render.
  const { bar, popups } = useDecisions(screen, run, { tellsUrge: false })
  // The first future audit is the one being waited for; with none, `next` is undefined.
  const [next] = run.futureAudits ?? []
  const user = useUser()
  const bottom = useBottomSpace()
  const { type } = screen.params

  const ownWays = [
    { title: '撤回', backgroundColor: red, act: bar.cancelApproval },
    { title: '催办', backgroundColor: green, act: bar.urgeApproval },
  ]
  const approverWays = [
    { title: '驳回', backgroundColor: red, act: bar.returnBackApproval },
    { title: '终止', backgroundColor: Color.themeColor, act: bar.endApproval },
    { title: '同意', backgroundColor: green, act: bar.agreeApproval },
  ]
  // The applicant can act only while an audit is still to come and the run hasn't been returned.
  const isOwn = type === Approval_Mine_Apply && next && !isReturned(run)
  // Coming from the approver's list isn't enough: the next audit must be this user's.
  const isAsked = type === Approval_Mine_Self && isSame(next?.auditorId, user.id)
  if (!isOwn && !isAsked) return null
  // Both can't hold at once, as they ask for different types.
  const ways = isOwn ? ownWays : approverWays
  // Padding and negative margin cancel out: a `bottom` of 34 adds 34 of white and pulls the bar
  // down by as much.
  return (
    // White down to the edge of the window, where the page keeps a space free.
    <View style={[styles.foot, { paddingBottom: bottom, marginBottom: -bottom }]}>
      <View style={styles.stay}>
        <Text style={styles.caption}>停留时长</Text>
        <Text style={styles.time}>{stayTime(next?.startTime)}</Text>
      </View>
      {ways.map(({ title, backgroundColor, act }) => (
        <TextButton
          key={title}
          title={title}
          onPress={act}
          bgStyle={[styles.button, { backgroundColor }]}
          textStyle={styles.title}
        />
      ))}
      {popups}
    </View>
  )
}

/**
 * Used in the component above, which is fine as long as it runs only after the module has loaded.
 */
const red = Color.red
const green = '#3db33d'

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', backgroundColor: 'white' },
  stay: { flexGrow: 1, flexBasis: 105, justifyContent: 'center', paddingHorizontal: 13, paddingVertical: 1 },
  caption: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
  time: { fontSize: 14, lineHeight: 20, color: red },
  button: { flexShrink: 1, width: 90, minHeight: 60 },
  title: { fontSize: 16, color: 'white' },
})
