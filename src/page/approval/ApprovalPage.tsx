/*
 * Wraps a document page with the means to decide on it: `useDecisions` turns the screen and its
 * run into the props of the action bar and the popups that go with it.
 */
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import { ApprovalActionBar } from './ApprovalActionBar'
import { DocumentPage } from './DocumentPage'
import type { DocumentPageProps } from './DocumentPage'
import { OverLimitTip } from './OverLimitTip'
import { useDecisions } from './useDecisions'

/** The frame of every page on which a document can be approved. */
export function ApprovalPage<Detail extends AuditedDetail>(page: DocumentPageProps<Detail>) {
  const run = page.screen.state.approvalDetail.process
  const { bar, popups } = useDecisions(page.screen, run)
  // The children written here replace any `children` in `page`, because nested JSX wins over a
  // spread prop.
  return (
    <DocumentPage {...page}>
      <OverLimitTip run={run} />
      <ApprovalActionBar {...bar} />
      {popups}
    </DocumentPage>
  )
}
