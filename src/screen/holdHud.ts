import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { openPages, rootNavigation } from './navigation'
import { isUnseen } from './unseen'

const onTop = () => openPages().at(-1)?.key

let holders = 0
/** Whether the page in sight lies under the progress mark. */
export const isHudHeld = () => holders > 0

/**
 * Shows the progress mark until the returned function is called, or until the user goes to another page: there it
 * would only be in the way. The reply to any other request hides it too: then it comes back, or a second tap would
 * send the same thing twice.
 */
export function holdHud() {
  if (isUnseen()) return () => {}
  Tool.showHud()
  const page = onTop()
  let held = true
  holders++
  const answered = () => {
    if (!held) return
    held = false
    holders--
    endings.forEach((end) => end())
    Tool.hideHud()
  }
  const endings = [
    deviceEvents.listen(Constants.Hud_Hide_Listen, Tool.showHud),
    rootNavigation.addListener('state', () => {
      if (page !== onTop()) answered()
    }),
  ]
  return answered
}
