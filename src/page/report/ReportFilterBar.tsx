import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripHandle, FilterStripProps } from '@/component/filter/FilterStrip'
import { Constants } from '@/service/Constants/Constants'
import { FilterLabelButton } from './FilterLabelButton'
import type { SearchType } from './ReportFilterMenu'

interface ReportFilterBarProps {
  ref?: Ref<FilterStripHandle>
  searchTypeChange: FilterStripProps<SearchType>['searchTypeChange']
}

const labels = [
  ['付款', Constants.Report_Search_Action],
  ['本月', Constants.Report_Search_Date],
] as const

/** Direction and period of a report card. */
export const ReportFilterBar = (props: ReportFilterBarProps) => (
  <FilterStrip {...props} labels={labels} Label={FilterLabelButton} style={styles.strip} lineColor="white" />
)

const styles = StyleSheet.create({
  strip: { height: 30, borderWidth: 0, borderRadius: 15, overflow: 'hidden', backgroundColor: '#F4F4F4' },
})
