/*
 * Offers the two filters over a list of contracts: a strip with two labels and a panel that shows
 * either the categories or a range of signing days. The filters belong to the caller: choices go
 * out through searchWithLabel and searchWithTime and come back as the filters property. Strip and
 * panel do not know each other, so the caller has to connect them through their handles,
 * searchTypeChange and hideMenu.
 */
import { useEffect, useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { DayRange } from '@/component/filter/DayRange'
import { useStripMenu } from '@/component/filter/dropMenu'
import type { StripMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripHandle, FilterStripProps } from '@/component/filter/FilterStrip'
import { OptionGrid } from '@/component/filter/OptionGrid'
import { passes } from '@/screen/forms'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ContractCategory, ContractType } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { ContractFilters } from '@/store/rowTypes'

type SearchType = typeof Constants.Contract_Search_Label | typeof Constants.Contract_Search_Time

/**
 * Each label is paired with the kind it opens; the menu compares that same constant to pick its
 * content.
 */
const labels = [
  ['全部合同', Constants.Contract_Search_Label],
  ['所选时间', Constants.Contract_Search_Time],
] as const

interface ContractFilterBarProps {
  ref?: Ref<FilterStripHandle>
  searchTypeChange: FilterStripProps<SearchType>['searchTypeChange']
}

/** Category and days of signing, over the list of contracts. */
export const ContractFilterBar = (props: ContractFilterBarProps) => <FilterStrip {...props} labels={labels} />

export type ContractFilterMenuHandle = StripMenu<SearchType>

interface ContractFilterMenuProps {
  ref?: Ref<ContractFilterMenuHandle>
  /**
   * What is marked as chosen is derived from this, so a choice shows up only after the caller has
   * passed the new filters in.
   */
  filters: ContractFilters
  /** A category or a whole direction was chosen, with its name; nothing when the chosen one was tapped again. */
  searchWithLabel: (chosen: Pick<ContractFilters, 'labelId' | 'type'>, name: string) => void
  /**
   * Gets two days after a confirmation and two nulls after a reset.
   */
  searchWithTime: (beginDate: number | null, endDate: number | null) => void
  hideMenu: () => void
}

/** The choices under the strip. */
export function ContractFilterMenu({
  ref,
  filters,
  searchWithLabel,
  searchWithTime,
  hideMenu,
}: ContractFilterMenuProps) {
  const { kind, menu, panel } = useStripMenu<SearchType>(Constants.Contract_Search_Label, hideMenu)
  // Both directions start empty, so their headings can be drawn and tapped before the categories
  // arrive.
  const [categories, setCategories] = useState<Record<ContractType, ContractCategory[]>>({ PAY: [], GAIN: [] })
  useImperativeHandle(ref, () => menu)
  // Reads the categories at each opening instead of once, so one that was added in the meantime
  // appears the next time the panel opens.
  useEffect(() => {
    if (!panel.open) return
    // A failed read is passed over silently and leaves the categories of the last successful one
    // in place.
    Api.getAllContractLabel().then(
      ({ data }) => {
        // A list missing from the reply becomes an empty one, since the sections map over both.
        if (data) setCategories({ PAY: data.payList ?? [], GAIN: data.gainList ?? [] })
      },
      () => {},
    )
  }, [panel.open])

  // Closes the panel, then reports. The choice holds a labelId or a type, not both: the first tap
  // on 全部付款 sends { type: 'PAY' } with that name, the second sends {} with an empty name, which
  // clears the filter.
  const choose = (chosen: Pick<ContractFilters, 'labelId' | 'type'>, name = '') => {
    menu.hide()
    searchWithLabel(chosen, name)
  }
  const isCategory = kind === Constants.Contract_Search_Label
  return (
    <DropPanel {...panel} height={Tool.pxToDp(isCategory ? 500 : 200)}>
      {isCategory ? (
        <ScrollView contentContainerStyle={styles.sections}>
          {(['PAY', 'GAIN'] as const).map((type) => {
            const title = type === 'PAY' ? '全部付款' : '全部收款'
            // Only a whole direction marks its heading. Choosing a single category sends no type,
            // so then just the option in the grid is marked.
            const isChosen = filters.type === type
            return (
              <View key={type} style={styles.section}>
                <PressArea
                  role="radio"
                  aria-checked={isChosen}
                  hitSlop={6}
                  style={styles.head}
                  onPress={() => (isChosen ? choose({}) : choose({ type }, title))}
                >
                  <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
                </PressArea>
                <OptionGrid
                  columns={4}
                  options={categories[type].map(({ id, name }) => ({ value: id, name }))}
                  chosen={filters.labelId ? { value: filters.labelId, name: '' } : null}
                  choose={(label) => (label ? choose({ labelId: label.value }, label.name) : choose({}))}
                />
              </View>
            )
          })}
        </ScrollView>
      ) : (
        <SigningDays {...filters} search={searchWithTime} close={menu.hide} />
      )}
    </DropPanel>
  )
}

interface SigningDaysProps extends ContractFilters {
  search: (beginDate: number | null, endDate: number | null) => void
  close: () => void
}

/**
 * Holds the days as a draft until they are confirmed. The filters only give the starting values on
 * mounting, and switching the panel to the categories unmounts this component, so an unconfirmed
 * draft is lost.
 */
function SigningDays({ beginDate = null, endDate = null, search, close }: SigningDaysProps) {
  const [[from, to], setDays] = useState([beginDate, endDate])
  // Takes effect at once, without a confirmation, and leaves the panel open so that new days can
  // be picked.
  const reset = () => {
    setDays([null, null])
    search(null, null)
  }
  // Both ends are required. With a start but no end, the check fails on 请选择截止时间, and the panel
  // stays open without a search.
  const confirm = () => {
    const complete = passes([
      [!from, '请选择开始时间'],
      [!to, '请选择截止时间'],
    ])
    if (!complete) return
    close()
    search(from, to)
  }
  return (
    <View style={styles.days}>
      <DayRange
        hints={['请选择开始时间', '请选择截止时间']}
        from={from}
        to={to}
        change={(from, to) => setDays([from, to])}
      />
      <View style={styles.buttons}>
        <TextButton title="重置" onPress={reset} bgStyle={styles.reset} textStyle={styles.text} />
        <TextButton title="确定" onPress={confirm} bgStyle={styles.confirm} textStyle={styles.text} />
      </View>
    </View>
  )
}

/**
 * Shared by both buttons, so that they split the width evenly.
 */
const button = { flex: 1, height: 36 } as const

const styles = StyleSheet.create({
  sections: { gap: 18, paddingVertical: 15 },
  section: { gap: 12 },
  head: { alignSelf: 'flex-start', marginHorizontal: 20 },
  title: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  chosen: { color: Color.themeColor },
  days: { flex: 1, justifyContent: 'space-between', paddingTop: 15 },
  buttons: { flexDirection: 'row' },
  reset: { ...button, backgroundColor: '#9eafff' },
  confirm: { ...button, backgroundColor: Color.themeColor },
  text: { fontSize: 15, color: 'white' },
})
