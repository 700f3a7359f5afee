/*
 * Shows a run that was read before the page opened: it comes in with the route parameters and goes
 * to the timeline in the second tab. Nothing is requested here.
 */
import { View } from 'react-native'
import { Page } from '@/component/Page'
import { SwipeTabs } from '@/component/SwipeTabs'
import { Text } from '@/component/Text'
import { useScreen } from '@/screen/useScreen'
import { ApprovalTimeline } from './ApprovalTimeline'
import type { ApprovalRoutes } from './routes'

/** The course of an approval by itself. */
export function ApprovalSinglePage() {
  // The selector takes the route's parameters and returns the first state of the screen.
  const [{ approvalData }] = useScreen(({ approvalData }: ApprovalRoutes['ApprovalSinglePage']) => ({ approvalData }))
  return (
    <Page title="审批详情">
      <SwipeTabs
        tabs={[
          ['基本信息', <View key={1}><Text>一</Text></View>],
          ['审批流程', <ApprovalTimeline key={2} detail={approvalData} />],
        ]}
      />
    </Page>
  )
}
