import { deviceEvents } from '../events'

/** What the app tells its user at once. The overlays hear these events. */
export const feedback = {
  showToast: (text: string | undefined) => deviceEvents.emit('public_toast_listen', text),
  showSucToast: (text: string | undefined) => deviceEvents.emit('Public_Suc_Toast_Listen', text),
  showErrorToast: (text: string | undefined) => deviceEvents.emit('Public_Error_Toast_Listen', text),
  showHud: () => deviceEvents.emit('Hud_Show_Listen', ''),
  hideHud: () => deviceEvents.emit('Hud_Hide_Listen', ''),
}
