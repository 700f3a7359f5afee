import { Constants } from '../Constants/Constants'
import { deviceEvents } from '../events'
import { keptLogin } from '../keptLogin'
import { Push } from '../push'
import type { RouteName } from '../routes'
import { dropTokens } from '../session'
import { sessionEnd } from '../sessionEnd'

/** Ends the session on this device and leaves the open pages alone. */
function forceLoginOut() {
  keptLogin.forget()
  deviceEvents.emit('Set_Base_URL', Constants.HeadUrl)
  Push.deletePushAlias()
}

/** Ends the session and returns to the login pages. */
function resetNavigate(screen: { navigation: { reset(...names: RouteName[]): void } }) {
  screen.navigation.reset('LoginIndex', 'LoginWithAccount')
  sessionEnd.clear()
  forceLoginOut()
  dropTokens()
}

export const leaving = { resetNavigate, forceLoginOut }
