/*
 * Draws a home block with the title and date of one report, where a press on the line opens that
 * report and the block's "more" link pushes the full list. The line has the same minimum height in
 * each state, so the block keeps its place while the report is awaited.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { medium } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { HomeBlock } from '@/page/home/HomeBlock'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import type { HomeData } from '@/service/endpoints/homeApi'
import { Tool } from '@/service/Tool'
import { openCashFlowReport } from './openCashFlowReport'

/**
 * The report has three states: undefined leaves the title blank and the line without a press
 * handler; null shows "暂无报表数据" and a press hands the null to openCashFlowReport; a report shows
 * its title, or that same text if the title is empty.
 */
interface CashFlowReportCardProps {
  /** `undefined`: not known yet. */
  report: HomeData['cashFlowReport']
  navigation: Navigation
}

/** The newest cash-flow report, and the way to all of them. */
export const CashFlowReportCard = ({ report, navigation }: CashFlowReportCardProps) => (
  <HomeBlock title="现金流日报/周报" more={['全部', () => navigation.push('CashFlowPage')]}>
    <PressRow
      style={styles.report}
      onPress={report === undefined ? undefined : () => openCashFlowReport(navigation, report)}
    >
      <Text style={styles.title} numberOfLines={1}>
        {report === undefined ? '' : report?.title || '暂无报表数据'}
      </Text>
      {!!report?.date && <Text style={styles.date}>{Tool.getDate(report.date, 'yyyy-MM-dd')}</Text>}
      <Picture name="right_arrow" width={6} height={10} />
    </PressRow>
  </HomeBlock>
)

const styles = StyleSheet.create({
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginHorizontal: 14,
    marginBottom: 14,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#f5f7fd',
  },
  title: { ...medium, flex: 1, fontSize: 14, lineHeight: 20, color: Color.blackText },
  date: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
