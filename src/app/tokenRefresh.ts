/*
 * Trades the refresh token for a new pair and then either carries on or ends the session.
 * refreshTokens lets one run through at a time; refresh asks by way of renew, drops the result if
 * the session has changed, and hands over to continueWith or endSession.
 */
import { setEmptyUserData, setUserData } from '@/page/login/UserActions'
import { Api } from '@/service/Api'
import { refusalText } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import { keptLogin } from '@/service/keptLogin'
import { log } from '@/service/log'
import { dropTokens, login, renewTokens, session } from '@/service/session'
import type { TokenPair } from '@/service/session'
import { recordIn } from '@/service/storage'
import type { UserData } from '@/service/UserData'
import type { Dispatch } from '@/store/createAppStore'
import { pageStay } from './pageStay'
import { startAgainWith } from './rootStack'

interface Renewed {
  token: TokenPair
  /** The login kept on the device, if there is one. */
  user?: UserData
}

/** Gets new tokens after the service has turned the old ones down. All calls wait in `login.renewal` meanwhile. */
export function refreshTokens(dispatch: Dispatch) {
  const { refreshToken } = session
  if (login.renewal || !refreshToken) return
  // Set before anything is awaited, so a second call in the same moment sees it. It is cleared
  // after a failure too.
  login.renewal = refresh(refreshToken, dispatch).finally(() => {
    login.renewal = undefined
  })
}

async function refresh(refreshToken: string, dispatch: Dispatch) {
  let reason = ''
  // Catches a failed request as well as a failure to read the kept login: both end the session.
  const renewed = await renew(refreshToken).catch((failure: unknown) => {
    reason = refusalText(failure) ?? ''
  })
  // Whoever has logged out or in meanwhile has other tokens: the answer concerns nobody any more.
  if (session.refreshToken !== refreshToken || renewed === 'logged out') return
  if (renewed) continueWith(renewed, dispatch)
  else endSession(dispatch, reason)
}

async function renew(refreshToken: string): Promise<Renewed | 'logged out' | undefined> {
  const { data: token } = await Api.refreshToken(undefined, refreshToken)
  // Read after the request, to see what happened to the login meanwhile.
  const kept = await device.storage.get(Constants.Key_UserData)
  if (kept === '') return 'logged out'
  const user = recordIn<UserData>(kept)
  return token && { token, user: user && { ...user, token } }
}

function continueWith({ token, user }: Renewed, dispatch: Dispatch) {
  renewTokens(token)
  Constants.Token_Valid = true
  if (user) {
    keptLogin.write(user).then(
      () => {
        // The login may have changed during the writing; the old user must not return to the store
        // then.
        if (session.refreshToken === token.refreshToken) dispatch(setUserData(user, {}))
      },
      () => log('保存失败：', Constants.Key_UserData),
    )
  }
}

function endSession(dispatch: Dispatch, reason: string) {
  pageStay.stopReporting()
  // Comes before dropTokens, because the listener in startUp ignores the event without an access
  // token.
  deviceEvents.emit(Constants.Login_Listen, reason)
  dispatch(setEmptyUserData())
  dropTokens()
  startAgainWith('LoginIndex')
}
