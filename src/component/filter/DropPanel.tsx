import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { onNativeSide } from '@/component/base/motion'
import { usePageSpace } from '@/component/page/pageSpace'
import { useBackKey } from '@/platform/backKey'
import { guardPresses } from '@/platform/pressGuard'
import { takeFocus } from '@/platform/takeFocus'

interface DropPanelProps {
  /** From `useDropMenu` or `useFilterMenu`, together with `close`. */
  open: boolean
  close: () => void
  height: number
  /** Higher where its content needs more. */
  grows?: boolean
  /** Where the panel begins below the upper edge of what holds it: the height of a header that stays in sight. */
  top?: number
  /** How dark the content behind becomes. */
  dim?: 0 | 0.3 | 0.6
  veilCloses?: boolean
  /** Fades while it moves, in place of coming out from behind the strip. */
  fades?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A white panel that drops down over a list, with a veil over the rest of it: the last thing in the box that holds the
 * list.
 */
export function DropPanel({
  open,
  close,
  height,
  grows = false,
  top = 0,
  dim = 0.6,
  veilCloses = true,
  fades = false,
  style,
  children,
}: DropPanelProps) {
  const [drawn, setDrawn] = useState(open)
  const [measured, setMeasured] = useState(height)
  const [room, setRoom] = useState(height)
  const panel = useRef<View>(null)
  const [place] = useState(() => new Animated.Value(0))
  if (open && !drawn) setDrawn(true)

  useEffect(() => {
    const duration = fades && !open ? 300 : 200
    const slide = Animated.timing(place, { toValue: open ? 1 : 0, duration, easing: Easing.linear, ...onNativeSide })
    slide.start(({ finished }) => {
      if (finished && !open) setDrawn(false)
    })
    return () => slide.stop()
  }, [open, fades, place])

  const space = usePageSpace()
  // It comes after the whole list: the way there by keyboard would be long.
  useEffect(() => (open ? takeFocus(panel.current) : undefined), [open])

  if (!drawn) return null
  const away = fades ? -measured / 2 : 50 - measured
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [away, 0] })
  const veil = { opacity: place, backgroundColor: `rgba(0, 0, 0, ${dim})` }
  return (
    <>
      <View style={[styles.area, { top }]} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        {open && <WhileOpen backKey={close} />}
        <Animated.View style={[StyleSheet.absoluteFill, veil]}>
          <Pressable
            style={StyleSheet.absoluteFill}
            accessible={false}
            tabIndex={-1}
            onPress={veilCloses ? close : undefined}
          />
        </Animated.View>
        <Animated.View
          ref={panel}
          tabIndex={-1}
          onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.height)}
          style={[
            styles.panel,
            style,
            grows ? { minHeight: Math.min(height, room) } : { height },
            { transform: [{ translateY }] },
            fades && { opacity: place },
          ]}
        >
          {children}
        </Animated.View>
      </View>
      {/* What the page keeps free at its edge grows dark too, unless it has buttons there, which hide this. */}
      {space > 0 && <Animated.View style={[styles.edge, { height: space, bottom: -space }, veil]} />}
    </>
  )
}

/** The back key closes an open panel before the page that holds it. Its coming and going take no second tap. */
function WhileOpen({ backKey }: { backKey: () => void }) {
  const navigation = useNavigation()
  useEffect(() => {
    guardPresses()
    return () => guardPresses()
  }, [])
  useBackKey(() => {
    // A panel can stay open under another page or tab.
    if (!navigation.isFocused()) return false
    backKey()
    return true
  })
  return null
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  edge: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  panel: { maxHeight: '100%', backgroundColor: 'white', outlineStyle: 'solid', outlineWidth: 0 },
})
