interface Pull {
  mayPull(): boolean
  moved(way: number): void
  letGo(way: number): void
}

type Place = Touch | MouseEvent

/** Follows a finger or a mouse that pulls the content of a box down while it stands at its top. */
export function followPull(box: HTMLElement, { mayPull, moved, letGo }: Pull) {
  const scroller = box.firstElementChild as HTMLElement
  // Or else the browser loads the whole page anew.
  scroller.style.overscrollBehaviorY = 'contain'
  let start: Place | null = null
  let way = 0
  let hasPulled = false

  const begin = (place: Place) => {
    const typing = (place.target as Element).closest('input, textarea')
    start = !typing && scroller.scrollTop <= 0 && mayPull() ? place : null
    hasPulled = false
  }
  const move = (event: Event, place: Place) => {
    if (!start) return
    const right = Math.abs(place.clientX - start.clientX)
    const down = place.clientY - start.clientY
    if (!way) {
      if (Math.hypot(right, down) < 6) return
      // Upwards it is a scroll, sideways a swipe.
      if (down <= right) {
        start = null
        return
      }
      box.style.userSelect = 'none'
    }
    if (event.cancelable) event.preventDefault()
    way = Math.max(1, down / 2)
    moved(way)
  }
  const end = () => {
    start = null
    if (!way) return
    letGo(way)
    way = 0
    hasPulled = true
    box.style.userSelect = ''
  }

  const listening = new AbortController()
  const { signal } = listening
  box.addEventListener('touchstart', ({ touches }) => begin(touches[0]), { signal, passive: true })
  box.addEventListener('touchmove', (event) => move(event, event.touches[0]), { signal, passive: false })
  box.addEventListener('touchend', end, { signal })
  box.addEventListener('touchcancel', end, { signal })
  box.addEventListener('mousedown', begin, { signal })
  window.addEventListener('mousemove', (event) => move(event, event), { signal })
  window.addEventListener('mouseup', end, { signal })
  // A pull with the mouse ends in a click on the row under it, which nobody meant.
  const swallow = (event: Event) => {
    if (hasPulled) event.stopPropagation()
  }
  box.addEventListener('click', swallow, { signal, capture: true })
  return () => listening.abort()
}
