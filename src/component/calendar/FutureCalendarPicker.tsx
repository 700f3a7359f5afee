import { popupRules } from '@/component/popup/popupRules'
import { CalendarSheet } from './CalendarSheet'
import type { CalendarPickerProps } from './CalendarSheet'

/** Today and all later days can be tapped. */
export const FutureCalendarPicker = (props: CalendarPickerProps) => (
  <CalendarSheet {...props} rules={popupRules.FutureCalendarPicker} earliest={Date.now()} />
)
