/*
 * Sets a new password with the phone and the code that `MessageAuthed` passes on in the route
 * params. The code travels along with the password in `resetPassword`, so the page cannot work
 * without those params.
 */
import { Page } from '@/component/page/Page'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { LoginCard } from './LoginCard'
import { isComplete, NewPasswordRows, noPassword } from './NewPasswordRows'
import type { NewPassword } from './NewPasswordRows'
import { resetPassword } from './ResetPasswordActions'
import type { LoginRoutes } from './routes'
import { SubmitButton } from './SubmitButton'

export function ResetPassword() {
  const [state, screen] = useScreen<NewPassword, LoginRoutes['ResetPassword']>(noPassword)
  // The keyboard's done key calls this without looking at the button, hence the second
  // `isComplete` check.
  const reset = useOnce(async () => {
    const { phone, captcha } = screen.params
    const { password } = screen.state
    if (isComplete(screen.state)) await screen.dispatch(resetPassword(phone, password, captcha, screen))
  })
  return (
    <Page title="重置密码" white scrolls>
      <LoginCard>
        <NewPasswordRows change={screen.setState} onSubmitEditing={reset} />
      </LoginCard>
      <SubmitButton title="重置密码" ready={isComplete(state)} onPress={reset} />
    </Page>
  )
}
