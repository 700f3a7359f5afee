/*
 * Maps the key of a report's period to the two functions that work out its bounds. The map holds
 * the functions and not their results, so each look-up computes the bounds at that moment.
 */
import { Constants } from './Constants/Constants'
import { DateTool } from './DateTool'

interface Period {
  start(): number
  end(): number
}

/**
 * These run as members of a `Period`, so inside them `this` is that record and not `DateTool`.
 */
const periods = new Map<string | null | undefined, Period>([
  [Constants.Report_Date_Week, { start: DateTool.getWeekStartTime, end: DateTool.getWeekEndTime }],
  [Constants.Report_Date_Month, { start: DateTool.getMonthStartTime, end: DateTool.getMonthEndTime }],
  [
    Constants.Report_Date_Month_Three,
    { start: DateTool.getLastThreeMonthStartTime, end: DateTool.getLastThreeMonthEndTime },
  ],
  [Constants.Report_Date_Month_Six, { start: DateTool.getLastSixMonthStartTime, end: DateTool.getLastSixMonthEndTime }],
  [Constants.Report_Date_Year, { start: DateTool.getYearStartTime, end: DateTool.getYearEndTime }],
])

/** The bounds of a report's period; null when the user chooses them. */
export const ReportTool = {
  getStartTime: (key: string | null | undefined) => periods.get(key)?.start() ?? null,
  // Only a missing result turns into null; a bound of 0 would stay 0.
  getEndTime: (key: string | null | undefined) => periods.get(key)?.end() ?? null,
}
