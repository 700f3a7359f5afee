import { useRef } from 'react'
import { CalendarSheet } from '@/component/calendar/CalendarSheet'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'

export interface DayRangeProps {
  /** The first and the last day, as any moment of it. */
  from: number | null
  to: number | null
  change(from: number | null, to: number | null): void
}

/**
 * The two calendars of a period. Each offers only the days that the other's choice leaves. Draw `calendars` anywhere.
 */
export function useDayRange({ from, to, change }: DayRangeProps) {
  const first = useRef<PopupHandle>(null)
  const last = useRef<PopupHandle>(null)
  const calendars = (
    <>
      <CalendarSheet
        ref={first}
        date={from}
        rules={popupRules.BoundedCalendarPicker}
        latest={to}
        selectDate={({ timestamp }) => change(timestamp, to)}
        clearDate={() => change(null, to)}
      />
      <CalendarSheet
        ref={last}
        date={to}
        rules={popupRules.BoundedCalendarPicker}
        earliest={from}
        selectDate={({ timestamp }) => change(from, timestamp)}
        clearDate={() => change(from, null)}
      />
    </>
  )
  return { pickFrom: () => first.current?.show(), pickTo: () => last.current?.show(), calendars }
}
