/*
 * Lists the tabs by which reports are split and draws them as a row of pills. KindTabs keeps no
 * state: the owner passes the chosen value and gets the tapped one back through choose.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Option } from '@/component/filter/OptionGrid'
import { Color } from '@/service/Color'
import type { ReportSource, ReportType } from './reportKinds'

export const typeTabs: readonly Option<ReportType>[] = [
  { name: '项目', value: 'Report_Type_Project' },
  { name: '合同', value: 'Report_Type_Contract' },
  { name: '采购', value: 'Report_Type_Purchase' },
  { name: '费用', value: 'Report_Type_Business' },
  { name: '发票', value: 'Report_Type_Invoice' },
]

/**
 * The names also serve as React keys, so they must differ within a list.
 */
export const sourceTabs: readonly Option<ReportSource>[] = [
  { name: '申请人', value: 'CREATOR' },
  { name: '组织', value: 'ORG' },
  { name: '往来方', value: 'CONTACTS' },
]

/**
 * Kind ties the three members together: chosen and choose can only deal in the values of tabs.
 */
interface KindTabsProps<Kind> {
  tabs: readonly Option<Kind>[]
  chosen: Kind
  /** Also hears a tap on the chosen tab. */
  choose(kind: Kind): void
}

/** What a report card splits the money by. */
export function KindTabs<Kind>({ tabs, chosen, choose }: KindTabsProps<Kind>) {
  // A fifth of the room whatever the number of tabs. On a window 375 wide a tab is (375 - 75) / 5
  // = 60, so three tabs with two gaps take 200 and leave the rest empty.
  const width = (useWindowDimensions().width - 75) / 5
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ name, value }) => {
        const selected = value === chosen
        return (
          <PressArea
            key={name}
            role="tab"
            aria-selected={selected}
            hitSlop={{ top: 5, bottom: 5 }}
            style={[styles.tab, { width }, selected && styles.selected]}
            onPress={() => choose(value)}
          >
            <Text style={[styles.name, selected && styles.selectedName]}>{name}</Text>
          </PressArea>
        )
      })}
    </View>
  )
}

/**
 * With 5 more above and below from hitSlop, a tab 30 high takes taps over 40.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  tab: { alignItems: 'center', justifyContent: 'center', height: 30, borderRadius: 15, backgroundColor: '#F8F8F8' },
  selected: { backgroundColor: '#E5E9FF' },
  name: { fontSize: 14, color: Color.quietGray },
  selectedName: { color: Color.themeColor },
})
