import { use, useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { InSight } from '@/component/page/guardedPage'
import { useLatest } from '@/screen/useLatest'
import { Tool } from '@/service/Tool'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'
import { SuccessCard } from './SuccessCard'
import type { TextPopupHandle } from './useTextPopup'

const seconds = 3

/**
 * Tells that a request went through, and hands over to its page after three seconds or at a press of the button:
 * `backWithSuc` is called once for each showing.
 */
export function SubmitSuccessPopup({ ref, backWithSuc }: { ref?: Ref<TextPopupHandle>; backWithSuc: () => void }) {
  const popup = useRef<PopupHandle>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const showing = useRef(false)
  const [content, setContent] = useState('')
  const [left, setLeft] = useState(seconds)
  const inSight = use(InSight)
  const latest = useLatest({ backWithSuc, inSight })

  const [counter] = useState(() => {
    const stop = () => {
      clearTimeout(timer.current)
      showing.current = false
    }
    const count = (remaining: number, wait: number) => {
      setLeft(remaining)
      timer.current = setTimeout(() => (remaining > 1 ? count(remaining - 1, 1000) : finish()), wait)
    }
    const hide = () => {
      stop()
      popup.current?.hide()
    }
    const finish = () => {
      if (!showing.current) return
      // Only from a page in sight it leads on: else the form that was sent would stay open.
      if (!latest.current.inSight) return count(1, 1000)
      hide()
      latest.current.backWithSuc()
    }
    return {
      stop,
      hide,
      finish,
      show(text?: string) {
        stop()
        showing.current = true
        setContent(Tool.isEmptyString(text) ? '提交成功，请耐心等待审批' : String(text))
        popup.current?.show()
        // A little longer at first: the pop-up has to appear.
        count(seconds, 1200)
      },
    }
  })
  useImperativeHandle(ref, () => ({ show: counter.show, hide: counter.hide }), [counter])
  useEffect(() => counter.stop, [counter])

  return (
    <Popup ref={popup} {...popupRules.SubmitSuccessPopup}>
      <SuccessCard text={content} button={`返回(${left})`} press={counter.finish} />
    </Popup>
  )
}
