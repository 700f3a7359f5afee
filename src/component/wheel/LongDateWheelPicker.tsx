import { DayWheels } from './DayWheels'
import type { DateWheelProps } from './DayWheels'

const allYears = () => ({ first: 1949, last: 2998 })

/** Picks a day that can be far away, such as a date of birth or the end of a project. */
export const LongDateWheelPicker = (props: DateWheelProps) => <DayWheels {...props} yearsIn={allYears} />
