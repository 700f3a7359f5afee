/*
 * Runs a full report page for one report type: a filter bar, a pie of the shares and the five
 * largest rows. The choices live in the screen's state; load reads them from there and sends off
 * two requests, which get the same screen to put their results in. The filter hook receives load
 * as its callback, and a pull or a retry goes through reload. Taps lead on to the whole ranking or
 * to the documents of a row, with the current query.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/common'
import { card } from '@/component/base/card'
import { PressRow } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import type { Option } from '@/component/filter/OptionGrid'
import { ExceptionView } from '@/component/page/ExceptionView'
import { LoadingView } from '@/component/page/LoadingView'
import { Page } from '@/component/page/Page'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import { TryAgain } from '@/component/page/TryAgain'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ReportItem } from '@/service/endpoints/companyReportApi'
import { RankRow } from './RankRow'
import { noReport } from './reportActions'
import type { ReportLoads, ReportState, TopFiveState } from './reportActions'
import { ReportDateRangePicker } from './ReportDateRangePicker'
import { ReportFilterBar } from './ReportFilterBar'
import { ReportFilterMenu } from './ReportFilterMenu'
import { amountIn, rankTitle, rowName } from './reportKinds'
import type { ReportKind, ReportQuery, ReportSource, ReportType } from './reportKinds'
import { openDocuments } from './reportPages'
import { ReportPie } from './ReportPie'
import { firstRange, useReportQuery } from './useReportQuery'
import type { ReportRange } from './useReportQuery'

interface PageState extends ReportState, TopFiveState, ReportRange {
  kind: ReportKind
  /** What the page was last asked for. */
  asked: string
}

interface ReportPageProps<Kind> {
  title: string
  reportType: ReportQuery['reportType']
  /** What the money can be split by. The page opens with the first. */
  kinds: readonly Option<Kind>[]
  reportOf(kind: Kind): ReportLoads
}

/** Where the money of a period went or came from: the shares of the total, and the five largest with the way to all. */
export function ReportPage<Kind extends ReportKind>({ title, reportType, kinds, reportOf }: ReportPageProps<Kind>) {
  const load = (screen: Screen<PageState>) => {
    // Read from the screen at the moment of the call and not from the render, so a choice has to
    // be in the state before load runs.
    const { kind, action, startTime, endTime } = screen.state
    // A key of all that shapes the figures. Going from 'Report_Type_Project,PAY,1,2' to
    // 'Report_Type_Project,GAIN,1,2' changes it and empties them; a pull to refresh gives the same
    // key, so the old figures stay in view until the answer comes.
    const asked = [kind, action, startTime, endTime].join()
    // No figure of one choice may stand under the name of another.
    const emptied = asked !== screen.state.asked && { pieChartData: [], reportList: [], reportRankList: [] }
    // For an unchanged choice emptied is false, and spreading false adds nothing. Clearing
    // showException brings the scroll view back while the requests run.
    screen.setState({ asked, loadingVisible: true, showException: false, ...emptied })
    // The state types the kind as any ReportKind, while reportOf takes only those of this page.
    // The cast holds as long as the kind comes from kinds.
    const { pie, topFive } = reportOf(kind as Kind)
    // Neither request is waited for, so the pie and the top five may arrive in either order.
    void screen.dispatch(pie(action, startTime, endTime, screen))
    void screen.dispatch(topFive(action, startTime, endTime, screen))
  }
  const [state, screen] = useScreen<PageState>(
    () => ({ ...noReport, ...firstRange(), kind: kinds[0]!.value, asked: '' }),
    load,
  )
  const { bar, menu, range } = useReportQuery(screen, () => load(screen), kinds)
  // load leaves isRefreshing alone, so it is set here first; calling load by itself shows no mark
  // of a pull.
  const reload = () => {
    screen.setState({ isRefreshing: true })
    load(screen)
  }

  const { kind, action, startTime, endTime, pieChartData, reportRankList, showException, isRefreshing } = state
  const isBySource = reportType === Constants.Report_Company_Source
  const list = reportType === Constants.Report_Personal_Type ? 'ownTopFive' : 'topFive'
  // One kind in the state serves both ways of splitting. For the source report it goes into source
  // and type is null; for the others it is the other way round.
  const query: ReportQuery = {
    reportType,
    type: isBySource ? null : (kind as ReportType),
    source: isBySource ? (kind as ReportSource) : null,
    action,
    startTime,
    endTime,
  }
  const { navigation } = screen
  const { width } = useWindowDimensions()
  // The pie and the top five each depend on their own rows. A failed ranking offers a retry only
  // when no earlier rows are left, and that retry loads the pie again as well. The loading view is
  // held back while there are slices, so a refresh does not cover them.
  return (
    <Page title={title}>
      <ReportFilterBar {...bar} />
      <View style={styles.content}>
        {!showException && (
          <ScrollView refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={reload} />}>
            {pieChartData.length > 0 && (
              <View style={[styles.card, styles.pie]}>
                <ReportPie report={state} caption="总金额(元)" height={width - 60} />
              </View>
            )}
            {state.rankFailed && !reportRankList.length && (
              <View style={styles.card}>
                <TryAgain style={styles.missing} reload={reload} />
              </View>
            )}
            {reportRankList.length > 0 && (
              <View style={styles.card}>
                <PressRow style={styles.head} onPress={() => navigation.push('RankingList', query)}>
                  <SectionTitle text={rankTitle(kind, action)} style={styles.title} />
                  <Text style={styles.more}>更多</Text>
                  <Picture name="right_arrow" width={7} height={12} />
                </PressRow>
                {reportRankList.map((row: ReportItem, index) => {
                  // The row shows this name and the documents are opened with it, so the two
                  // agree.
                  const name = rowName(kind, action, row)
                  return (
                    <RankRow
                      key={index}
                      name={name}
                      amount={amountIn(list, kind, row)}
                      open={() => openDocuments(query, name, row, navigation)}
                    />
                  )
                })}
              </View>
            )}
          </ScrollView>
        )}
        <LoadingView isVisible={state.loadingVisible && !pieChartData.length} info="加载中..." />
        <ExceptionView
          showException={showException}
          exceptionInfo={state.exceptionInfo}
          exceptionIcon={state.exceptionIcon}
          showReloadButton={state.showReload}
          exceptionFunc={reload}
          refreshing={isRefreshing}
        />
        <ReportFilterMenu {...menu} />
      </View>
      <ReportDateRangePicker {...range} />
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  card: { ...card, marginTop: 10, overflow: 'hidden' },
  pie: { paddingTop: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 46, paddingHorizontal: 15 },
  title: { flex: 1 },
  missing: { height: 120 },
  more: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
