import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { CalendarSheet } from './CalendarSheet'
import type { CalendarPickerProps } from './CalendarSheet'

export interface BoundedCalendarPickerHandle extends PopupHandle {
  /** The whole day of that moment is the first that can be tapped; 0 or nothing lifts the bound. */
  setMinDate(time?: number | null): void
  /** The same for the last day. */
  setMaxDate(time?: number | null): void
}

type BoundedCalendarPickerProps = Omit<CalendarPickerProps, 'ref'> & { ref?: Ref<BoundedCalendarPickerHandle> }

/** The days between two bounds can be tapped. Two of them make a period: each bounds the other. */
export function BoundedCalendarPicker({ ref, ...props }: BoundedCalendarPickerProps) {
  const sheet = useRef<PopupHandle>(null)
  const [earliest, setMinDate] = useState<number | null>()
  const [latest, setMaxDate] = useState<number | null>()
  useImperativeHandle(
    ref,
    () => ({ setMinDate, setMaxDate, show: () => sheet.current?.show(), hide: () => sheet.current?.hide() }),
    [],
  )
  return (
    <CalendarSheet
      {...props}
      ref={sheet}
      rules={popupRules.BoundedCalendarPicker}
      earliest={earliest}
      latest={latest}
    />
  )
}
