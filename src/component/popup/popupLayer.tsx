import {
  Component,
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react'
import type { ReactNode } from 'react'
import { AccessibilityInfo, Animated, Easing, Keyboard, Platform, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { onNativeSide } from '@/component/base/motion'
import { RedrawAround } from '@/component/base/Text'
import { Covered, InSight } from '@/component/page/guardedPage'
import { useBackKey } from '@/platform/backKey'
import type { PopupLayerProps } from './Popup'

interface Layer extends Omit<PopupLayerProps, 'children'> {
  content: () => ReactNode
  fail: (error: Error) => void
}

type Put = (id: string, layer?: Layer) => void

const Host = createContext<Put>(() => {
  throw new Error('A pop-up needs a PopupHost around it')
})

/**
 * Draws the pop-ups of all that it holds as layers over it, the latest on top. Windows of the system would do worse:
 * iOS shows none while another one leaves, and both systems lay them over the app's toasts.
 */
export function PopupHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<ReadonlyMap<string, Layer>>(new Map())
  const [put] = useState(
    (): Put => (id, layer) =>
      setLayers((now) => {
        if (!layer?.visible && !now.has(id)) return now
        const next = new Map(now)
        if (layer) next.set(id, layer)
        else next.delete(id)
        return next
      }),
  )
  const top = [...layers].findLast(([, { visible }]) => visible)?.[0]
  const isCovered = use(Covered)
  return (
    <Host value={put}>
      {/* Screen readers find only what lies on top. A view that may collapse would take the pages apart each time. */}
      <View collapsable={false} aria-hidden={top !== undefined} style={styles.held}>
        {/* Until the last one is gone: the keyboard that leaves with it is none of the page's. */}
        <Covered value={isCovered || layers.size > 0}>{children}</Covered>
      </View>
      {[...layers].map(([id, layer]) => (
        <DrawnLayer key={id} {...layer} isTop={id === top} isCovered={isCovered} gone={() => put(id)} />
      ))}
    </Host>
  )
}

/** Phone half: shows its children in the nearest `PopupHost`. Of the contexts around it they see those named here. */
export function PopupLayer({ children, ...layer }: PopupLayerProps) {
  const put = use(Host)
  const id = useId()
  const inSight = use(InSight)
  const insets = use(SafeAreaInsetsContext)
  const [failure, fail] = useState<Error>()
  // Written while drawing: the layer comes after the pages, and draws this in the same go.
  const content = useRef<ReactNode>(null)
  content.current = (
    <InSight value={inSight}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </InSight>
  )
  // The keyboard belongs to what is behind, or to what leaves. An input that takes the focus itself is not there yet.
  useLayoutEffect(() => {
    if (inSight) Keyboard.dismiss()
  }, [inSight, layer.visible])
  const drawn = { ...layer, content: () => content.current, fail }
  useLayoutEffect(() => put(id, drawn))
  useLayoutEffect(() => () => put(id), [id, put])
  // Its page deals with it, not the whole app.
  if (failure) throw failure
  return null
}

interface DrawnLayerProps extends Layer {
  isTop: boolean
  /** By a pop-up of another host. */
  isCovered: boolean
  gone: () => void
}

function DrawnLayer({ name, visible, still, back, content, fail, isTop, isCovered, gone }: DrawnLayerProps) {
  const [opacity] = useState(() => new Animated.Value(0))
  const [, redraw] = useReducer((times: number) => times + 1, 0)
  const view = useRef<View>(null)
  useBackKey(() => {
    if (isCovered) return false
    back?.()
    return true
  })

  const left = useEffectEvent(gone)
  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: still ? 0 : 250,
      // Android apps have ended while a web view faded, and signatures are drawn on one. The layer stays its time, in
      // which the keyboard leaves.
      easing: Platform.OS === 'android' ? Easing.step0 : undefined,
      ...onNativeSide,
    })
    fading.start(({ finished }) => {
      if (finished && !visible) left()
    })
    return () => fading.stop()
  }, [opacity, still, visible])

  useEffect(() => {
    if (isTop) AccessibilityInfo.announceForAccessibility(name)
    if (isTop && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus')
  }, [isTop, name])

  return (
    <Animated.View
      ref={view}
      collapsable={false}
      aria-hidden={!isTop}
      onAccessibilityEscape={back}
      style={[StyleSheet.absoluteFill, { opacity }]}
      // A touch beside inputs and buttons ends the typing: number pads have no key for it. Taken here, it would be kept
      // from what scrolls, is signed on or has gestures of its own.
      onStartShouldSetResponder={() => {
        Keyboard.dismiss()
        return false
      }}
    >
      <RedrawAround value={redraw}>
        <Boundary fail={fail}>{content()}</Boundary>
      </RedrawAround>
    </Animated.View>
  )
}

class Boundary extends Component<{ fail: (error: Error) => void; children: ReactNode }> {
  override state = { broken: false }
  static getDerivedStateFromError = () => ({ broken: true })

  override componentDidCatch(error: Error) {
    this.props.fail(error)
  }

  override render() {
    return !this.state.broken && this.props.children
  }
}

const styles = StyleSheet.create({ held: { flex: 1 } })
