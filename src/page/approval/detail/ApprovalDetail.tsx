/*
 * Shows a run in two tabs, its facts and its timeline, with a limit tip and an action bar below.
 * The run arrives as a route parameter and is kept in screen state, so that a refresh notification
 * can replace it and all parts redraw from the same object.
 */
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { ApprovalTimeline } from '../ApprovalTimeline'
import { OverLimitTip } from '../OverLimitTip'
import type { ApprovalRoutes } from '../routes'
import { ApprovalInfoPanel } from './ApprovalInfoPanel'
import { StayTimeBar } from './StayTimeBar'

/** A run by itself, whatever document it is about. Nobody decides on what is no longer so. */
export function ApprovalDetail() {
  // The id is read from state when the notification comes. A failed request is swallowed and
  // leaves the run in sight.
  const [{ approvalDetail: run }, screen] = useScreen(
    ({ approvalDetail }: ApprovalRoutes['ApprovalDetail']) => ({ approvalDetail }),
    ({ state, setState, listen }) =>
      listen('Notify_Refresh_Billing_Detail', () =>
        Api.approvalDetail(undefined, state.approvalDetail.id).then(
          ({ data }) => {
            // A reply without data must not clear the run, since the title below reads it
            // unguarded.
            if (data) setState({ approvalDetail: data })
          },
          () => {},
        ),
      ),
  )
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
