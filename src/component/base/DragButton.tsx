import { useEffect, useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Animated, PanResponder, StyleSheet, useWindowDimensions } from 'react-native'
import { Constants } from '@/service/Constants/Constants'
import { useBottomSpace } from './bottomSpace'
import { PressArea } from './PressArea'

interface DragButtonProps {
  label: string
  /** How far its left side stands from the right edge of the window. */
  width: number
  /** Where it stands in the window at first. */
  top: number
  /** What holds it begins under the navigation bar, not at the top of the window. */
  underBar?: boolean
  /** It can't be dragged further down. Left out, the lower edge is the end. */
  lowest?: number
  onPress: () => void
  children: ReactNode
}

/** A button at the right edge that the user drags up and down where it is in the way. */
export function DragButton({ label, width, top, underBar, onPress, children, ...bounds }: DragButtonProps) {
  const window = useWindowDimensions()
  const bottomSpace = useBottomSpace()
  const { lowest = window.height - bottomSpace - 60 } = bounds
  const [place] = useState(() => new Animated.Value(top))
  const latest = useRef({ lowest, start: top, top })
  useEffect(() => {
    const now = latest.current
    now.lowest = lowest
    // The window has become lower: a turned phone, half a screen.
    if (now.top > lowest) place.setValue((now.top = now.start = lowest))
  }, [lowest, place])
  const [drag] = useState(() => {
    const move = (way: number) => {
      const { start, lowest } = latest.current
      latest.current.top = Math.max(Constants.navHeight, Math.min(lowest, start + way))
      place.setValue(latest.current.top)
    }
    const release = () => {
      latest.current.start = latest.current.top
    }
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dy }) => Math.abs(dy) > 2,
      onPanResponderMove: (_event, { dy }) => move(dy),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
      onPanResponderTerminationRequest: () => false,
    })
  })
  return (
    <Animated.View
      {...drag.panHandlers}
      style={[
        styles.place,
        { top: underBar ? -Constants.navHeight : 0, left: window.width - width, transform: [{ translateY: place }] },
      ]}
    >
      <PressArea aria-label={label} onPress={onPress}>
        {children}
      </PressArea>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // Else the browser takes the finger's way for scrolling.
  place: { position: 'absolute', touchAction: 'none' } as object,
})
