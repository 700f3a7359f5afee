/*
 * Shows one daily or weekly report as a column of cards over a tall picture. Both pages are the
 * same component; the kind passed in supplies the loader, the colours, the picture and the wording
 * of the period. The report is fetched by the id in the route parameters, and until it arrives the
 * cards are drawn with null. The forecast pop-up is reached through the screen's parts, which is
 * how getCashFlowSource opens it with the stored setting.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/finance'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { card } from '@/component/base/card'
import { Text } from '@/component/base/Text'
import { NavBar } from '@/component/page/NavBar'
import { TryAgain } from '@/component/page/TryAgain'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import { getCashFlowSource } from './CashFlowActions'
import { cashFlowKinds, lastDayOf } from './cashFlowKinds'
import type { CashFlowKind } from './cashFlowKinds'
import { ForecastCard } from './ForecastCard'
import { ForecastSourcePopup } from './ForecastSourcePopup'
import type { ForecastSourceHandle } from './ForecastSourcePopup'
import { MovedCard } from './MovedCard'
import type { FinanceRoutes } from './routes'
import { TopContacts, TopFees } from './TopSpending'
import { TrendCard } from './TrendCard'

/**
 * The kinds must be the very objects of cashFlowKinds: the page compares with === to decide on the
 * 上周 card, so a copy of the weekly kind would lose it.
 */
export const CashFlowDailyDetail = () => <CashFlowDetail kind={cashFlowKinds.daily} />
export const CashFlowWeeklyDetail = () => <CashFlowDetail kind={cashFlowKinds.weekly} />

interface DetailState {
  /**
   * Null until the report has come; the cards have to cope with that.
   */
  report: CashFlowReport | null
  /** It did not come. */
  isMissing: boolean
}
/**
 * The weekly page reads its parameters through this type as well, so both routes must carry the
 * same id field.
 */
type Params = FinanceRoutes['CashFlowDailyDetail']

/**
 * One report: what was paid and collected, what the next days are expected to bring, and whether the money suffices.
 */
function CashFlowDetail({ kind }: { kind: CashFlowKind }) {
  const [{ report, isMissing }, screen] = useScreen<DetailState, Params, { forecastSource: ForecastSourceHandle }>(
    { report: null, isMissing: false },
    () => void load(),
  )
  const load = async () => {
    // Takes the retry away while a new attempt runs; it returns only if that one brings nothing
    // either.
    screen.setState({ isMissing: false })
    const initDetailData = (report: CashFlowReport) => screen.setState({ report })
    // Must be awaited: the report is set while the thunk runs, and the check below would otherwise
    // find none and offer a retry at once.
    await screen.dispatch(kind.load(screen.params.id, { initDetailData }))
    // Reads the screen's present state, because the report variable of this render would still be
    // the null from before the load. A report that is already held keeps the retry hidden, even if
    // a later load brings nothing.
    screen.setState({ isMissing: !screen.state.report })
  }
  const { navigation } = screen
  const { width } = useWindowDimensions()
  // Null without a report, so periodOf is never called on null.
  const period = report && kind.periodOf(report)
  const shared = { kind, report, period, navigation }
  return (
    <View role="main" style={[styles.page, { backgroundColor: kind.accent }]}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Picture name={kind.picture} width={width} height={550} />
        <View style={styles.cards}>
          {isMissing && <TryAgain reload={() => void load()} style={styles.missing} />}
          <MovedCard
            title="昨日"
            expense={report?.expense}
            income={report?.income}
            period={report && lastDayOf(report)}
            navigation={navigation}
          />
          {kind === cashFlowKinds.weekly && (
            <MovedCard
              title="上周"
              expense={report?.expenseWeek}
              income={report?.incomeWeek}
              period={period}
              navigation={navigation}
            />
          )}
          <TopFees {...shared} />
          <TopContacts {...shared} />
          <TrendCard kind={kind} report={report} changeSource={() => screen.dispatch(getCashFlowSource(screen))} />
          <ForecastCard {...shared} />
        </View>
        <Text style={styles.caution}>{caution}</Text>
        <View style={[styles.trees, { marginBottom: Constants.tabMarginHeight + useBottomSpace() }]}>
          <Picture name="left_tree" width={76} height={51} />
          <Picture name="right_tree" width={75} height={75} />
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <NavBar
          title={report?.title || kind.title}
          hideLeft={false}
          backColor={kind.barColour}
          navBack={navigation.goBack}
        />
      </View>
      <ForecastSourcePopup ref={screen.part('forecastSource')} />
    </View>
  )
}

const caution =
  'Fenvora现金流周报和日报是基于您的企业往期流水进行的预测和分析，用的越多预测越准确；由于不同规模的企业和不同的行业都有自己的收支特点，本分析和预测仅供决策参考，不作为经营方向的实际指引。'

/**
 * The negative margin pulls the cards up over the picture: it is 550 high, so the first card
 * starts at 460. The bar is laid over the scroll view and therefore stays in place while the cards
 * move.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { marginTop: -90 },
  missing: { ...card, height: 60 },
  caution: {
    marginTop: 20,
    marginHorizontal: 24,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
    color: 'white',
  },
  trees: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: -20 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
})
