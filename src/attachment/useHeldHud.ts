import { useEffect, useRef } from 'react'
import { holdHud } from '@/screen/holdHud'

/**
 * Answers a function that covers the page until the given work is done, so that nobody submits a form before its files
 * have arrived. Leaving the page uncovers what is behind it.
 */
export function useHeldHud() {
  const releases = useRef(new Set<() => void>())
  useEffect(() => {
    const held = releases.current
    return () => held.forEach((release) => release())
  }, [])
  return async (work: () => Promise<unknown>) => {
    const release = holdHud()
    releases.current.add(release)
    await work()
    release()
  }
}
