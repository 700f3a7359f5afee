import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { DayRange } from '@/component/filter/DayRange'
import { useStripMenu } from '@/component/filter/dropMenu'
import type { StripMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripProps } from '@/component/filter/FilterStrip'
import { FilterTabButton } from '@/component/filter/FilterTabButton'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { SearchPanel, SearchSection } from '@/component/filter/SearchPanel'
import type { FilterLabelProps } from '@/component/filter/useFilterLabel'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { allOrders, marked, orderDirections, orderLabels, orderStates, quickSearch } from './orderSearch'
import type { OrderFilters, OrderSearch, OrderSearchKind } from './orderSearch'

const ChoiceLabel = (props: FilterLabelProps) => <FilterTabButton {...props} showsChoice />

/** The labels over an order list: they show what filters, not what is open. */
export const OrderFilterBar = (props: Pick<FilterStripProps<OrderSearchKind>, 'ref' | 'searchTypeChange'>) => (
  <FilterStrip labels={orderLabels} Label={ChoiceLabel} {...props} />
)

interface OrderFilterMenuProps {
  ref?: Ref<StripMenu<OrderSearchKind>>
  search: OrderSearch
  /** The company's own accounts, "全部账户" first. */
  accounts: readonly Option<Id>[]
  narrow: (search: OrderSearch) => void
  hideMenu: () => void
}

const chosen = <Value,>(value?: Value | null) => (value === null ? null : { name: '', value: value ?? ('' as Value) })

/** Drops down over an order list with one of three ways to narrow it. Every choice counts at once. */
export function OrderFilterMenu({ ref, search, accounts, narrow, hideMenu }: OrderFilterMenuProps) {
  const { kind, menu, panel } = useStripMenu<OrderSearchKind>(Constants.Order_Search_Status, hideMenu)
  useImperativeHandle(ref, () => menu)
  const [isCreateTime, setIsCreateTime] = useState(false)
  const { quick, advanced } = marked(search)

  const closing = (choice: Partial<OrderFilters>) => {
    menu.hide()
    narrow(quickSearch(search, choice))
  }
  if (kind === Constants.Order_Search_Status) {
    return (
      <DropPanel {...panel} height={Tool.pxToDp(250)} style={styles.quick}>
        <OptionGrid
          options={orderStates}
          chosen={chosen(quick.status)}
          choose={(option) => closing({ status: option?.value ?? null })}
        />
      </DropPanel>
    )
  }
  if (kind === Constants.Order_Search_Source) {
    return (
      <DropPanel {...panel} height={Tool.pxToDp(150)} style={styles.quick}>
        <OptionGrid
          options={orderDirections}
          chosen={chosen(quick.action)}
          choose={(option) => closing({ action: option?.value ?? null })}
        />
      </DropPanel>
    )
  }

  const change = (patch: Partial<OrderFilters>) =>
    narrow({ by: 'advanced', filters: { ...advanced, isCreateTime, ...patch } })
  const reset = () => {
    setIsCreateTime(true)
    change({ ...allOrders, isCreateTime: true })
  }
  const confirm = () => {
    menu.hide()
    change({})
  }
  return (
    <SearchPanel {...panel} height={Tool.pxToDp(870)} veilCloses={false} reset={reset} confirm={confirm}>
      <SearchSection title="状态">
        <OptionGrid
          options={orderStates}
          chosen={chosen(advanced.status)}
          choose={(option) => change({ status: option?.value ?? null })}
        />
      </SearchSection>
      <SearchSection title="方向">
        <OptionGrid
          options={orderDirections}
          chosen={chosen(advanced.action)}
          choose={(option) => change({ action: option?.value ?? null })}
        />
      </SearchSection>
      <SearchSection title="账户">
        <OptionGrid
          options={accounts}
          chosen={chosen(advanced.accountId)}
          choose={(option) => change({ accountId: option?.value ?? null })}
        />
      </SearchSection>
      <SearchSection title="时间" aside={<TimeField isCreateTime={isCreateTime} choose={setIsCreateTime} />}>
        <DayRange
          from={advanced.startTime}
          to={advanced.endTime}
          change={(startTime, endTime) => change({ startTime, endTime })}
        />
      </SearchSection>
    </SearchPanel>
  )
}

/** Which moment of an order the days are about. */
const TimeField = ({ isCreateTime, choose }: { isCreateTime: boolean; choose: (isCreateTime: boolean) => void }) => (
  <View role="radiogroup" style={styles.fields}>
    {([true, false] as const).map((value) => (
      <PressArea key={String(value)} role="radio" aria-checked={value === isCreateTime} onPress={() => choose(value)}>
        <Text style={[styles.field, value === isCreateTime && styles.inForce]}>{value ? '创建时间' : '完成时间'}</Text>
      </PressArea>
    ))}
  </View>
)

const styles = StyleSheet.create({
  quick: { justifyContent: 'center' },
  fields: { flexDirection: 'row', gap: 16 },
  field: { fontSize: 13, lineHeight: 20, color: Color.quietGray },
  inForce: { color: Color.themeColor, textDecorationLine: 'underline' },
})
