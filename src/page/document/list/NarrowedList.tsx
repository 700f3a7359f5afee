/*
 * Builds the page that the document lists share: a header, the rows and two drop-down menus laid
 * over them. Filters, paging and rows live in one screen state. A menu writes its part of the
 * filters there and asks for a reload, and the loader then makes its query from that state. The
 * caller supplies what differs: the loader, the look of a row, the filter groups and the events
 * that reload the list.
 */
import { useRef } from 'react'
import type { ComponentProps, ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DropMenu } from '@/component/filter/dropMenu'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { FilterMenu } from '@/component/filter/FilterMenu'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getTradeList } from '@/page/home/HomeActions'
import type { TradeTypesTaker } from '@/page/home/HomeActions'
import { useOwnList } from '@/screen/lists'
import type { ListScreen } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { BillQuery, TradeTemplate } from '@/service/endpoints/tradeApi'
import type { EventName } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { billQuery, noFilters } from './BillListActions'
import type { BillFilters } from './BillListActions'
import { BillCategoryMenu } from './BillMenus'

interface NarrowedListProps<Row> {
  title: string
  /** What the search page is told to search. */
  routeName: string
  /** What it can be narrowed by beside amounts, days and types. */
  groups: ComponentProps<typeof FilterMenu<'status' | 'dealType'>>['groups']
  load: (page: number, held: Row[], query: BillQuery, screen: ListScreen<Row, 'dataList'>) => Thunk
  reloadOn: readonly EventName[]
  /**
   * Gets the reload of the list as well, so that a page opened from a row can have the list loaded
   * anew.
   */
  renderItem: (row: Row, reload: () => void) => ReactElement
}

/**
 * One ref serves two ends: the header opens the menu through it, and initData fills it with types.
 */
type Parts = { billClassifyMenu: DropMenu & TradeTypesTaker }

/** A list that can be narrowed by state, amount, day and type of document, and searched. */
export function NarrowedList<Row>({ title, routeName, load, reloadOn, renderItem, groups }: NarrowedListProps<Row>) {
  const [, screen] = useScreen<Start<Row>, undefined, Parts>(start, (page) => void page.dispatch(getTradeList(page)))
  // Empty until the menu has mounted, so the header gets functions that read it later instead of
  // the menu itself.
  const filter = useRef<DropMenu>(null)
  const { list, reload } = useOwnList<Row, 'dataList'>(screen, 'dataList', {
    // Reads the state at the moment of loading, so a further page is asked for with the same
    // filters as the first.
    load: (page, held) => load(page, held, billQuery(screen.state), screen),
    reloadOn,
  })
  // Takes a part of the filters and keeps the rest: picking type 7 leaves a chosen status in
  // force, and picking all types sets templateId to ''. The state must be set before the reload,
  // which builds its query from it.
  const narrow = (filters: Partial<BillFilters>) => {
    screen.setState(filters)
    reload()
  }
  return (
    <Page white title={title}>
      <FilterHeader
        menus={[
          ['筛选', () => filter.current!],
          ['分类', () => screen.billClassifyMenu],
        ]}
        search={() => screen.navigation.push('SearchResultList', { routeName })}
      />
      <View style={styles.list}>
        <RefreshListView {...list} renderItem={(row) => renderItem(row, reload)} />
        <FilterMenu ref={filter} groups={groups} height={Tool.pxToDp(870)} searchResult={narrow} />
        <BillCategoryMenu
          ref={screen.part('billClassifyMenu')}
          searchClassify={(type) => narrow({ templateId: type?.id ?? '' })}
        />
      </View>
    </Page>
  )
}

type Start<Row> = typeof newList & BillFilters & { dataList: Row[]; billIcons: TradeTemplate[] }
/**
 * Every list starts from this one object, so its arrays must be replaced and never changed in
 * place. The blank filters make the first load an unnarrowed one.
 */
const start = { ...newList, ...noFilters, dataList: [], billIcons: [] }

const styles = StyleSheet.create({
  list: { flex: 1 },
})
