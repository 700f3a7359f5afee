import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { card } from '@/component/base/card'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Spinner } from '@/component/base/Spinner'
import { TextButton } from '@/component/base/TextButton'
import { EmptyView } from '@/component/page/EmptyView'
import { TryAgain } from '@/component/page/TryAgain'
import type { Navigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { KindTabs, sourceTabs, typeTabs } from './KindTabs'
import { noReport } from './reportActions'
import type { ReportLoads, ReportState } from './reportActions'
import { ReportDateRangePicker } from './ReportDateRangePicker'
import { ReportFilterBar } from './ReportFilterBar'
import { ReportFilterMenu } from './ReportFilterMenu'
import type { ReportQuery, ReportSource, ReportType } from './reportKinds'
import { ReportPie } from './ReportPie'
import { firstRange, useReportQuery } from './useReportQuery'
import type { ReportRange } from './useReportQuery'

interface CardState extends ReportState, ReportRange {
  /** What the card was last asked for. */
  asked: string
  isBySource: boolean
  type: ReportType
  source: ReportSource
}

interface ReportShareCardProps {
  navigation: Navigation
  title: string
  caption: string
  detailText: string
  reportType: ReportQuery['reportType']
  /** The report of each type. */
  byType: Record<ReportType, ReportLoads>
  /** The company's money can also be split by who moved it. */
  bySource?: (source: ReportSource) => ReportLoads
  /** Such a card can be folded; tells whether it starts unfolded. */
  expand?: boolean
  /** The user has unfolded the card. */
  expandReport?: () => void
}

const start = (): CardState => ({
  ...noReport,
  ...firstRange(),
  isBySource: false,
  type: 'Report_Type_Project',
  source: 'CREATOR',
  asked: '',
})

/** How the money of a period splits up: the shares of a total, and the way to the ranking behind them. */
export function ReportShareCard({ navigation, title, caption, detailText, expand, ...reports }: ReportShareCardProps) {
  const { byType, bySource, reportType, expandReport } = reports
  const load = (screen: Screen<CardState>) => {
    const { isBySource, type, source, action, startTime, endTime } = screen.state
    const report = isBySource && bySource ? bySource(source) : byType[type]
    const asked = [isBySource ? source : type, action, startTime, endTime].join()
    // The shares of one choice must not stand under the name of another.
    const isOther = asked !== screen.state.asked
    screen.setState({ asked, loadingVisible: true, ...(isOther && { pieChartData: [] }) })
    void screen.dispatch(report.pie(action, startTime, endTime, screen))
  }
  const [state, screen] = useScreen(start, load)
  const { isBySource, type, source } = state
  const { bar, menu, range, isOpen, closeMenu } = useReportQuery(screen, () => load(screen))
  const [expanded, setExpanded] = useState(expand ?? true)

  const choose = (kind: Partial<Pick<CardState, 'type' | 'source'>>) => {
    closeMenu()
    screen.setState(kind)
    load(screen)
  }
  const split = (isBySource: boolean) => {
    closeMenu()
    screen.setState({ isBySource })
    screen.later(150, () => load(screen))
  }
  const fold = () => {
    closeMenu()
    setExpanded(!expanded)
    if (!expanded) expandReport?.()
  }
  const openRanking = () => {
    const { action, startTime, endTime } = screen.state
    const kind = isBySource
      ? { reportType: Constants.Report_Company_Source, type: null, source }
      : { reportType, type, source: null }
    navigation.push('RankingList', { ...kind, action, startTime, endTime })
  }

  const { width } = useWindowDimensions()
  return (
    <View style={[styles.card, isOpen && styles.onTop]}>
      {isOpen && <Pressable accessible={false} tabIndex={-1} style={styles.beside} onPress={closeMenu} />}
      <SectionTitle text={title} style={styles.head}>
        {bySource && (
          <>
            <ModeButton title="按类型" active={!isBySource} onPress={() => split(false)} />
            <ModeButton title="按来源" active={isBySource} onPress={() => split(true)} />
          </>
        )}
        {expand !== undefined && (
          <TextButton title={expanded ? '收起' : '展开'} onPress={fold} bgStyle={styles.fold} textStyle={styles.grey} />
        )}
      </SectionTitle>
      <View style={[styles.body, !expanded && styles.folded]}>
        {isBySource ? (
          <KindTabs tabs={sourceTabs} chosen={source} choose={(source) => choose({ source })} />
        ) : (
          <KindTabs tabs={typeTabs} chosen={type} choose={(type) => choose({ type })} />
        )}
        <ReportFilterBar {...bar} />
        <View>
          {state.pieChartData.length ? (
            <ReportPie report={state} caption={caption} height={0.8 * width} outerRadius={0.8}>
              <TextButton title={detailText} onPress={openRanking} bgStyle={styles.detail} textStyle={styles.grey} />
            </ReportPie>
          ) : state.loadingVisible ? (
            <Spinner style={styles.empty} />
          ) : state.showReload ? (
            <TryAgain style={styles.empty} reload={() => load(screen)} />
          ) : (
            <EmptyView style={styles.empty} />
          )}
          <ReportFilterMenu {...menu} />
        </View>
        <ReportDateRangePicker {...range} />
      </View>
    </View>
  )
}

const ModeButton = ({ title, active, onPress }: { title: string; active: boolean; onPress: () => void }) => {
  const color = active ? Color.themeColor : '#ADADAD'
  return (
    <TextButton
      title={title}
      onPress={onPress}
      hitSlop={{ top: 8, bottom: 8 }}
      bgStyle={[styles.mode, { borderColor: color }]}
      textStyle={{ fontSize: 12, color }}
    />
  )
}

const styles = StyleSheet.create({
  // The strip inside leaves 17.5 to each edge of the window.
  card: { ...card, paddingHorizontal: 5.5 },
  onTop: { zIndex: 1 },
  // Wherever the card stands, all of the page around it closes the menu.
  beside: { position: 'absolute', inset: -5000 },
  // Begins where the titles of the other blocks do.
  head: { height: 46, paddingHorizontal: 8.5 },
  mode: { width: 65, height: 25, borderWidth: 1, borderRadius: 12.5 },
  fold: { height: 30 },
  grey: { fontSize: 12, color: Color.quietGray },
  body: { gap: 10 },
  folded: { display: 'none' },
  // The lower edge of the ring is free, so that the link can move into it.
  detail: { height: 40, marginTop: -20 },
  empty: { height: 220 },
})
