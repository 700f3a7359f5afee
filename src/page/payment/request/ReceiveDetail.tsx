/*
 * Binds the shared request page to the receive kind and to the form EditReceive, which also gets
 * the callback that refreshes the page.
 */
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { RequestDetail } from './RequestDetail'
import { requestKind } from './requestKinds'

/** Money that somebody asks to be paid. */
export function ReceiveDetail() {
  const [, { navigation }] = useScreen({})
  return (
    <RequestDetail
      kind={requestKind(Constants.Label_Receive)}
      edit={(detailData, refreshDetail) => navigation.push('EditReceive', { detailData, refreshDetail })}
    />
  )
}
