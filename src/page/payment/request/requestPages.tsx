import { useRoute } from '@react-navigation/native'
import { Constants } from '@/service/Constants/Constants'
import type { PaymentRoutes } from '../routes'
import { RequestForm } from './RequestForm'
import { requestKind } from './requestKinds'

const useParams = <Page extends keyof PaymentRoutes>() => useRoute().params as PaymentRoutes[Page]

/** Asks to borrow money, or to get back what was spent. */
export const NewBorrow = () => <RequestForm kind={requestKind(useParams<'NewBorrow'>().label)} />

/** The request keeps its label: an expense must not become a debt. */
export function EditBorrow() {
  const { label, detailData, refreshDetail } = useParams<'EditBorrow'>()
  return <RequestForm kind={requestKind(label)} saved={detailData} refreshDetail={refreshDetail} />
}

/** Asks to be paid money. */
export const NewReceive = () => <RequestForm kind={requestKind(Constants.Label_Receive)} />

export function EditReceive() {
  const { detailData, refreshDetail } = useParams<'EditReceive'>()
  return <RequestForm kind={requestKind(Constants.Label_Receive)} saved={detailData} refreshDetail={refreshDetail} />
}
