/*
 * Puts a business payment into the approval frame: the rows and files fill the first tab, while
 * the frame adds the decisions and the course of the run.
 */
import { PaymentRows } from '@/page/payment/PaymentRows'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { ApprovalPage } from './ApprovalPage'
import { InfoColumn } from '@/attachment/InfoColumn'
import type { ApprovalRoutes } from './routes'
import { mayEdit } from './standing'

/** A business payment with its approval. */
export function BusinessApprovalDetail() {
  const [{ approvalDetail }, screen] = useScreen((params: ApprovalRoutes['BusinessApprovalDetail']) => ({
    approvalDetail: params.approvalDetail,
  }))
  const { dealing, process, documents } = approvalDetail
  const { label = '', title, creatorId } = dealing
  const user = useUser()
  // `refreshDetail` does nothing because this page gets its new data through the events that
  // `DocumentPage` listens to. The function reaches the frame only if `mayEdit` allows it;
  // otherwise there is no edit button.
  const edit = () =>
    screen.navigation.navigate('EditBusinessPay', { label, detailData: approvalDetail, refreshDetail: () => {} })
  return (
    <ApprovalPage
      screen={screen}
      title={title}
      edit={mayEdit(process, creatorId, user.id) && edit}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            <PaymentRows screen={screen} otherwise={['收款方', '收款日期']} />
          </InfoColumn>,
        ],
      ]}
    />
  )
}
