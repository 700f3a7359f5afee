import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { LoginCard } from './LoginCard'
import { isComplete, NewPasswordRows, noPassword } from './NewPasswordRows'
import type { NewPassword } from './NewPasswordRows'
import { resetPassword } from './ResetPasswordActions'
import type { LoginRoutes } from './routes'
import { SubmitButton } from './SubmitButton'

export function ResetPassword() {
  const [state, screen] = useScreen<NewPassword, LoginRoutes['ResetPassword']>(noPassword)
  const ready = isComplete(state)
  const reset = () => {
    const { phone, captcha } = screen.params
    if (ready) void screen.dispatch(resetPassword(phone, state.password, captcha, screen))
  }
  return (
    <Page title="重置密码" white scrolls>
      <LoginCard>
        <NewPasswordRows change={screen.setState} onSubmitEditing={reset} />
      </LoginCard>
      <SubmitButton title="重置密码" ready={ready} onPress={reset} />
    </Page>
  )
}
