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
  screen: Screen<object, { type: string }>
}

/** How long a run has been waiting, and what the list that it was opened from lets the user do with it. */
export function StayTimeBar({ run, screen }: StayTimeBarProps) {
  const { bar, popups } = useDecisions(screen, run, { tellsUrge: false })
  const [next] = run.futureAudits ?? []
  const isNext = isSame(next?.auditorId, useUser().id)
  const bottom = useBottomSpace()
  const { type } = screen.params

  const ways =
    type === Approval_Mine_Apply && next && !isReturned(run)
      ? ([
          ['撤回', red, bar.cancelApproval],
          ['催办', green, bar.urgeApproval],
        ] as const)
      : type === Approval_Mine_Self && isNext
        ? ([
            ['驳回', red, bar.returnBackApproval],
            ['终止', Color.themeColor, bar.endApproval],
            ['同意', green, bar.agreeApproval],
          ] as const)
        : undefined
  if (!ways) return null
  return (
    // White down to the edge of the window, where the page keeps a space free.
    <View style={[styles.foot, { paddingBottom: bottom, marginBottom: -bottom }]}>
      <View style={styles.stay}>
        <Text style={styles.caption}>停留时长</Text>
        <Text style={styles.time}>{stayTime(next?.startTime)}</Text>
      </View>
      {ways.map(([title, backgroundColor, act]) => (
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

const red = Color.red
const green = '#3db33d'

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', backgroundColor: 'white' },
  stay: { flex: 1, height: 60, justifyContent: 'center', paddingHorizontal: 13 },
  caption: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
  time: { fontSize: 14, lineHeight: 20, color: red },
  button: { width: 90, height: 60 },
  title: { fontSize: 16, color: 'white' },
})
