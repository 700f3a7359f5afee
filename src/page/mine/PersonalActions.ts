import { setUserData, setUserInfo } from '@/page/login/UserActions'
import { dial } from '@/platform/dial'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Bulletin } from '@/service/endpoints/noticeApi'
import type { FollowData } from '@/service/endpoints/userApi'
import { deviceEvents } from '@/service/events'
import { gateway } from '@/service/gateway'
import type { FooterAction } from '@/store/actions'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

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
  (id: Id): Thunk =>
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
  ask(gateway.serviceTel, {
    needsData: true,
    failed: Constants.No_net,
    timedOut: '请求超时，请检查网络',
    fault: Constants.No_net,
    done: (phone) => dial(phone!),
  })
const noNotices = { text: '未获取到相关数据', icon: 'no_net', reload: true } as const

/** One page of the company's notices. */
export const getNoticeList =
  (page: number, held: Bulletin[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetNotice'),
      noList: noNotices,
      ask: (paging) => Api.getNoticeList(paging),
    })

export const setNoticeFooter = (showFoot: FootState): FooterAction<'noticeReducer'> => ({
  type: 'SetNoticeFooter',
  showFoot,
})

/** Makes an uploaded picture that of the user, for everybody. */
export const modifyAvatar =
  (avatar: string): Thunk =>
  (dispatch, getState) =>
    ask(() => Api.modifyAvatar({ value: avatar }), {
      done() {
        // Whoever was signed in when the upload began may hold an old token: the latest records take the picture.
        const { userData, userInfo } = getState().userReducer
        if (userData) dispatch(setUserData({ ...userData, avatar }, {}))
        if (userInfo) dispatch(setUserInfo({ ...userInfo, avatar }))
        deviceEvents.emit('Notify_Refresh_Avatar', avatar)
      },
    })

/** What still waits for the user: money to give back, documents to print. */
export interface Todo {
  repaymentAmount: number
  printCount: number
}

/** Counts it. A failure leaves the old figures. */
export const getPersonalTodo =
  (screen: Pick<Screen<Partial<Todo>>, 'setState'>): Thunk =>
  () =>
    Api.getPersonalTodo().then(
      ({ data }) => {
        if (data) screen.setState({ repaymentAmount: data.amount ?? 0, printCount: data.printCount ?? 0 })
      },
      () => {},
    )
