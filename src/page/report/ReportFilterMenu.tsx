import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { useStripMenu } from '@/component/filter/dropMenu'
import type { StripMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Direction, ReportKind } from './reportKinds'

const { Report_Search_Type, Report_Search_Action, Report_Search_Date } = Constants

export type SearchType = typeof Report_Search_Type | typeof Report_Search_Action | typeof Report_Search_Date

export const directions: readonly Option<Direction>[] = [
  { name: '付款', value: Constants.Action_Pay },
  { name: '收款', value: Constants.Action_Gain },
]

/** Each period goes by the key that `ReportTool` knows it by. */
export const periods: readonly Option<string>[] = [
  { name: '本周', value: Constants.Report_Date_Week },
  { name: '本月', value: Constants.Report_Date_Month },
  { name: '三个月', value: Constants.Report_Date_Month_Three },
  { name: '六个月', value: Constants.Report_Date_Month_Six },
  { name: '一年', value: Constants.Report_Date_Year },
  { name: '自定义', value: Constants.Report_Date_Custom },
]

export interface ReportChoice {
  /** What the money is split by. */
  kind?: Option<ReportKind>
  action: Option<Direction>
  period: Option<string>
}

interface ReportFilterMenuProps {
  ref?: Ref<StripMenu<SearchType>>
  /** A page offers them in front; a card has tabs for them instead. */
  kinds?: readonly Option<ReportKind>[]
  chosen: ReportChoice
  /** Hears every choice that changes something, and any tap on a period. */
  choose(choice: Partial<ReportChoice>): void
  hideMenu: () => void
}

/** The choices under the strip of a report. */
export function ReportFilterMenu({ ref, kinds, chosen, choose, hideMenu }: ReportFilterMenuProps) {
  const { kind: list, menu, panel } = useStripMenu<SearchType>(Report_Search_Action, hideMenu)
  useImperativeHandle(ref, () => menu)
  const take = (choice: Partial<ReportChoice> | null) => {
    if (choice) choose(choice)
    menu.hide()
  }

  const { dim, height, ...look } = kinds ? pageLook : cardLook
  const isLong = list === Report_Search_Date || (list === Report_Search_Type && kinds && kinds.length > 3)
  return (
    <DropPanel {...panel} dim={dim} height={Tool.pxToDp(height[isLong ? 1 : 0])} style={look.panel}>
      {list === Report_Search_Type && (
        <OptionGrid
          {...look.grid}
          options={kinds ?? []}
          chosen={chosen.kind ?? null}
          choose={(kind) => take(kind && { kind })}
        />
      )}
      {list === Report_Search_Action && (
        <OptionGrid
          {...look.grid}
          options={directions}
          chosen={chosen.action}
          choose={(action) => take(action && { action })}
        />
      )}
      {list === Report_Search_Date && (
        // The period in force is asked for anew: it may have moved on, and a range of one's own can be changed.
        <OptionGrid
          {...look.grid}
          options={periods}
          chosen={chosen.period}
          choose={(period) => take({ period: period ?? chosen.period })}
        />
      )}
    </DropPanel>
  )
}

const styles = StyleSheet.create({
  panel: { justifyContent: 'center' },
  floating: { borderRadius: 8, boxShadow: '0 4px 10px rgba(40, 56, 120, 0.14)' },
  narrow: { columnGap: 10, marginHorizontal: 10 },
})

interface Look {
  dim: 0 | 0.6
  /** With one line of choices and with two. */
  height: readonly [number, number]
  panel: StyleProp<ViewStyle>
  grid: { height?: number; style?: StyleProp<ViewStyle> }
}
const pageLook: Look = { dim: 0.6, height: [150, 300], panel: styles.panel, grid: {} }
const cardLook: Look = {
  dim: 0,
  height: [150, 220],
  panel: [styles.panel, styles.floating],
  grid: { height: 25, style: styles.narrow },
}
