/*
 * Shows income, expense and their difference for the week, the month or the year. Choosing a tab,
 * opening the block, reloading and trying again all go through `ask`, which stores the period with
 * its bounds and then requests the totals. The stored bounds also go to the order list, so that it
 * opens for the same span of time. A parent can reload the block or hide its amounts through the
 * handle on `ref`.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TryAgain } from '@/component/page/TryAgain'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import { getHomeAssetInfoData } from '../AssetActions'
import type { PeriodTotalsState } from '../AssetActions'
import { HidingAmount } from './HidingAmount'
import type { AmountsHandle } from './HidingAmount'
import { PeriodTabs } from './PeriodTabs'

/**
 * Extends the handle of the other blocks, so the eye of the balance can treat this one alike.
 */
export interface PeriodBlockHandle extends AmountsHandle {
  /** Asks for the chosen period anew, as it lies today. */
  reload(): void
}

interface PeriodState extends PeriodTotalsState {
  /** The chosen period. */
  index: number
  /** Its bounds when it was asked for last. */
  startTime: number
  endTime: number
  shown: boolean
}

/**
 * The position of an entry is the `index` in the state: `thisMonth` and the fallback in `ask` both
 * count on the month being at 1. The functions are kept uncalled, so that the bounds are worked
 * out at each request.
 */
const periods = [
  { name: '本周', start: DateTool.getWeekStartTime, end: DateTool.getWeekEndTime },
  { name: '本月', start: DateTool.getMonthStartTime, end: DateTool.getMonthEndTime },
  { name: '本年', start: DateTool.getYearStartTime, end: DateTool.getYearEndTime },
] as const
/**
 * Positions 0 to 2 match `periods`; the added name comes last, at 3, and has no period.
 */
const tabs = [...periods.map(({ name }) => name), '更多']

/**
 * Null makes `HidingAmount` write '--' instead of a misleading zero, and `isMissing: false` takes
 * away an earlier offer to try again.
 */
const noTotals = { creditAmount: null, debitAmount: null, differenceAmount: null, isMissing: false }

/**
 * Stores the choice before it starts the request, so the tab and the bounds do not wait for the
 * answer.
 */
function ask(index: number, block: Pick<Screen<PeriodState>, 'state' | 'setState' | 'dispatch'>) {
  const { start, end } = periods[index] ?? periods[1]
  // Worked out anew on each call: a reload after the turn of a month asks for the new month
  // although the index stays 1.
  const [startTime, endTime] = [start(), end()]
  // The figures of one period must not stand under the name of another.
  block.setState({ index, startTime, endTime, ...(index !== block.state.index && noTotals) })
  void block.dispatch(getHomeAssetInfoData(startTime, endTime, block))
}

/**
 * A function, so that the bounds belong to the time it is called and not to the time the module
 * was loaded.
 */
const thisMonth = (): PeriodState => ({
  index: 1,
  startTime: DateTool.getMonthStartTime(),
  endTime: DateTool.getMonthEndTime(),
  shown: true,
  ...noTotals,
})

/** The company's income and expense of a period, and the way to the orders behind them. */
export function PeriodIncomeExpenseBlock({ ref }: { ref?: Ref<PeriodBlockHandle> }) {
  // The opening request uses the index already in the state, so `ask` treats it as a reload and
  // clears nothing.
  const [{ index, debitAmount, creditAmount, differenceAmount, isMissing, shown }, block] = useScreen<PeriodState>(
    thisMonth,
    (opened) => ask(opened.state.index, opened),
  )
  useImperativeHandle(
    ref,
    () => ({
      // Takes the period from `block.state` at the time of the call, because `index` is not among
      // the dependencies of this handle.
      reload: () => ask(block.state.index, block),
      showAcountClick: (show) => block.setState({ shown: show }),
    }),
    [block],
  )
  const { navigate } = block.navigation
  // Uses the bounds of the last request and does not compute new ones; otherwise the orders could
  // cover another span than the totals above them.
  const openOrders = (action: string) => {
    const { startTime, endTime } = block.state
    navigate('FinaceOrderList', { action, status: Constants.SUCCESS, startTime, endTime })
  }
  // The action is both the React key and the filter handed to the order list, so the two must
  // differ.
  const columns = [
    ['收入（元）', debitAmount, Constants.Action_Income],
    ['支出（元）', creditAmount, Constants.Action_Expense],
  ] as const
  // A tab below `periods.length`, here 3, asks for its period; tab 3 only navigates and leaves the
  // chosen one as it was. `TryAgain` needs both `isMissing` and a null difference, so a figure
  // still held from before stays in view.
  return (
    <LinearGradient colors={['#4a63f0', '#7a5cf0']} start={[0, 0]} end={[1, 1]} style={styles.block}>
      <View style={[styles.bubble, styles.upper]} />
      <View style={[styles.bubble, styles.lower]} />
      <PeriodTabs
        names={tabs}
        chosen={index}
        choose={(tab) => (tab < periods.length ? ask(tab, block) : navigate('FinaceOrderList'))}
      />
      <View style={styles.columns}>
        {columns.map(([label, amount, action], column) => (
          <PressArea
            key={action}
            style={[styles.column, column > 0 && styles.split]}
            onPress={() => openOrders(action)}
          >
            <Text style={styles.label}>{label}</Text>
            <HidingAmount style={styles.amount} amount={amount} shown={shown} />
          </PressArea>
        ))}
      </View>
      {isMissing && differenceAmount === null ? (
        <TryAgain reload={() => ask(index, block)} style={styles.difference} textStyle={styles.label} />
      ) : (
        <View style={styles.difference}>
          <Text style={styles.label}>差额（元):</Text>
          <HidingAmount style={styles.rest} amount={differenceAmount} shown={shown} />
        </View>
      )}
    </LinearGradient>
  )
}

/**
 * `overflow: 'hidden'` cuts the two circles at the rounded edge, since their negative offsets
 * place them partly outside the block.
 */
const styles = StyleSheet.create({
  block: { height: 185, marginTop: 12, marginHorizontal: 12, borderRadius: 12, overflow: 'hidden' },
  bubble: { position: 'absolute', borderRadius: 100, backgroundColor: 'rgba(255, 255, 255, 0.07)' },
  upper: { top: -70, right: -30, width: 180, height: 180 },
  lower: { bottom: -80, left: -40, width: 160, height: 160 },
  columns: { flexDirection: 'row', marginTop: 16 },
  column: { flex: 1, gap: 5, paddingHorizontal: 16 },
  split: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: 'rgba(255, 255, 255, 0.4)' },
  label: { fontSize: 13, lineHeight: 18, color: 'rgba(255, 255, 255, 0.85)' },
  amount: { ...bold, fontSize: 21, lineHeight: 28, color: 'white' },
  difference: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 18, paddingHorizontal: 16 },
  rest: { ...bold, flex: 1, fontSize: 15, lineHeight: 18, color: 'white' },
})
