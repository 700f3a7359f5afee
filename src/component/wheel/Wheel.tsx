/*
 * Draws one wheel and tells its holder when another row is chosen. `at` belongs to the holder;
 * `motion` is a ref with what the wheel is doing meanwhile, so that scrolling doesn't render at
 * each step. Scroll and touch events update `motion` and restart a timer, and when that runs out
 * the wheel rests and calls `turn`. A new `at` from the holder comes back through the layout
 * effect, which moves the track when it stands elsewhere.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { Ref } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { useLatest } from '@/screen/useLatest'
import { Color } from '@/service/Color'
import { drawnRows, pageAt, rowAt, rowHeight } from './wheelRows'
import type { WheelTrackHandle } from './wheelRows'
import { WheelTrack } from './WheelTrack'

export interface WheelHandle {
  /** The row that a spinning wheel shows in its middle right now; nothing while it is at rest. */
  passing(): number | null
}

interface WheelProps {
  ref?: Ref<WheelHandle>
  texts: readonly string[]
  /** The row in the middle. */
  at: number
  /** The wheel came to rest on another row, or the row was tapped. */
  turn(row: number): void
  width: number
  height: number
}

/**
 * Milliseconds without a scroll or touch event after which the wheel counts as at rest.
 */
const restsAfter = 100

export function Wheel({ ref, texts, at, turn, width, height }: WheelProps) {
  const track = useRef<WheelTrackHandle>(null)
  // `heading`: the row to which the wheel was sent, which the rows passing on the way don't replace.
  const motion = useRef({
    row: at,
    offset: at * rowHeight,
    held: false,
    heading: false,
    rest: undefined as ReturnType<typeof setTimeout> | undefined,
  })
  const [page, setPage] = useState(() => pageAt(at))

  // Straightening the wheel scrolls it, which leads here once more; the tolerance of 1 ends that
  // round. `turn` is left out when the wheel comes back to the row it had.
  const rest = () => {
    const now = motion.current
    now.rest = undefined
    now.heading = false
    // A finger that only stopped the wheel leaves it between two rows.
    if (Math.abs(now.offset - now.row * rowHeight) > 1) track.current?.scrollTo(now.row, true)
    if (now.row !== at) turn(now.row)
  }
  // The timer may run out after a later render, when the `at` and `turn` it was started with are
  // old.
  const latestRest = useLatest(rest)
  const restSoon = () => {
    const now = motion.current
    clearTimeout(now.rest)
    // No timer runs under a finger: a wheel held still between two rows would otherwise be pulled
    // away.
    now.rest = now.held ? undefined : setTimeout(() => latestRest.current(), restsAfter)
  }
  const scrolled = (offset: number) => {
    const row = rowAt(offset, texts.length)
    motion.current.offset = offset
    // On the way from row 2 to a tapped row 6, rows 3 to 5 pass the middle, but `row` stays 6. The
    // page below still follows the passing rows, so that they are drawn.
    if (!motion.current.heading) motion.current.row = row
    setPage(pageAt(row))
    restSoon()
  }
  const held = (held: boolean) => {
    motion.current.held = held
    // A finger on the wheel ends the journey to a tapped row; from here the rows that pass count
    // again.
    if (held) motion.current.heading = false
    restSoon()
  }
  const choose = (row: number) => {
    // `row` is set before `turn`, so when `at` arrives with the same row the layout effect finds
    // nothing to do and the smooth scroll goes on.
    Object.assign(motion.current, { row, heading: true })
    track.current?.scrollTo(row, true)
    if (row !== at) turn(row)
  }

  // Follows a position that the holder set, for example the day wheel on row 30 when the month
  // turns to one of 30 days and `at` becomes 29. It jumps before the screen is painted.
  useLayoutEffect(() => {
    const now = motion.current
    if (now.row === at) return
    now.row = at
    now.offset = at * rowHeight
    track.current?.scrollTo(at, false)
  }, [at, texts.length])
  useEffect(() => () => clearTimeout(motion.current.rest), [])
  useImperativeHandle(ref, () => ({
    // Compared with `at`, so a row that was scrolled to counts as passing until the holder has
    // taken it over.
    passing: () => (motion.current.row === at ? null : motion.current.row),
  }))

  // Long lists are drawn in part. The index in the slice starts at zero, so `first` is added to
  // get the real row for key, place and tap.
  const { first, end } = drawnRows(page, texts.length)
  return (
    <WheelTrack ref={track} rows={texts.length} startRow={at} height={height} scrolled={scrolled} held={held}>
      {texts.slice(first, end).map((text, index) => {
        const row = first + index
        // The first row starts in the middle of the wheel: with a height of 130 and rows of 44,
        // row 0 is at 43 and row 2 at 131. Scrolled by two rows, row 2 is in the middle.
        const top = (height - rowHeight) / 2 + row * rowHeight
        return (
          <Pressable
            key={row}
            role="radio"
            aria-checked={row === at}
            style={[styles.row, { top }]}
            tabIndex={-1}
            onPress={() => choose(row)}
          >
            <FitText style={styles.text} room={width - 12} smallest={11} lines={2}>
              {text}
            </FitText>
          </Pressable>
        )
      })}
    </WheelTrack>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 6, right: 6, height: rowHeight, justifyContent: 'center' },
  text: { ...bold, fontSize: 15, lineHeight: 20, color: Color.text, textAlign: 'center' },
})
