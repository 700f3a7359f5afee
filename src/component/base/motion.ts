import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** The browser has no native side that could run an animation. */
export const onNativeSide = { useNativeDriver: Platform.OS !== 'web' }

/** Whether the system asks apps for less motion: what moves by itself then stands still. */
export function useReducedMotion() {
  const [reduced, setReduced] = useState(false)
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
  }, [])
  return reduced
}
