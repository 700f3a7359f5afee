/*
 * Sets up the shared stamp form for a request that already exists: `savedStamp` turns the route's
 * `detailData` into the first state, and `modifyStampApply` sends the result.
 */
import { useRoute } from '@react-navigation/native'
import type { StampRoutes } from './routes'
import { savedStamp } from './stamp'
import { modifyStampApply } from './StampActions'
import { StampForm } from './StampForm'
import type { StampFormKind } from './StampForm'

type Params = StampRoutes['EditStampApply']

const kind: StampFormKind<Params> = {
  title: '用章编辑',
  send: modifyStampApply,
  noSeal: '请选择印章类型',
  start: ({ detailData }) => savedStamp(detailData),
}

/** Changes a seal request that came back, and files it again. */
export function EditStampApply() {
  // The documents go to the form separately from the state that `start` builds.
  const { detailData } = useRoute().params as Params
  return <StampForm kind={kind} documents={detailData.documents} />
}
