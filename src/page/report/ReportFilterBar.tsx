/*
 * Draws the strip of labels above a report in one of two looks, chosen by whether kinds are
 * passed. With them it is a high strip of drop-down labels, without them a rounded grey one of
 * buttons. The handle and the change callback go straight through to FilterStrip.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripHandle, FilterStripProps } from '@/component/filter/FilterStrip'
import type { Option } from '@/component/filter/OptionGrid'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { DropDownFilterLabel } from './DropDownFilterLabel'
import { FilterLabelButton } from './FilterLabelButton'
import type { SearchType } from './ReportFilterMenu'
import type { ReportKind } from './reportKinds'

interface ReportFilterBarProps {
  ref?: Ref<FilterStripHandle>
  /**
   * Needs at least one entry when given, because the name of the first becomes the front label.
   */
  kinds?: readonly Option<ReportKind>[]
  searchTypeChange: FilterStripProps<SearchType>['searchTypeChange']
}

/**
 * Pairs of a label's text and its search type, in the order of the strip; both looks share them.
 */
const labels = [
  ['付款', Constants.Report_Search_Action],
  ['本月', Constants.Report_Search_Date],
] as const

/** Direction and period of a report; over a whole page also what splits the money, in front. */
export const ReportFilterBar = ({ kinds, ...props }: ReportFilterBarProps) =>
  kinds ? (
    <FilterStrip
      {...props}
      labels={[[kinds[0]!.name, Constants.Report_Search_Type], ...labels]}
      Label={DropDownFilterLabel}
      style={styles.high}
    />
  ) : (
    <FilterStrip {...props} labels={labels} Label={FilterLabelButton} style={styles.round} lineColor="white" />
  )

const styles = StyleSheet.create({
  high: { height: 50 },
  round: { height: 30, borderWidth: 0, borderRadius: 15, overflow: 'hidden', backgroundColor: Color.paleGray },
})
