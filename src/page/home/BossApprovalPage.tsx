import { Page } from '@/component/page/Page'

/** Two routes that lead to an empty page of their own. */
export const BossApprovalPage = () => <Page title="审批" back={false} />
export const FinanceApprovalPage = BossApprovalPage
