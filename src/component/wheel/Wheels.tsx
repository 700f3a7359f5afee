/*
 * Holds the rows of all wheels in one state and draws the wheels under two fading veils. A turned
 * wheel reports its row, the rules settle the others, and the corrected rows and their texts flow
 * back down on the next render. The handles array is shared: Wheels fills it while mounted, and
 * take() reads it to learn which rows are passing.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import type { RefObject } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Wheel } from './Wheel'
import type { WheelHandle } from './Wheel'
import { turnWheel, within } from './wheelPositions'
import type { Positions, WheelRules } from './wheelPositions'
import { rowHeight } from './wheelRows'

/** The positions of one to three wheels that depend on each other. They outlive the wheels themselves. */
export function useWheels(rules: WheelRules, start: Positions = []) {
  const [held, put] = useState(start)
  // Corrected anew on each render, so held rows are pulled back into range even when the rules now
  // give shorter lists.
  const at = within(rules, held)
  const handles = useRef<(WheelHandle | null)[]>([])
  return {
    put,
    /** The positions that the person sees now, also on a wheel that still spins. */
    take() {
      // Goes from left to right: a turn may reset the wheels to its right, and their own passing
      // rows are then laid over that. A null row changes nothing.
      const seen = handles.current.reduce<Positions>((now, wheel, index) => {
        const row = wheel?.passing() ?? null
        return row === null ? now : turnWheel(rules, now, index, row)
      }, at)
      put(seen)
      return seen
    },
    board: {
      at,
      texts: rules.texts(at),
      // An updater, so two wheels that report before the next render build on each other instead
      // of on the same old rows.
      turn: (wheel: number, row: number) => put((now) => turnWheel(rules, now, wheel, row)),
      handles,
    },
  }
}

interface WheelsProps {
  at: Positions
  texts: readonly (readonly string[])[]
  turn(wheel: number, row: number): void
  handles: RefObject<(WheelHandle | null)[]>
  height?: number
  /** As wide as the window, where nothing else is said. */
  room?: number
}

/** The wheels of `useWheels`, side by side and equally wide. */
export function Wheels({ at, texts, turn, handles, height = 220, room }: WheelsProps) {
  const window = useWindowDimensions()
  const width = (room ?? window.width) / texts.length
  // Each veil covers what lies above or below the middle row: (220 - 44) / 2 = 88.
  const edge = (height - rowHeight) / 2
  return (
    <View style={styles.row}>
      {texts.map((rows, wheel) => (
        <View key={wheel} style={styles.wheel}>
          <Wheel
            ref={(handle) => {
              // React passes null when a wheel is removed; take() then skips it.
              handles.current[wheel] = handle
            }}
            texts={rows}
            at={at[wheel] ?? 0}
            turn={(row) => turn(wheel, row)}
            width={width}
            height={height}
          />
        </View>
      ))}
      <View style={[styles.veil, styles.upper, { height: edge }]}>
        <LinearGradient colors={[thick, thin]} style={styles.fill} />
      </View>
      <View style={[styles.veil, styles.lower, { height: edge }]}>
        <LinearGradient colors={[thin, thick]} style={styles.fill} />
      </View>
    </View>
  )
}

const thick = 'rgba(255, 255, 255, 0.95)'
const thin = 'rgba(255, 255, 255, 0.45)'
const hairline = { borderColor: '#e3e5ea' }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: 'white' },
  wheel: { flex: 1 },
  veil: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  fill: { flex: 1 },
  upper: { top: 0, borderBottomWidth: StyleSheet.hairlineWidth, ...hairline },
  lower: { bottom: 0, borderTopWidth: StyleSheet.hairlineWidth, ...hairline },
})
