/*
 * Tells the user that the account was logged in elsewhere and offers to log in again or to leave
 * the app. Showing the dialog already ends the stored login, so neither button has to do that.
 * Both of them close the dialog and emit `Login_Listen`; quitting then also ends the app.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { bold, medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Popup } from '@/component/popup/Popup'
import { usePopup } from '@/component/popup/usePopup'
import { exitApp } from '@/platform/exitApp'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'

export interface LoginOutHandle {
  /** Ends the stored login at once and tells when the account has logged in on another device. */
  show(time?: number | string): void
  /**
   * Only closes the dialog; the login that `show` ended stays ended.
   */
  hide(): void
}

export function LoginOutView({ ref }: { ref?: Ref<LoginOutHandle> }) {
  const [time, setTime] = useState(0)
  // The callback runs on `show`, with the time that was passed to it.
  const { popup, hide } = usePopup(ref, (loggedInAt) => {
    Tool.forceLoginOut()
    // A numeric string is converted; a missing time, 0 or a text that is no number falls back to
    // the present moment.
    setTime(Number(loggedInAt) || Date.now())
  })

  const logIn = () => {
    hide()
    deviceEvents.emit(Constants.Login_Listen, undefined)
  }
  // Takes the same way as logging in before it exits 500 ms later, so the dialog is closed and the
  // listeners are told while the app still runs.
  const quit = () => {
    logIn()
    setTimeout(exitApp, 500)
  }
  return (
    <Popup ref={popup} name="下线通知" place="centre" backdrop="rgba(0, 0, 0, 0.4)">
      <View style={styles.card}>
        <Text style={styles.message}>
          您的Fenvora账户于 {Tool.getDate(time, 'yyyy-MM-dd hh:mm:ss')}{' '}
          在其他设备上登录，如非本人操作，登录密码可能已泄露，请立即登录修改
        </Text>
        <View style={styles.buttons}>
          <Pressable role="button" style={styles.button} onPress={quit}>
            <Text style={[styles.label, medium]}> 退出Fenvora </Text>
          </Pressable>
          <View style={styles.parting} />
          <Pressable role="button" style={styles.button} onPress={logIn}>
            <Text style={[styles.label, bold]}> 立即登录 </Text>
          </Pressable>
        </View>
      </View>
    </Popup>
  )
}

const line = '#e6e6e6'

const styles = StyleSheet.create({
  card: { marginHorizontal: 35, borderRadius: 10, backgroundColor: 'white' },
  message: { marginTop: 30, marginHorizontal: 30, fontSize: 14, lineHeight: 22, textAlign: 'center', ...bold },
  buttons: { flexDirection: 'row', height: 45, marginTop: 20, borderTopWidth: 0.5, borderTopColor: line },
  button: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  parting: { width: 0.5, backgroundColor: line },
  label: { fontSize: 16, color: Color.themeColor },
})
