/*
 * Shows just the timeline of a run that the route hands over, without loading anything.
 */
import { Page } from '@/component/page/Page'
import { NothingToShow } from '@/component/page/PageTrouble'
import { useScreen } from '@/screen/useScreen'
import { ApprovalTimeline } from '../ApprovalTimeline'
import type { ApprovalRoutes } from '../routes'

/** The course of an approval by itself. */
export function ApprovalSinglePage() {
  const [{ approvalData }] = useScreen(({ approvalData }: ApprovalRoutes['ApprovalSinglePage']) => ({ approvalData }))
  // The route may come without a run; this stands in before the timeline would need one.
  if (!approvalData) return <NothingToShow />
  return (
    <Page title="审批详情">
      <ApprovalTimeline detail={approvalData} />
    </Page>
  )
}
