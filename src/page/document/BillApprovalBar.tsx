import { ApprovalActionBar } from '@/page/approval/ApprovalActionBar'
import { useDecisions } from '@/page/approval/useDecisions'
import type { Screen } from '@/screen/useScreen'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

interface BillApprovalBarProps {
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'later' | 'params'>
  progress?: ApprovalProcess | null
}

/** What the user may do with the approval of a document, and the questions that go with it. */
export function BillApprovalBar({ screen, progress }: BillApprovalBarProps) {
  const { bar, popups } = useDecisions(screen, progress, { own: true })
  return (
    <>
      <ApprovalActionBar {...bar} />
      {popups}
    </>
  )
}
