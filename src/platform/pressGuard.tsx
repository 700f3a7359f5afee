import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const usual = 400
const guards = new Set<(time: number) => void>()

/**
 * To be called when a window goes or a part of a form: what lay under it comes into sight, or moves under the finger.
 */
export const guardPresses = (time = usual) => guards.forEach((begin) => begin(time))

/**
 * Keeps presses for 400 ms from what has just appeared: else the second tap of a double tap hits it, or a finger that
 * was on its way to something else. It lies over its parent, as the parent's last child. A new `key` begins anew.
 */
export function PressGuard() {
  const [shut, setShut] = useState(true)
  useEffect(() => {
    let timer = setTimeout(setShut, usual, false)
    const begin = (time: number) => {
      clearTimeout(timer)
      timer = setTimeout(setShut, time, false)
      setShut(true)
    }
    guards.add(begin)
    return () => {
      guards.delete(begin)
      clearTimeout(timer)
    }
  }, [])
  // An empty view that may collapse is none to a finger.
  return shut && <View collapsable={false} testID="press-guard" style={styles.cover} />
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000 },
})
