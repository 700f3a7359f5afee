import { useEffect, useState } from 'react'
import type * as Gestures from './gestures'

let fetched: typeof Gestures | undefined

/**
 * Dragging, once its code is there; without it a page still shows and does all else. The gesture library outweighs the
 * rest of the app, and whatever two late pages import by themselves a browser loads before the first page: so this file
 * is the only way to it.
 */
export function useGestures() {
  const [gestures, take] = useState(fetched)
  useEffect(() => {
    if (fetched) return
    import('./gestures').then(
      (file) => take((fetched = file)),
      () => {},
    )
  }, [])
  return gestures
}
