import { useEffect, useEffectEvent } from 'react'

const keys: Record<string, 1 | -1> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  PageUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
  PageDown: 1,
}

/** At a desk the wheel and the arrow keys turn the pages too. */
export function useDeskTurning(turn: (step: 1 | -1) => void) {
  const turnNow = useEffectEvent(turn)
  useEffect(() => {
    let last = 0
    const wheel = ({ deltaX, deltaY, timeStamp }: WheelEvent) => {
      const way = deltaX + deltaY
      // One push of the wheel sends many events.
      if (Math.abs(way) < 4 || timeStamp - last < 300) return
      last = timeStamp
      turnNow(way > 0 ? 1 : -1)
    }
    const key = (event: KeyboardEvent) => {
      const step = keys[event.key]
      if (step) turnNow(step)
    }
    window.addEventListener('wheel', wheel, { passive: true })
    window.addEventListener('keydown', key)
    return () => {
      window.removeEventListener('wheel', wheel)
      window.removeEventListener('keydown', key)
    }
  }, [])
}

/** After a long press: the finger must not press what has opened under it meanwhile when it lets go. */
export function ignoreRelease() {
  const released = new AbortController()
  const ignore = (event: Event) => {
    event.preventDefault()
    released.abort()
  }
  for (const end of ['touchend', 'mouseup']) {
    window.addEventListener(end, ignore, { passive: false, signal: released.signal })
  }
}
