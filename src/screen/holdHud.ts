import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { isUnseen } from './unseen'

/**
 * Shows the progress mark until the returned function is called. The reply to any other request hides it too: then it
 * comes back, or a second tap would send the same thing twice.
 */
export function holdHud() {
  if (isUnseen()) return () => {}
  Tool.showHud()
  const end = deviceEvents.listen(Constants.Hud_Hide_Listen, Tool.showHud)
  let held = true
  return () => {
    if (!held) return
    held = false
    end()
    Tool.hideHud()
  }
}
