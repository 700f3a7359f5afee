import { DayWheels } from './DayWheels'
import type { DateWheelProps } from './DayWheels'

const untilToday = (today: Date) => ({ first: 1949, last: today.getFullYear(), lastDay: today })

/** Picks today or a day before it. */
export const PastDateWheelPicker = (props: DateWheelProps) => <DayWheels {...props} yearsIn={untilToday} />
