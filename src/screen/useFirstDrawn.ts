import { useEffect, useState } from 'react'

/** Whether the page has been drawn once: what may come a moment later makes the first drawing quicker. */
export function useFirstDrawn() {
  const [isDrawn, setDrawn] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  return isDrawn
}
