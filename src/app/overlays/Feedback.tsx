/*
 * Turns app-wide events into calls on four mounted views: the progress mark and three kinds of
 * toast. Code anywhere emits an event, the listener set up here receives it, and the view is then
 * driven through its ref. Nothing shows unless this component is mounted.
 */
import { useEffect, useRef } from 'react'
import type { RefObject } from 'react'
import { Keyboard } from 'react-native'
import type { ToastHandle } from '@/component/base/FadeToast'
import { ToastView } from '@/component/base/ToastView'
import { raiseTopLayer, TopLayer } from '@/platform/topLayer'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { ErrorToast } from './ErrorToast'
import { HudView } from './HudView'
import type { HudHandle } from './HudView'
import { SuccessToast } from './SuccessToast'

/** Shows the toasts and the progress mark that any code asks for through `Tool`. */
export function Feedback() {
  const hud = useRef<HudHandle>(null)
  const toast = useRef<ToastHandle>(null)
  const success = useRef<ToastHandle>(null)
  const error = useRef<ToastHandle>(null)

  useEffect(() => {
    const say = (view: RefObject<ToastHandle | null>, text: string) => {
      // The layer is raised before each showing, as a pop-up opened since the last one may lie
      // above it.
      raiseTopLayer()
      view.current?.show(text)
    }
    const endings = [
      deviceEvents.listen(Constants.Public_Toast_Listen, (text) => {
        Keyboard.dismiss()
        // The keyboard closes even when the text is empty and no toast follows.
        if (!Tool.isEmptyString(text)) say(toast, text)
      }),
      deviceEvents.listen(Constants.Public_Suc_Toast_Listen, (text) => {
        Keyboard.dismiss()
        // An empty text is fine here, since the success toast then shows its icon alone.
        say(success, text ?? '')
      }),
      deviceEvents.listen(Constants.Public_Error_Toast_Listen, (text) => {
        Keyboard.dismiss()
        say(error, Tool.isEmptyString(text) ? '操作失败' : text)
      }),
      deviceEvents.listen(Constants.Hud_Show_Listen, () => {
        raiseTopLayer()
        hud.current?.show()
      }),
      deviceEvents.listen(Constants.Hud_Hide_Listen, () => hud.current?.hide()),
    ]
    // Refs stay the same between renders, so one subscription lasts until unmounting, when every
    // listener is ended.
    return () => endings.forEach((end) => end())
  }, [])

  // Later children are drawn over earlier ones, so toasts lie above the progress mark.
  return (
    <TopLayer>
      <HudView ref={hud} />
      <ToastView ref={toast} />
      <SuccessToast ref={success} />
      <ErrorToast ref={error} />
    </TopLayer>
  )
}
