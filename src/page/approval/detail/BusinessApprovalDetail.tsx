/*
 * Puts the payment's rows into the approval page and lets `useMayEdit` decide whether editing is
 * offered.
 */
import { PaymentRows } from '@/page/payment/pay/PaymentRows'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { ApprovalPage } from '../ApprovalPage'
import { infoTab } from '../infoTab'
import { useApprovalDetail, useMayEdit } from '../useApprovalDetail'

/** A business payment with its approval. */
export function BusinessApprovalDetail() {
  const [{ approvalDetail }, screen] = useApprovalDetail<BusinessPayDetailData>()
  // `dealing` is read without a guard, so the detail must carry it.
  const { label = '', title, creatorId } = approvalDetail.dealing
  const edit = () =>
    screen.navigation.navigate('EditBusinessPay', { label, detailData: approvalDetail, refreshDetail: () => {} })
  // `useMayEdit` is a hook and has to run on each render: keep it left of the `&&`.
  return (
    <ApprovalPage
      screen={screen}
      title={title}
      edit={useMayEdit(approvalDetail, creatorId) && edit}
      tabs={[infoTab(approvalDetail, <PaymentRows screen={screen} otherwise={['收款方', '收款日期']} />)]}
    />
  )
}
