import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import type { ApprovalRoutes } from '../routes'
import { ApprovalTabs } from './ApprovalTabs'

/** The approval lists on a page of their own, for what leads here from outside the tabs. */
export function ApprovalList() {
  const [{ first }] = useScreen((params: ApprovalRoutes['ApprovalList']) => ({ first: params?.initPageIndex ?? 0 }))
  return (
    <Page title="审批">
      <ApprovalTabs first={first} />
    </Page>
  )
}
