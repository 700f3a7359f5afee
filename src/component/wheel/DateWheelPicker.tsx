import { DayWheels } from './DayWheels'
import type { DateWheelProps } from './DayWheels'

const nearYears = (today: Date) => ({ first: today.getFullYear() - 9, last: today.getFullYear() + 9 })

/** Picks a day up to nine years away. */
export const DateWheelPicker = (props: DateWheelProps) => <DayWheels {...props} yearsIn={nearYears} />
