import { ComputeUtils } from '@/service/ComputeUtils'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import { ApprovalActionBar } from './ApprovalActionBar'
import { DocumentPage } from './DocumentPage'
import type { DocumentPageProps } from './DocumentPage'
import { TipsBar } from './TipsBar'
import { useDecisions } from './useDecisions'

/** The frame of every page on which a document can be approved. */
export function ApprovalPage<Detail extends AuditedDetail>(page: DocumentPageProps<Detail>) {
  const run = page.screen.state.approvalDetail.process
  const { bar, popups } = useDecisions(page.screen, run)
  const excess = run?.overlimit && ComputeUtils.sub(run.amount, run.limitAmount)
  return (
    <DocumentPage {...page}>
      <TipsBar tips={run?.overlimit ? `请注意！该单据已超出费用标准${excess}元` : ''} />
      <ApprovalActionBar {...bar} />
      {popups}
    </DocumentPage>
  )
}
