/*
 * Wraps a scroll view so that pulling it down in a browser loads its content again. followPull
 * watches the box and reports the distance pulled, which is kept as state and places the mark; on
 * release the distance decides whether onRefresh is called. After that the caller's refreshing
 * holds the mark in place.
 */
import { cloneElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ViewProps } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { Color } from '@/service/Color'
import { followPull } from './followPull'
import type { PullProps } from './pullProps'

/** Let go from here on, the mark stays and the content is loaded. It follows the finger at half its speed. */
const far = 56

/** The browser's half: it knows no pull-down of its own. The scroll view comes as the only child. */
export function PullToRefresh({ refreshing, onRefresh, enabled = true, style, children }: PullProps) {
  const box = useRef<View>(null)
  const [way, setWay] = useState(0)
  // An effect event reads the latest props, though the listeners are attached only once.
  const mayPull = useEffectEvent(() => enabled && !refreshing && !!onRefresh)
  const letGo = useEffectEvent((pulled: number) => {
    // Without refreshing set by the caller, the mark vanishes here.
    setWay(0)
    if (pulled >= far) onRefresh?.()
  })
  useEffect(
    () =>
      followPull(box.current as unknown as HTMLElement, {
        mayPull: () => mayPull(),
        moved: setWay,
        letGo: (pulled) => letGo(pulled),
      }),
    [],
  )

  // The mark stops at 84 however far the pull goes, and rests at 56 while loading.
  const down = refreshing ? far : Math.min(way, far * 1.5)
  return (
    <View ref={box} style={[styles.box, style]}>
      {cloneElement(children as ReactElement<ViewProps>, { style: styles.scroller })}
      {down > 0 && (
        <View style={[styles.mark, { top: down - size, transform: `rotate(${way * 4}deg)` }]}>
          <Spinner size={18} color={Color.themeColor} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  )
}

/**
 * Subtracted from the way, it starts the mark above the box, where it is clipped: 10 pulled gives
 * top -26, 56 gives 20.
 */
const size = 36

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  scroller: {
    flex: 1,
    flexDirection: 'column',
    overflowX: 'hidden',
    overflowY: 'auto',
    transform: 'translateZ(0)',
  } as object,
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    alignItems: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(30, 40, 90, 0.18)',
    pointerEvents: 'none',
  },
})
