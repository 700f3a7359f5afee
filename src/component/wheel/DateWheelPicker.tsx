import { DayWheels } from './DayWheels'
import type { DateWheelProps } from './DayWheels'

const nearYears = (thisYear: number) => ({ first: thisYear - 9, last: thisYear + 9 })

/** Picks a day up to nine years away. */
export const DateWheelPicker = (props: DateWheelProps) => <DayWheels {...props} yearsIn={nearYears} />
