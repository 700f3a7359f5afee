import { dial } from '@/platform/dial'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { FollowData } from '@/service/endpoints/userApi'
import type { Thunk } from '@/store/createAppStore'

/** Loads the projects and contracts that the user follows. A failure leaves the old ones. */
export const getFollowData = (): Thunk => (dispatch) => {
  dispatch({ type: 'GetFollowDataStart', refreshing: true })
  return Api.getFollowData().then(
    ({ data }) => dispatch({ type: 'GetFollowDataSuc', followData: data ?? null }),
    () => dispatch({ type: 'GetFollowDataError' }),
  )
}

/** The row leaves the followed ones without loading them anew, whatever else has changed there in the meantime. */
const unfollows =
  (rows: keyof FollowData, call: (params: undefined, suffix: string) => Promise<ApiReply<unknown>>) =>
  (id: number): Thunk =>
  (dispatch, getState) =>
    ask(() => call(undefined, `${id}/follow`), {
      done() {
        const { followData } = getState().followReducer
        const left = followData?.[rows]?.filter((row) => row.id !== id)
        dispatch({ type: 'UpdateFollowData', followData: { ...followData, [rows]: left } })
      },
    })

export const unFollowMineContract = unfollows('contracts', Api.unFollowContract)
export const unFollowMineProject = unfollows('projects', Api.unFollowProject)

/** Calls the people who help with the app. */
export const getServiceTel = (): Thunk => () =>
  ask(() => Api.getServiceTel(), {
    ...{ needsData: true, failed: Constants.No_net, timedOut: '请求超时，请检查网络', fault: Constants.No_net },
    done: (phone) => dial(phone!),
  })
