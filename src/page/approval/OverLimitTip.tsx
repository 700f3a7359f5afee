import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { sub } from '@/service/money'
import { TipsBar } from './TipsBar'

/** Warns whoever looks at a document that is above the fee standard. */
export const OverLimitTip = ({ run }: { run?: ApprovalProcess | null }) =>
  run?.overlimit && <TipsBar tips={`请注意！该单据已超出费用标准${sub(run.amount, run.limitAmount)}元`} />
