/*
 * Shows one seal request from the detail that came with the route, and offers editing when
 * useMayEdit allows it. Editing pushes the form with the detail now in state and a callback that
 * reads the request anew and puts the reply into this page's state, so its rows redraw.
 */
import { InfoColumn } from '@/attachment/InfoColumn'
import { DocumentPage } from '@/page/approval/DocumentPage'
import { useMayEdit } from '@/page/approval/useApprovalDetail'
import { useScreen } from '@/screen/useScreen'
import type { StampDetail } from '@/service/endpoints/stampApi'
import type { StampRoutes } from './routes'
import { refreshStampDetail } from './StampDetailActions'
import { StampRows } from './StampRows'

/** A seal request as its applicant reads it, or who manages the seals. */
export function StampApplyDetail() {
  // The route's detail is only the starting state. A refresh replaces it through setState, while
  // the params keep the old one.
  const [{ approvalDetail }, screen] = useScreen<{ approvalDetail: StampDetail }, StampRoutes['StampApplyDetail']>(
    ({ approvalDetail }) => ({ approvalDetail }),
  )
  const { stamp, documents } = approvalDetail
  const edit = () =>
    screen.navigation.push('EditStampApply', {
      detailData: approvalDetail,
      refreshStampDetail: () => screen.dispatch(refreshStampDetail(screen.params.progressId, screen)),
    })
  return (
    <DocumentPage
      screen={screen}
      title={stamp?.usage}
      edit={useMayEdit(approvalDetail, stamp?.creatorId) && edit}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            <StampRows detail={approvalDetail} alwaysNumber />
          </InfoColumn>,
        ],
      ]}
    />
  )
}
