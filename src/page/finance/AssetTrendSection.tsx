/*
 * Draws the two trend charts of a page and the controls that change them. All data sits in the
 * state of the screen handed in, so the section holds nothing but handles to its button, menu and
 * picker. A choice in the menu goes to choosePeriod, and the last entry also opens the picker,
 * whose answer goes to chooseOwnPeriod. The income and expense switch asks for nothing, as both
 * lists are already held. When the data is missing, a retry takes the place of the charts and the
 * switch.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { TryAgain } from '@/component/page/TryAgain'
import { PopoverMenu } from '@/component/popup/PopoverMenu'
import type { PopoverMenuHandle } from '@/component/popup/PopoverMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { YearMonthPicker } from '@/component/wheel/YearMonthPicker'
import { useUser } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { chooseOwnPeriod, choosePeriod, periodNames } from './assetTrend'
import type { TrendScreen } from './assetTrend'
import { AssetTrendChart } from './AssetTrendChart'
import { IncomeExpenseSwitch } from './IncomeExpenseSwitch'

interface AssetTrendSectionProps {
  screen: TrendScreen
  title: string
  /** Empty for all accounts together. */
  accountId: Id
  /** Asks again for everything that the page shows. */
  reload: () => void
}

/** How money moved over a period of choice: the balance, and the income or the expense. */
export function AssetTrendSection({ screen, title, accountId, reload }: AssetTrendSectionProps) {
  const { period, isMissing, totalTrandData, incometrandData, expendTrandData, switchTrendData, switchIndex } =
    screen.state
  // If the registration time is missing or 0, the picker is given the present moment instead.
  const { corpRegistTime } = useUser()
  // The menu is opened with this view as its anchor. Its collapsable={false} matters on Android,
  // which may otherwise flatten a plain wrapper away and leave no native view to measure.
  const button = useRef<View>(null)
  const menu = useRef<PopoverMenuHandle>(null)
  // For a whole year its month is dropped and undefined goes on to chooseOwnPeriod; otherwise the
  // month is made a number, so '03' goes on as 3.
  const picker = useRef<PopupHandle>(null)
  const choose = (index: number) => {
    choosePeriod(screen, accountId, index)
    // The entry is known by its place, not by its text: of four names it would be index 3. A name
    // added after it would take over the picker.
    if (index === periodNames.length - 1) picker.current?.show()
  }
  // Index 0 shows income, any other expense. The chosen list is stored beside the two it comes
  // from rather than picked while drawing, so code that replaces those lists must set
  // switchTrendData again to match switchIndex.
  const turn = (index: number) =>
    screen.setState({ switchIndex: index, switchTrendData: index ? expendTrandData : incometrandData })
  return (
    <View style={styles.section}>
      <SectionTitle text={title}>
        <View ref={button} collapsable={false}>
          <PressArea style={styles.period} hitSlop={8} onPress={() => menu.current?.show(button.current)}>
            <Text style={styles.name}>{periodNames[period.index]}</Text>
            <Picture name="down_arrow" width={10} height={6} />
          </PressArea>
        </View>
      </SectionTitle>
      {isMissing ? (
        <TryAgain reload={reload} style={styles.missing} />
      ) : (
        <>
          <AssetTrendChart type={period.index} data={totalTrandData} areaColor="#eeb4fe" />
          <IncomeExpenseSwitch selected={turn} style={styles.switch} />
          <AssetTrendChart type={period.index} data={switchTrendData} areaColor={switchIndex ? '#ffb7b2' : '#a0b0ff'} />
        </>
      )}
      <PopoverMenu ref={menu} items={periodNames.map((text, index) => ({ text, choose: () => choose(index) }))} />
      <YearMonthPicker
        ref={picker}
        corpRegistTime={corpRegistTime || Date.now()}
        selectDate={(isWholeYear, year, month) =>
          chooseOwnPeriod(screen, accountId, year, isWholeYear ? undefined : Number(month))
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 10, padding: 14 },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#f2f4fa',
  },
  name: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
  switch: { marginTop: 20 },
  missing: { height: 200 },
})
