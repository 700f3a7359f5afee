/*
 * Offers days counted from a start date that is held in state. The wheels' texts and the chosen
 * day are both derived from that same date, so what is read on the wheels is what `selectDate`
 * gets.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { DateWheelProps } from './DayWheels'
import { futureDay, futureWheels } from './futureDays'
import { WheelSheet } from './WheelSheet'
import type { WheelSheetHandle } from './WheelSheet'

/** Picks a day from today onwards. Every showing starts at today. */
export function FutureDateWheelPicker({ ref, selectDate }: DateWheelProps) {
  const sheet = useRef<WheelSheetHandle>(null)
  const [today, setToday] = useState(() => new Date())
  useImperativeHandle(ref, () => ({
    show() {
      // The date is renewed on showing and not on each render: a sheet opened just before midnight
      // goes on counting from the day it was opened.
      setToday(new Date())
      sheet.current?.show([0, 0, 0])
    },
    hide: () => sheet.current?.hide(),
  }))
  return <WheelSheet ref={sheet} {...futureWheels(today)} choose={(at) => selectDate(futureDay(today, at))} />
}
