import { useEffect, useRef } from 'react'
import { BackHandler } from 'react-native'

/**
 * Asks the handler when the phone's back key is pressed; true means that it has dealt with the key.
 * Of several handlers the latest is asked first.
 */
export function useBackKey(handler: () => boolean) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => latest.current())
    return () => subscription.remove()
  }, [])
}
