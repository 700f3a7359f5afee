import { useEffect, useRef } from 'react'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'

/** Shows the progress mark and brings it back whenever a reply hides it, until the returned function is called. */
function holdHud() {
  Tool.showHud()
  const end = deviceEvents.listen(Constants.Hud_Hide_Listen, Tool.showHud)
  let held = true
  return () => {
    if (!held) return
    held = false
    end()
    Tool.hideHud()
  }
}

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
