import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { RequestDetail } from '../request/RequestDetail'
import { requestKind } from '../request/requestKinds'
import type { PaymentRoutes } from '../routes'

/** Borrowed money, or an expense, as it was asked for with the older form. */
export function BorrowDetail() {
  const [, { params, navigation }] = useScreen<object, PaymentRoutes['BorrowDetail']>({})
  // Without a label the page was opened for a borrowing.
  const { label = Constants.Label_Borrow } = params
  return (
    <RequestDetail
      kind={requestKind(label)}
      edit={(detailData, refreshDetail) => navigation.push('EditBorrow', { label, detailData, refreshDetail })}
    />
  )
}
