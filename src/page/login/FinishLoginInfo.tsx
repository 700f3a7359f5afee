/*
 * Collects a name and a new password and sends them along with the userId and phone from the
 * route. The inputs write into the screen's state, isReady judges it, and next dispatches
 * finishLoginInfo.
 */
import { Page } from '@/component/page/Page'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { finishLoginInfo } from './LoginActions'
import { LoginCard } from './LoginCard'
import { LoginInputRow } from './LoginInputRow'
import { isComplete, NewPasswordRows, noPassword } from './NewPasswordRows'
import type { NewPassword } from './NewPasswordRows'
import type { LoginRoutes } from './routes'
import { SubmitButton } from './SubmitButton'

/**
 * Serves the button's look and is asked again in next, because the keyboard's submit key gets
 * there without the button.
 */
const isReady = (typed: NewPassword & { name: string }) => !Tool.isEmptyString(typed.name) && isComplete(typed)

/** Gives a new account its name and password. */
export function FinishLoginInfo() {
  const [state, screen] = useScreen(({ name = '' }: LoginRoutes['FinishLoginInfo']) => ({ ...noPassword, name }))
  // Awaiting the dispatch keeps this call open until the action has ended, which is what useOnce
  // can go by.
  const next = useOnce(async () => {
    const { userId, phone } = screen.params
    const { name, password } = screen.state
    if (isReady(screen.state)) await screen.dispatch(finishLoginInfo(userId, phone, name, password, screen))
  })
  return (
    <Page title="补全你的登录信息" white scrolls>
      <LoginCard>
        <LoginInputRow title="姓名" placeholder="请输入你的姓名" onChangeText={(name) => screen.setState({ name })} />
        <NewPasswordRows change={screen.setState} onSubmitEditing={next} />
      </LoginCard>
      <SubmitButton title="下一步" ready={isReady(state)} onPress={next} />
    </Page>
  )
}
