/*
 * Sets up what runs beside the pages and chooses the first route. startUp begins the update check,
 * has hear connect the app's functions to service objects and events, then reads the kept login
 * and the guide flag for firstRoute. If that leads to MainTab with a user, restore fills session
 * and store before the route is returned.
 */
import { setEmptyUserData, setUserData } from '@/page/login/UserActions'
import { _handleMessage } from '@/page/message/LiveEvents'
import { pushNotifications } from '@/page/message/pushNotifications'
import { updateAppLogic } from '@/platform/appUpdate'
import { onNetworkLost } from '@/platform/network'
import { openPages, resetTo } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { keptLogin } from '@/service/keptLogin'
import { MQTTClient } from '@/service/liveEvents'
import { Push } from '@/service/push'
import type { RouteName } from '@/service/routes'
import { session, takeTokens } from '@/service/session'
import { sessionEnd } from '@/service/sessionEnd'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Dispatch } from '@/store/createAppStore'
import { firstRoute } from './firstRoute'
import { pageStay } from './pageStay'
import { startAgainWith } from './rootStack'
import { refreshTokens } from './tokenRefresh'

/** Everything that begins with the app beside its pages. Answers the first page. */
export async function startUp(dispatch: Dispatch): Promise<RouteName> {
  const ios = device.os === 'ios'
  // Not awaited, so a slow check doesn't hold up the first page.
  void updateAppLogic(ios ? Constants.iOS_Deploy_Key : Constants.Android_Deploy_Key, () => openPages().length > 1)
  hear(dispatch)
  if (ios) device.native.checkCurrentNotificationStatus()
  // Holds for every start on the first day of a month, not just the first one.
  if (new Date().getDate() === 1) device.native.clearImageCache()

  const user = await keptLogin.read()
  // A device whose store can't be read would show the guide at every start.
  const guideFlag = await device.storage.get(Constants.Key_First_EntryAPP).catch(() => '1')
  const route = firstRoute(guideFlag, user)
  if (user && route === 'MainTab') restore(user, dispatch)
  return route
}

let isHearing = false

/** Once for the whole run: Android draws the app anew in it when the phone's text size or language has been changed. */
function hear(dispatch: Dispatch) {
  // The listeners keep the dispatch of the first call, so later calls must belong to the same
  // store.
  if (isHearing) return
  isHearing = true
  onNetworkLost(() => Tool.showToast('网络连接异常，请检查'))
  MQTTClient._handleMessage = _handleMessage
  Object.assign(Push, pushNotifications)
  sessionEnd.clear = () => void dispatch(setEmptyUserData())
  deviceEvents.listen(Constants.Notify_Reset_Nav, startAgainWith)
  deviceEvents.listen(Constants.Login_Listen, (reason) => {
    // Once the tokens are dropped, further events of this kind do nothing.
    if (!session.accessToken) return
    Tool.resetNavigate({ navigation: { reset: resetTo } })
    // Undefined ends the session silently; an empty reason shows the general text.
    if (reason !== undefined) Tool.showToast(reason || '登录已过期，请重新登录')
  })
  deviceEvents.listen(Constants.Refresh_Token, () => refreshTokens(dispatch))
}

function restore(user: UserData, dispatch: Dispatch) {
  // A login without tokens still reaches the store, but its stays are not reported.
  if (user.token) {
    takeTokens(user.token)
    pageStay.report()
  }
  dispatch(setUserData(user, {}))
}
