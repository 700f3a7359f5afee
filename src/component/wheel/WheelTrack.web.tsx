import { useImperativeHandle, useLayoutEffect, useMemo, useRef } from 'react'
import type { CSSProperties } from 'react'
import { rowHeight } from './wheelRows'
import type { WheelTrackProps } from './wheelRows'

/**
 * The browser brings a scrolled wheel to rest on a row by itself when every row has an element to snap to.
 * Those elements are empty, so that a thousand of them cost next to nothing; the texts lie over them.
 */
export function WheelTrack({ ref, rows, startRow, height, scrolled, held, children }: WheelTrackProps) {
  const view = useRef<HTMLDivElement>(null)
  const start = useRef(startRow)
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (row, animated) =>
        view.current?.scrollTo({ top: row * rowHeight, behavior: animated ? 'smooth' : 'instant' }),
    }),
    [],
  )
  useLayoutEffect(() => {
    if (view.current) view.current.scrollTop = start.current * rowHeight
  }, [])
  const stops = useMemo(() => Array.from({ length: rows }, (_, row) => <div key={row} style={stop} />), [rows])
  return (
    <div
      ref={view}
      style={{ ...track, height }}
      onScroll={({ currentTarget }) => scrolled(currentTarget.scrollTop)}
      onTouchStart={() => held(true)}
      onTouchEnd={() => held(false)}
      onTouchCancel={() => held(false)}
    >
      {stops}
      <div style={{ height: height - rowHeight }} />
      {children}
    </div>
  )
}

const track: CSSProperties = {
  position: 'relative',
  overflowY: 'scroll',
  overscrollBehavior: 'contain',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
}
const stop: CSSProperties = { height: rowHeight, scrollSnapAlign: 'start' }
