import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** How everything moves: on the native side, which the browser lacks, and without holding back the rows of lists. */
export const onNativeSide = { useNativeDriver: Platform.OS !== 'web', isInteraction: false }

/** Whether the system asks apps for less motion: what moves by itself then stands still. */
export function useReducedMotion() {
  const [reduced, setReduced] = useState(false)
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
  }, [])
  return reduced
}
