import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

/** Loads the projects and contracts that the user follows. A failure leaves the old ones. */
export const getFollowData = (): Thunk => (dispatch) => {
  dispatch({ type: 'GetFollowDataStart', refreshing: true })
  return Api.getFollowData().then(
    ({ data }) => dispatch({ type: 'GetFollowDataSuc', followData: data ?? null }),
    () => dispatch({ type: 'GetFollowDataError' }),
  )
}
