import { ask } from '@/screen/ask'
import type { Outcome } from '@/screen/ask'
import { Api } from '@/service/Api'
import { isLost } from '@/service/ApiReply'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { codeSent, deviceFields } from './asking'
import type { LoginScreen } from './asking'
import { loginWithCompany } from './company/CompanyActions'
import { keptCredentials } from './keptCredentials'
import { companyStep, nextLoginStep } from './nextLoginStep'
import type { LoginStep, LoginWay } from './nextLoginStep'
import { _handleLogin, _saveUserData } from './UserActions'
import { forgetWeChatIdentity, keepWeChatIdentity, waitingWeChatIdentity } from './weChatIdentity'

/** Sends a login code. Given no screen, as when a code is sent again, the page stays. */
export const getMessage =
  (phone: string, screen?: LoginScreen): Thunk<Promise<Outcome>> =>
  async () => {
    const device = await deviceFields()
    return ask(() => Api.getMessage({ ...device, phone }), {
      done() {
        Tool.showToast(codeSent)
        screen?.navigation.navigate('MessageAuthed', { type: Constants.SMS_LOGIN_PHONE, phone })
      },
    })
  }

/** The login with an SMS code. It binds the phone to the WeChat identity that asked for this login, if any. */
export const loginWithPhone =
  (phone: string, captcha: string, screen: LoginScreen): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const device = await deviceFields()
    const identity = waitingWeChatIdentity()
    return ask(() => Api.loginWithMessage({ ...device, phone, captcha, ...identity }), {
      done(reply, msg) {
        if (!reply) return Tool.showToast(msg || '登录失败')
        forgetWeChatIdentity()
        dispatch(_saveUserData(reply, screen))
        dispatch(goOn(nextLoginStep('phone', reply, phone), screen))
      },
    })
  }

/**
 * The login with a password. Some accounts then want an SMS code too, which goes out with the first attempt and comes
 * back with the second. Given no screen, as when the code is sent again, the page stays.
 */
export const loginWithAccount =
  (
    phone: string,
    password: string,
    status: 'LOGIN' | 'CAPTCHA',
    captcha: string,
    screen?: LoginScreen,
  ): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const device = await deviceFields()
    return ask(() => Api.loginWithAccount({ ...device, phone, password, status, captcha }), {
      done(reply, msg) {
        if (!reply) return Tool.showToast(msg || '登录失败')
        dispatch(_saveUserData(reply, screen))
        keptCredentials.keep(Constants.Key_Login_Account, { account: phone, password })
        const step = nextLoginStep('account', reply, phone)
        if (step.to === 'MessageAuthed') Tool.showToast(codeSent)
        if (screen) dispatch(goOn(step, screen, { phone, password }))
      },
    })
  }

/** The login with what WeChat tells about its user. An identity without an account goes on with an SMS login. */
export const wechatLogin =
  (openid: string, unionid: string, screen: LoginScreen): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const device = await deviceFields()
    return ask(() => Api.wechatLogin({ ...device, openid, unionid }), {
      needsData: '登录失败',
      done(reply) {
        if (!reply) return
        keepWeChatIdentity({ openid, unionid })
        dispatch(_saveUserData(reply, screen))
        dispatch(goOn(nextLoginStep('weChat', reply, reply.phone ?? ''), screen))
      },
    })
  }

/** Gives a new account its name and password. */
export const finishLoginInfo =
  (userId: Id | undefined, phone: string, name: string, password: string, screen: LoginScreen): Thunk =>
  (dispatch) => {
    const finish = () => Api.finishLoginInfo({ id: userId, name, password, rePassword: password })
    return ask(() => finish().catch(logInWith(phone, password, screen)), {
      needsData: '请求失败',
      done(reply) {
        if (!reply) return
        dispatch(_handleLogin(reply, screen))
        const wantsCode = reply.status === Constants.CAPTCHA
        dispatch(goOn(wantsCode ? { to: 'MessageAuthed' } : companyStep(reply, phone), screen, { phone, password }))
      },
    })
  }

/** The pages whose last answer got lost. Without that a refusal is one: nobody is logged in to find out. */
const uncertain = new WeakSet<object>()

/** A new password whose answer got lost is set all the same: then it opens the account. */
export const logInWith = (phone: string, password: string, page: object) => async (failure: unknown) => {
  if (isLost(failure)) uncertain.add(page)
  if (!uncertain.has(page)) throw failure
  const login = { ...(await deviceFields()), phone, password, status: Constants.LOGIN, captcha: '' }
  return Api.loginWithAccount(login).catch(() => {
    throw failure
  })
}

/** Goes on with a login that the service has accepted already, when the way on got lost. */
export const goOnAgain =
  (way: LoginWay, typed: { phone: string; password: string }, screen: LoginScreen): Thunk =>
  (dispatch) => {
    if (Constants.userData) dispatch(goOn(nextLoginStep(way, Constants.userData, typed.phone), screen, typed))
  }

/** Opens what comes after a login reply. */
const goOn =
  (step: LoginStep, { navigation }: LoginScreen, typed?: { phone: string; password: string }): Thunk =>
  (dispatch) => {
    switch (step.to) {
      case 'MessageAuthed':
        return typed && navigation.navigate('MessageAuthed', { ...typed, type: Constants.SMS_LOGIN_ACCOUNT })
      case 'LoginWithPhone':
        return navigation.navigate('LoginWithPhone')
      case 'FinishLoginInfo':
        return navigation.navigate('FinishLoginInfo', step.params)
      case 'ChooseCompany':
        return navigation.navigate('ChooseCompany', step.params)
      case 'CompareLogined':
        return navigation.reset('LoginIndex', 'CompareLogined')
      case 'company':
        return dispatch(loginWithCompany(step.phone, step.corpId, { navigation }))
    }
  }
