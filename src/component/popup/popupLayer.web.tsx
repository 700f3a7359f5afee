import type { ReactNode } from 'react'
import { Modal } from 'react-native'
import { useBackKey } from '@/platform/backKey'
import type { PopupLayerProps } from './Popup'

/** Browser half: a `Modal` lies over everything by itself, and keeps the focus of the keyboard. */
export const PopupHost = ({ children }: { children: ReactNode }) => children

export const PopupLayer = ({ name, visible, still, back, children }: PopupLayerProps) => (
  <Modal aria-label={name} visible={visible} transparent animationType={still ? 'none' : 'fade'} onRequestClose={back}>
    <EarlyBackKey pressed={back} />
    {children}
  </Modal>
)

/** The window hears the back key only once it has appeared: until then the key would close the page behind. */
function EarlyBackKey({ pressed }: { pressed?: () => void }) {
  useBackKey(() => {
    pressed?.()
    return true
  })
  return null
}
