/*
 * Three thunks lead from a forgotten password to a new one: send an SMS code, check it, then store
 * the new password. Phone and code travel between the pages as route parameters, and each request
 * runs through `ask` with its own failure text.
 */
import { ask } from '@/screen/ask'
import type { Outcome } from '@/screen/ask'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { codeSent } from './asking'
import type { LoginScreen } from './asking'
import { logInWith } from './LoginActions'

/** Sends the code that a new password needs. Given no screen, as when it is sent again, the page stays. */
export const getMessageWithResetPassword =
  (phone: string, screen?: LoginScreen): Thunk<Promise<Outcome>> =>
  () =>
    ask(() => Api.getMessageWithResetPassword({ phone }), {
      failed: '验证码发送失败',
      done() {
        Tool.showToast(codeSent)
        screen?.navigation.navigate('MessageAuthed', { type: Constants.SMS_RESET_PASSWORK, phone })
      },
    })

export const checkResetCode =
  (phone: string, captcha: string, screen: LoginScreen): Thunk<Promise<Outcome>> =>
  () =>
    ask(() => Api.checkResetCode({ phone, captcha }), {
      failed: '校验失败',
      done: () => screen.navigation.navigate('ResetPassword', { phone, captcha }),
    })

/**
 * The code is sent once more, together with the new password. A rejected request goes to the
 * handler that `logInWith` makes from the same phone and new password.
 */
export const resetPassword =
  (phone: string, password: string, captcha: string, screen: LoginScreen): Thunk =>
  () =>
    ask(() => Api.resetPassword({ phone, password, captcha }).catch(logInWith(phone, password, screen)), {
      failed: '重置密码失败',
      done: () => screen.navigation.reset('LoginIndex', 'LoginWithAccount'),
    })
