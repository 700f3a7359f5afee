/*
 * Takes the old password and the new one twice, and hands them to modifyPassword once the checks
 * pass. The three texts live in the screen's state, so a refused attempt leaves them in the form
 * for another try.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { PasswordRow } from './PasswordRow'
import { modifyPassword } from './ProfileActions'

/** Changes the password of the login. The user then logs in with the new one. */
export function ModifyPassword() {
  const [{ password, newPassword, againPassword }, screen] = useScreen({
    password: '',
    newPassword: '',
    againPassword: '',
  })
  const save = useOnce(async () => {
    const { password, newPassword, againPassword } = screen.state
    // The blank checks are needed beside the comparison: two empty new passwords are equal and
    // would get past it.
    const isRight = passes([
      [Tool.isEmptyString(password), '请输入当前账号密码'],
      [Tool.isEmptyString(newPassword), '请输入新密码'],
      [Tool.isEmptyString(againPassword), '请再次输入新密码'],
      [newPassword !== againPassword, '再次密码不一致'],
    ])
    // modifyPassword remembers by this screen object that an answer got lost, so a second press
    // from the same form can still succeed after the service has already taken the new password.
    if (isRight) await screen.dispatch(modifyPassword(password, newPassword, screen))
  })
  return (
    <Page title="修改登录密码" white scrolls bottom={<WideButton title="确定" onPress={save} />}>
      <PasswordRow
        name="原密码"
        placeHolder="请输入原密码"
        value={password}
        onChangeText={(password) => screen.setState({ password })}
      />
      <PasswordRow
        name="新密码"
        placeHolder="请输入新密码"
        value={newPassword}
        onChangeText={(newPassword) => screen.setState({ newPassword })}
      />
      <PasswordRow
        name="重复密码"
        placeHolder="请再次输入密码"
        value={againPassword}
        onChangeText={(againPassword) => screen.setState({ againPassword })}
      />
    </Page>
  )
}
