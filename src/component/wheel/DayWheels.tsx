/*
 * Turns three wheel positions into a day and back, with the help of the functions in wheelDates.
 * `yearsIn` decides which years are offered; that range is kept in state, and the texts, the
 * turning and the final time are all worked out from it, so one position means the same day in
 * each.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { dateTexts, dateTurned, pastDateTurned, positionsOf, timeOf } from './wheelDates'
import type { YearRange } from './wheelDates'
import { WheelSheet } from './WheelSheet'
import type { WheelSheetHandle } from './WheelSheet'

export interface DateWheelProps {
  ref?: Ref<PopupHandle>
  /** Takes the chosen day as the milliseconds of its local midnight. */
  selectDate(time: number): void
}

/** Year, month and day on three wheels. Every showing starts at today. */
export function DayWheels({ ref, selectDate, yearsIn }: DateWheelProps & { yearsIn(today: Date): YearRange }) {
  const sheet = useRef<WheelSheetHandle>(null)
  const [years, setYears] = useState(() => yearsIn(new Date()))
  useImperativeHandle(ref, () => ({
    show() {
      // Today is read anew at each showing, as the app may stay open past midnight. The positions
      // are counted from the local `range`, since `years` still holds the old one until the next
      // render.
      const today = new Date()
      const range = yearsIn(today)
      setYears(range)
      sheet.current?.show(positionsOf(range, today))
    },
    hide: () => sheet.current?.hide(),
  }))
  // A range with a `lastDay` takes its own turning function, which is also given the years; the
  // other needs the positions alone.
  return (
    <WheelSheet
      ref={sheet}
      texts={(at) => dateTexts(years, at)}
      turned={(at, wheel) => (years.lastDay ? pastDateTurned(years, at, wheel) : dateTurned(at, wheel))}
      choose={(at) => selectDate(timeOf(years, at))}
    />
  )
}
