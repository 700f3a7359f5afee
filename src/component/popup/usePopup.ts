import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { useLatest } from '@/screen/useLatest'
import type { PopupHandle } from './Popup'

/** Gives a pop-up its `show` and `hide`; its `<Popup ref={popup}>` opens once `take` has had what `show` was given. */
export function usePopup<Given extends unknown[]>(
  ref?: Ref<{ show(...given: Given): void }>,
  take?: (...given: Given) => void,
) {
  const popup = useRef<PopupHandle>(null)
  const latest = useLatest(take)
  const hide = () => popup.current?.hide()
  useImperativeHandle(
    ref,
    () => ({
      show(...given: Given) {
        latest.current?.(...given)
        popup.current?.show()
      },
      hide,
    }),
    [latest],
  )
  return { popup, hide }
}
