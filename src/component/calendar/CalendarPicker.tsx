import { popupRules } from '@/component/popup/popupRules'
import { CalendarSheet } from './CalendarSheet'
import type { CalendarPickerProps } from './CalendarSheet'

/** Any day can be tapped. */
export const CalendarPicker = (props: CalendarPickerProps) => (
  <CalendarSheet {...props} rules={popupRules.CalendarPicker} />
)
