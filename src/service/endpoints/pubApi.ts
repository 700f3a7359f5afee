import { get, post, put } from '../endpoint'
import type { UserData } from '../UserData'

/** SMS codes, password reset and the logins that need no token. */
export const pubApi = {
  getMessage: get('/v1/pub/captcha'),
  getMessageWithResetPassword: get('/v1/pub/reset/captcha/v2'),
  checkResetCode: get('/v1/pub/reset/captcha/verify/v2'),
  resetPassword: post('/v1/pub/reset/pwd/v2'),
  loginWithMessage: post<UserData | null>('/v1/pub/login/captcha/'),
  loginWithAccount: post<UserData | null>('/v1/pub/login/password'),
  finishLoginInfo: put<UserData | null>('/v1/pub/perfect'),
  loginAsTravel: get('/v1/pub/visitor'),
  wechatLogin: post<UserData | null>('/v1/pub/login/wechat'),
}
