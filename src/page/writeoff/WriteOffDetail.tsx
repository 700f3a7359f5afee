/*
 * Shows one write-off from the record that was loaded before the page opened. The record is copied
 * from the parameters into the state, so a refresh can replace it without navigating again.
 * Editing is offered only when isReturned accepts the process.
 */
import { DocumentPage } from '@/page/approval/DocumentPage'
import { infoTab } from '@/page/approval/infoTab'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import type { WriteOffRoutes } from './routes'
import { refreshWriteDetail } from './WriteOffActions'
import { WriteOffRows } from './WriteOffRows'

type Params = WriteOffRoutes['WriteOffDetail']

/** A write-off of the user. */
export function WriteOffDetail() {
  const [{ approvalDetail }, screen] = useScreen(({ approvalDetail }: Params) => ({ approvalDetail }))
  const edit = () =>
    screen.navigation.push('EidtWriteOff', {
      detailData: screen.state.approvalDetail,
      // Handed to the editor, which calls it after filing again; it reloads the record by
      // progressId into this page's state.
      refreshDetail: () => screen.dispatch(refreshWriteDetail(screen.params.progressId, screen)),
    })
  return (
    <DocumentPage
      screen={screen}
      title={approvalDetail.sheet?.title}
      edit={isReturned(approvalDetail.process) && edit}
      tabs={[infoTab(approvalDetail, <WriteOffRows detail={approvalDetail} screen={screen} />)]}
    />
  )
}
