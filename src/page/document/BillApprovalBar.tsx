import { ApprovalActionBar } from '@/page/approval/ApprovalActionBar'
import { useDecisions } from '@/page/approval/useDecisions'
import type { Screen } from '@/screen/useScreen'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

interface BillApprovalBarProps {
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'later' | 'params'>
  progress?: ApprovalProcess | null
  /** Runs once the user has decided or withdrawn. */
  decided: () => void
}

/** What the user may do with the approval of a document, and the questions that go with it. */
export function BillApprovalBar({ screen, progress, decided }: BillApprovalBarProps) {
  const { bar, popups } = useDecisions(screen, progress, { own: true, decided })
  return (
    <>
      <ApprovalActionBar {...bar} />
      {popups}
    </>
  )
}
