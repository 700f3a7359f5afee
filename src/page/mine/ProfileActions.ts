import { setUserInfo } from '@/page/login/UserActions'
import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { isLost } from '@/service/ApiReply'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

type Leaver = Pick<Screen, 'navigation'>

/** Changes one detail of the user's profile. */
const edit =
  (field: 'identityNo' | 'email' | 'qq' | 'wechat', call: (value: string) => Promise<ApiReply>) =>
  (value: string, screen: Leaver): Thunk =>
  (dispatch, getState) =>
    ask(() => call(value), {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast('修改成功')
        // Others may have changed while this one was on its way.
        dispatch(setUserInfo({ ...getState().userReducer.userInfo, [field]: value }))
        screen.navigation.goBack()
      },
    })

export const updateIdentityNo = edit('identityNo', (identity) => Api.updateIdentifyNo({ identity }))
export const updateEmail = edit('email', (value) => Api.updateEmail({ value }))
export const updateQQ = edit('qq', (value) => Api.updateQQ({ value }))
export const updateWechat = edit('wechat', (value) => Api.updateWechat({ value }))

/** Forms whose answer got lost: the service may refuse the old password because the new one holds by now. */
const unsure = new WeakSet<object>()

/** A new login password ends the session: the user logs in with it. */
export const modifyPassword =
  (originPwd: string, newPwd: string, screen: Leaver): Thunk =>
  () => {
    const change = (originPwd: string) => Api.modifyPassword({ originPwd, newPwd })
    const changeOnce = async () => {
      try {
        return await change(originPwd)
      } catch (failure) {
        if (isLost(failure)) unsure.add(screen)
        if (!unsure.has(screen)) throw failure
        // Only when it is the password by now does the service take the new one for the old.
        return await change(newPwd).catch(() => {
          throw failure
        })
      }
    }
    return ask(changeOnce, {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast('修改成功')
        Tool.resetNavigate(screen)
      },
    })
  }

type DisturbScreen = Pick<Screen<{ openDisturb: boolean; startTime: string; endTime: string }>, 'setState'>

/** Reads the hours without notifications. While they are off, the page keeps its own. */
export const getNoDisturb =
  (screen: DisturbScreen): Thunk =>
  () =>
    ask(() => Api.getNoDisturb(), {
      failed: Constants.Net_Err,
      done(setting) {
        if (!setting?.switchOn) return
        const { startTime, endTime } = setting
        screen.setState({ openDisturb: true, startTime, endTime })
      },
    })

export const setNoDisturb =
  (startTime: string, endTime: string, switchOn: boolean, screen: DisturbScreen): Thunk =>
  () =>
    ask(() => Api.setNoDisturb({ startTime, endTime, switchOn }), {
      failed: Constants.Net_Err,
      done: () => screen.setState({ openDisturb: switchOn, startTime, endTime }),
    })
