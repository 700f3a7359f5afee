/*
 * Floats the invoice's remaining amount over a form without taking its touches. The form calls
 * stepAside through the ref while it moves; the badge vanishes and a timer brings it back. Each
 * further call starts the wait again.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'

export interface InvoiceRemainBadgeHandle {
  /** The form moves: the badge is gone until it rests, for it lies over amounts. */
  stepAside(): void
}

interface InvoiceRemainBadgeProps {
  ref?: Ref<InvoiceRemainBadgeHandle>
  value: Amount
}

/**
 * In milliseconds, counted from the last call: calls at 0 and 300 bring the badge back at 700.
 */
const restsAfter = 400

/** Floats over a write-off form: what the invoice has left. */
export function InvoiceRemainBadge({ ref, value }: InvoiceRemainBadgeProps) {
  // The spacer above the badge follows the window's height but may shrink, so a lower container
  // still has room for the badge and the strip below it.
  const { height } = useWindowDimensions()
  const [isAside, setAside] = useState(false)
  // A ref, since a new timer needs no redraw.
  const coming = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a waiting timer at unmount, so it can't set state afterwards.
  useEffect(() => () => clearTimeout(coming.current), [])
  useImperativeHandle(
    ref,
    () => ({
      stepAside() {
        setAside(true)
        // Without this an earlier timer would show the badge in mid-movement.
        clearTimeout(coming.current)
        coming.current = setTimeout(() => setAside(false), restsAfter)
      },
    }),
    [],
  )
  // Has to stay below the hooks, which must run in every render.
  if (isAside) return null
  return (
    <View style={styles.place}>
      <View style={{ flexShrink: 1, height: height / 2 - 18 - Constants.navHeight }} />
      <View style={styles.badge}>
        <Text style={styles.name}>发票剩余（元）</Text>
        <Text style={styles.value}>{toDecimal2(value)}</Text>
      </View>
      <View style={styles.typed} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  // Over the keyboard the row that is typed in is the last one in sight.
  typed: { height: 110 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    paddingLeft: 12,
    paddingRight: 6,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
    backgroundColor: Color.themeColor,
  },
  name: { fontSize: 11, lineHeight: 15, color: 'white' },
  value: { ...bold, fontSize: 12, lineHeight: 16, color: 'white' },
})
