import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useScreen } from '@/screen/useScreen'
import { ApprovalTimeline } from '../ApprovalTimeline'
import { OverLimitTip } from '../OverLimitTip'
import type { ApprovalRoutes } from '../routes'
import { ApprovalInfoPanel } from './ApprovalInfoPanel'
import { StayTimeBar } from './StayTimeBar'

/** A run by itself, whatever document it is about. It stays as it was opened. */
export function ApprovalDetail() {
  const [{ approvalDetail: run }, screen] = useScreen(({ approvalDetail }: ApprovalRoutes['ApprovalDetail']) => ({
    approvalDetail,
  }))
  return (
    <Page title={run.title || run.name}>
      <SwipeTabs
        tabs={[
          [
            '基本信息',
            <ApprovalInfoPanel key="info" detail={run} noDetailItem={screen.params.noDetailItem} screen={screen} />,
          ],
          ['审批流程', <ApprovalTimeline key="run" detail={run} />],
        ]}
      />
      <OverLimitTip run={run} />
      <StayTimeBar run={run} screen={screen} />
    </Page>
  )
}
