import { useEffect } from 'react'
import type { ReactNode } from 'react'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import type { Screen } from '@/screen/useScreen'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import { deviceEvents } from '@/service/events'
import { Push } from '@/service/push'
import { updateApprovalProgress } from './ApprovalDetailActions'
import { ApprovalTimeline } from './ApprovalTimeline'

export interface DocumentPageProps<Detail extends AuditedDetail> {
  screen: Screen<{ approvalDetail: Detail }>
  title?: string
  white?: boolean
  /** Opens the form that changes the document; `false` for those who may not. */
  edit?: (() => void) | false
  /** The document itself. Its approval follows as the last tab. */
  tabs: readonly (readonly [label: string, content: ReactNode])[]
  /** Keeps the labels above a document without an approval. */
  alwaysTabs?: boolean
  /** Shows the document as it was when the page opened, whatever happens to it. */
  keeps?: boolean
  /** Stands under the tabs. */
  children?: ReactNode
}

/** The frame of every page that shows a document: its tabs, the course of its approval and what changes there. */
export function DocumentPage<Detail extends AuditedDetail>({
  screen,
  title,
  white,
  edit,
  tabs,
  alwaysTabs,
  keeps,
  children,
}: DocumentPageProps<Detail>) {
  useEffect(() => {
    if (keeps) return
    const readAgain = () => {
      const { process } = screen.state.approvalDetail
      if (process) screen.dispatch(updateApprovalProgress({ processType: process.type, objectId: process.objectId }))
    }
    const endings = [
      Push.addApprovalProcessChangeListener<Detail>(screen),
      deviceEvents.listen('Notify_Refresh_Billing_Detail', readAgain),
    ]
    return () => endings.forEach((end) => end())
  }, [screen, keeps])
  const [[, content]] = tabs
  const run = screen.state.approvalDetail.process
  const shown = run ? [...tabs, ['审批流程', <ApprovalTimeline key="run" detail={run} />] as const] : tabs
  const button = edit && (
    <NavBarButton rightFunc={edit} white={white}>
      编辑
    </NavBarButton>
  )
  return (
    <Page title={title} white={white} right={button}>
      {run || alwaysTabs ? <SwipeTabs tabs={shown} /> : content}
      {children}
    </Page>
  )
}
