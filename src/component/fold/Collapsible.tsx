import { useImperativeHandle, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native'
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { onNativeSide } from '@/component/base/motion'
import { outOfReach } from '@/component/base/outOfReach'

export interface CollapsibleHandle {
  toggle(): void
}

export interface CollapsibleProps {
  ref?: Ref<CollapsibleHandle>
  /** Whether the panel is created unfolded. */
  expanded?: boolean
  /** The panel begins to unfold. */
  onExpanded?: () => void
  /** A tap on the head does nothing. */
  fixed?: boolean
  children?: ReactNode
}

interface Parts {
  /** Draws the head; a tap on it folds and unfolds the panel. */
  head: (arrow: ReactNode) => ReactNode
  /** Buttons of their own, in front of the head. */
  before?: ReactNode
  /** Lies over the head: a button of its own. */
  over?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Laid over `style` while the panel is folded. */
  foldedStyle?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
}

/** What the folding panels share: the measuring, the spring and the arrow. */
export function Collapsible({
  ref,
  expanded = false,
  onExpanded,
  fixed,
  children,
  head,
  ...look
}: CollapsibleProps & Parts) {
  const [open, setOpen] = useState(expanded)
  const [height] = useState(() => new Animated.Value(50))
  // Upwards it folds the panel away, downwards it opens it.
  const [turn] = useState(() => new Animated.Value(expanded ? 0 : 1))
  const size = useRef({ head: 50, body: 0 })

  const heightOf = (unfolded: boolean) => size.current.head + (unfolded ? size.current.body : 0)
  const measured = (part: 'head' | 'body', { nativeEvent }: LayoutChangeEvent) => {
    const { width, height: value } = nativeEvent.layout
    // Under another page the browser knows no size. Folded by it, the page would lose its place.
    if (!width) return
    size.current[part] = value
    if (open || part === 'head') height.setValue(heightOf(open))
  }
  const toggle = () => {
    setOpen(!open)
    height.setValue(heightOf(open))
    Animated.spring(height, { toValue: heightOf(!open), ...onNativeSide, useNativeDriver: false }).start()
    Animated.timing(turn, { toValue: open ? 1 : 0, duration: 200, easing: Easing.linear, ...onNativeSide }).start()
    if (!open) onExpanded?.()
  }
  useImperativeHandle(ref, () => ({ toggle }))

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  const arrow = (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Picture name="up_arrow" width={14} height={8} />
    </Animated.View>
  )
  return (
    <Animated.View style={[styles.panel, look.style, !open && look.foldedStyle, { height }]}>
      <View style={styles.head} onLayout={(event) => measured('head', event)}>
        {look.before}
        <Pressable role="button" aria-expanded={open} disabled={fixed} onPress={toggle} style={styles.press}>
          {head(arrow)}
        </Pressable>
      </View>
      {look.over}
      <View ref={outOfReach(!open)} style={look.bodyStyle} onLayout={(event) => measured('body', event)}>
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', backgroundColor: 'white' },
  head: { flexDirection: 'row' },
  press: { flex: 1 },
})
