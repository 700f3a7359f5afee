/*
 * Shows two lists of reports, daily and weekly, side by side in swipeable tabs, with a settings
 * button in the title bar. Each tab loads its own list through useSliceList and hands it to the
 * shared Reports view, which draws one CashFlowReportRow per report. The button dispatches
 * getCashFlowSource with the whole screen object, and the pop-up is mounted on the page under the
 * name forecastSource for that screen.
 */
import { StyleSheet, View } from 'react-native'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useSliceList } from '@/screen/lists'
import type { Navigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { deviceEvents } from '@/service/events'
import {
  getCashFlowDailyPage,
  getCashFlowSource,
  getCashFlowWeeklyPage,
  setCashFlowListFooter,
} from './CashFlowActions'
import { CashFlowReportRow } from './CashFlowReportRow'
import { ForecastSourcePopup } from './ForecastSourcePopup'
import type { ForecastSourceHandle } from './ForecastSourcePopup'
import { NavSettingButton } from './NavSettingButton'

/** The cash-flow reports of all days and weeks, and the setting of their forecasts. */
export function CashFlowPage() {
  // The last type argument names the parts of the screen: the key forecastSource must match the
  // name given to screen.part below.
  const [, screen] = useScreen<object, Record<string, never>, { forecastSource: ForecastSourceHandle }>({})
  const { navigation } = screen
  return (
    <Page
      title="现金流列表日报/周报"
      right={<NavSettingButton rightFunc={() => screen.dispatch(getCashFlowSource(screen))} />}
    >
      <SwipeTabs
        labelSize={17}
        changed={() => deviceEvents.emit('Notify_Hide_Approval_Selecter')}
        tabs={[
          ['日报', <CashFlowDailyTab navigation={navigation} />],
          ['周报', <CashFlowWeeklyTab navigation={navigation} />],
        ]}
      />
      <ForecastSourcePopup ref={screen.part('forecastSource')} />
    </Page>
  )
}

interface CashFlowTabProps {
  navigation: Navigation
}

function CashFlowDailyTab({ navigation }: CashFlowTabProps) {
  const { list } = useSliceList('cashFlowDaily', {
    load: getCashFlowDailyPage,
    // The footer state goes to the store under an action type of its own for daily reports; the
    // weekly tab has another, so neither list changes the other's footer.
    footer: (showFoot) => setCashFlowListFooter('SetCashFlowDailyListFooter', showFoot),
  })
  return <Reports list={list} navigation={navigation} isWeekly={false} />
}

function CashFlowWeeklyTab({ navigation }: CashFlowTabProps) {
  const { list } = useSliceList('cashFlowWeekly', {
    load: getCashFlowWeeklyPage,
    footer: (showFoot) => setCashFlowListFooter('SetCashFlowWeeklyListFooter', showFoot),
  })
  return <Reports list={list} navigation={navigation} isWeekly />
}

interface ReportsProps extends CashFlowTabProps {
  /**
   * The type is taken from the daily list but the weekly tab passes its list too, so both slices
   * must keep the same shape.
   */
  list: ReturnType<typeof useSliceList<'cashFlowDaily'>>['list']
  isWeekly: boolean
}

/**
 * What is left after list is taken out, navigation and isWeekly, goes to each row unchanged.
 */
const Reports = ({ list, ...row }: ReportsProps) => (
  <View style={styles.tab}>
    <RefreshListView {...list} renderItem={(report) => <CashFlowReportRow itemData={report} {...row} />} />
  </View>
)

const styles = StyleSheet.create({
  tab: { flex: 1, paddingTop: 5 },
})
