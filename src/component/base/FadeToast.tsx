import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { ReactNode, Ref } from 'react'
import { AccessibilityInfo, Animated, Easing } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { onNativeSide } from './motion'

export interface ToastHandle {
  /** A text that shows already is replaced, and the new one stays its full time. */
  show(text: string): void
}

interface FadeToastProps {
  ref?: Ref<ToastHandle>
  /** In milliseconds, with the fading in and out; long texts stay longer. */
  lasts: number
  style: StyleProp<ViewStyle>
  children: (text: string) => ReactNode
}

/** A long text takes longer to read. */
const timeFor = (text: string, least: number) => Math.max(least, Math.min(text.length * 200, 10_000))

/** Shows a text for a while. It takes no focus, and taps go through it. */
export function FadeToast({ ref, lasts, style, children }: FadeToastProps) {
  const [text, setText] = useState<string | null>(null)
  const [progress] = useState(() => new Animated.Value(0))
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(hiding.current), [])
  useImperativeHandle(
    ref,
    () => ({
      show(shown) {
        // Only a success can show as a picture alone.
        AccessibilityInfo.announceForAccessibility(shown || '操作成功')
        setText(shown)
        const time = timeFor(shown, lasts)
        progress.setValue(0)
        Animated.timing(progress, { toValue: 1, duration: time, easing: Easing.linear, ...onNativeSide }).start()
        clearTimeout(hiding.current)
        hiding.current = setTimeout(() => setText(null), time)
      },
    }),
    [lasts, progress],
  )

  if (text === null) return null
  const fading = 300 / timeFor(text, lasts)
  const opacity = progress.interpolate({ inputRange: [0, fading, 1 - fading, 1], outputRange: [0, 1, 1, 0] })
  return (
    <Animated.View role="status" style={[style, { opacity, pointerEvents: 'none' }]}>
      {children(text)}
    </Animated.View>
  )
}
