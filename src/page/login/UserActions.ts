import { getMineApprovalCount } from '@/page/approval/ApprovalActions'
import { tellUnanswered } from '@/screen/questions'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { keptLogin } from '@/service/keptLogin'
import { MQTTClient } from '@/service/liveEvents'
import { Push } from '@/service/push'
import { session, takeTokens } from '@/service/session'
import type { PersonalInfo, UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import { forgetWeChatIdentity } from './weChatIdentity'

/**
 * Makes this the user of the session, for everything that is held in memory. Only a call on behalf of a screen
 * connects the live events too; those from before a login don't concern it.
 */
export const setUserData =
  (userData: UserData, screen?: object, isLogin = false): Thunk =>
  (dispatch, getState) => {
    const { id, token, authes } = userData
    const before = getState().userReducer.userData
    // Everybody is another person in each company. What one company showed must not be read as the next one's.
    if (before && before.id !== id) dispatch({ type: ActionTypes.Reset })
    Constants.userData = userData
    session.userId = String(id ?? '')
    Push.setPushAlias(id)
    if (before?.id !== id) void tellUnanswered()
    void dispatch(getUserInfo())
    if (screen && id && token?.accessToken) MQTTClient.connectUpdate(id, token.accessToken, isLogin)
    const userAuthes = Object.fromEntries((authes ?? []).map((right) => [right.route, right]))
    dispatch({ type: ActionTypes.SetUserData, userData, userAuthes })
  }

/** Keeps a login reply and opens the session with it, also when the login is not complete yet. */
export const _saveUserData =
  (userData: UserData, screen?: object): Thunk =>
  (dispatch) => {
    keptLogin.keep(userData)
    if (userData.token) takeTokens(userData.token)
    dispatch(setUserData(userData, screen, true))
  }

/** The same for a reply that completes a login or enters a company. */
export const _handleLogin =
  (userData: UserData, screen?: object): Thunk =>
  (dispatch) => {
    dispatch(_saveUserData(userData, screen))
    if (userData.status === Constants.OK) void dispatch(getMineApprovalCount())
  }

/** Loads the user's profile. A reply for a session that has ended meanwhile is dropped. */
export const getUserInfo = (): Thunk => async (dispatch) => {
  const { userId } = session
  try {
    const { data } = await Api.getUserInfo()
    if (session.accessToken && session.userId === userId) dispatch(setUserInfo(data ?? null))
  } catch {
    // The profile known so far stays.
  }
}

export const setUserInfo =
  (userInfo: PersonalInfo | null): Thunk =>
  (dispatch) => {
    deviceEvents.emit('Notify_Refresh_ContactsDetail')
    dispatch({ type: ActionTypes.SetUserInfo, userInfo })
  }

/**
 * Forgets the user: the kept record, every slice of the store, the files looked at, the live events and the WeChat
 * identity.
 */
export const setEmptyUserData = (): Thunk => (dispatch) => {
  keptLogin.forget()
  device.native.clearImageCache()
  MQTTClient.close()
  forgetWeChatIdentity()
  dispatch({ type: ActionTypes.Reset })
}

/** Tells the service how long a page was looked at. What the page was opened with stays here: it may be secret. */
export const userTrace =
  (fromPage: string, toPage: string, fromStay: number): Thunk =>
  () =>
    Api.userTrace({
      device: device.os.toUpperCase(),
      deviceId: Constants.deviceId,
      deviceExtra: JSON.stringify(Constants.deviceInfo),
      fromPage,
      toPage,
      fromStay,
      visitTime: Date.now(),
      params: null,
    }).catch(() => {})
