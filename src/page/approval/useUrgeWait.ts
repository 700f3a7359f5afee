import { useEffect, useState } from 'react'

const hour = 3_600_000
const twoDigits = (count: number) => String(count).padStart(2, '0')
/** Worked out from the clock, so that it is right also after the phone has slept. */
const secondsLeft = (urged: number) => Math.max(0, Math.min(Math.ceil((urged + hour - Date.now()) / 1000), 3599))

/** The same can be urged once in an hour: the title of the button, and whether it has to wait. */
export function useUrgeWait(lastUrgeTime?: number | null, urge = '催办') {
  const [{ urged, ticks }, setState] = useState({ urged: lastUrgeTime || 0, ticks: 0 })
  // The page may learn of the last urge later than it shows the button. What is known already stays.
  if (!urged && lastUrgeTime) setState({ urged: lastUrgeTime, ticks: 0 })

  useEffect(() => {
    if (!secondsLeft(urged)) return
    const timer = setInterval(() => {
      setState((now) => ({ ...now, ticks: now.ticks + 1 }))
      if (!secondsLeft(urged)) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [urged])

  const left = secondsLeft(urged)
  const clock = `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`
  return {
    title: left && ticks ? `${clock}后可再次${urge}` : urge,
    waits: left > 0,
    setLastRemindTime: (time: number) => setState({ urged: time, ticks: 0 }),
  }
}
