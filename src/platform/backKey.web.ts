import { useEffect, useRef } from 'react'

type Handler = () => boolean
const handlers: Handler[] = []
let untaken = false

// Escape is the back key. An open pop-up takes it for itself before it comes here.
window.addEventListener('keyup', (event) => {
  if (event.key === 'Escape') untaken = !handlers.findLast((handler) => handler())
})

// An Escape that drops half-typed Chinese characters closes nothing.
let composing = false
window.addEventListener(
  'keydown',
  (event) => {
    composing = event.isComposing
  },
  true,
)
window.addEventListener(
  'keyup',
  (event) => {
    if (composing && event.key === 'Escape') event.stopPropagation()
  },
  true,
)

// The browser's back button would leave the app with all that was typed. An entry laid over the page's own
// catches it: the button does what Escape does, and leaves only when there is nothing to go back to.
const guard = () => {
  if (history.state !== 'guard') history.pushState('guard', '')
}
window.addEventListener('click', guard, true)
window.addEventListener('popstate', () => {
  untaken = false
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
  if (untaken) history.back()
  else guard()
})

/** Browser half: see the phone's. */
export function useBackKey(handler: Handler) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  useEffect(() => {
    const ask = () => latest.current()
    handlers.push(ask)
    return () => {
      handlers.splice(handlers.indexOf(ask), 1)
    }
  }, [])
}
