import { useEffect, useState } from 'react'

const second = 1000

/**
 * Counts seconds down to 0. `left` is 0 until `start` is called; every call starts from the top again. The time
 * passes while the app rests in the background too: that is where people read their codes.
 */
export function useCountDown(seconds: number) {
  const [left, setLeft] = useState(0)
  const [begun, setBegun] = useState<number>()
  useEffect(() => {
    if (begun === undefined) return
    const timer = setInterval(() => {
      const now = Math.max(0, seconds - Math.round((Date.now() - begun) / second))
      setLeft(now)
      if (now === 0) clearInterval(timer)
    }, second)
    return () => clearInterval(timer)
  }, [begun, seconds])
  const [start] = useState(() => () => {
    setLeft(seconds)
    setBegun(Date.now())
  })
  return { left, start }
}
