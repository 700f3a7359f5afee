/*
 * Logs in with phone, password and company code. A reply with a user goes straight to `enter`; an
 * empty one opens the page for the SMS code, whose answer ends in the same `enter`. The login data
 * goes along to that page, so both steps use one login name.
 */
import { getMineApprovalCount } from '@/page/approval/ApprovalActions'
import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import { Tool } from '@/service/Tool'
import type { UserData } from '@/service/UserData'
import type { Thunk } from '@/store/createAppStore'
import { codeSent, deviceFields } from '../asking'
import type { LoginScreen } from '../asking'
import { keptCredentials } from '../keptCredentials'
import type { CompanyCredential } from '../keptCredentials'
import type { CompanyLogin } from '../routes'
import { _saveUserData } from '../UserActions'

/** The login through a company's code. Some users then need an SMS code too. */
export const loginWithPassword =
  (phone: string, password: string, companyCode: string, screen: LoginScreen): Thunk =>
  async (dispatch) => {
    // Phone `123` and code `abc` give the login name `123@abc`. The request waits until the device
    // has told its id.
    const loginData = { ...(await deviceFields()), loginName: `${phone}@${companyCode}`, password }
    return ask(() => Api.loginWithPassword(loginData), {
      done(reply) {
        if (reply) dispatch(enter(reply, companyCode, { phone, password }, screen))
        else screen.navigation.navigate('MessageAuth', { phone, loginData, companyCode })
      },
    })
  }

export const getSmsCode =
  (loginName: string, screen: { _startCountDown(): void }): Thunk =>
  () =>
    ask(() => Api.getSmsCode({ loginName }), {
      done() {
        Tool.showToast(codeSent)
        screen._startCountDown()
      },
    })

/**
 * Only the login name and the SMS code are sent. The password comes along just to be kept by
 * `enter`.
 */
export const loginWithMessageAuth =
  (
    { loginName, password }: CompanyLogin,
    captcha: string,
    phone: string,
    companyCode: string,
    screen: LoginScreen,
  ): Thunk =>
  (dispatch) =>
    ask(() => Api.loginWithMessageAuth({ loginName, captcha }), {
      needsData: true,
      done(reply) {
        if (reply) dispatch(enter(reply, companyCode, { phone, password }, screen))
      },
    })

/**
 * The user is saved first, so that the tokens are in place when the approvals are counted and the
 * main tabs open. Unlike `_handleLogin`, this counts them whatever the `status`.
 */
const enter =
  (user: UserData, companyCode: string, typed: CompanyCredential, screen: LoginScreen): Thunk =>
  (dispatch) => {
    keptCredentials.keep(companyCode, typed)
    dispatch(_saveUserData(user, screen))
    void dispatch(getMineApprovalCount())
    screen.navigation.reset('MainTab')
  }
