/*
 * Shows a list of documents that can be narrowed by two drop-down menus, and serves both the
 * user's own documents and the company's. The routeName picks the loader and what is passed on to
 * the detail page. The chosen filters live in the screen's state next to the rows, and each load
 * builds its query from there, so a change of filter has to reach the state before the list is
 * loaded again.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FilterHeader } from '@/component/filter/FilterHeader'
import type { DropMenu } from '@/component/filter/dropMenu'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getTradeList } from '@/page/home/HomeActions'
import type { TradeTypesTaker } from '@/page/home/HomeActions'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import type { BillListRow, TradeTemplate } from '@/service/endpoints/tradeApi'
import { newList } from '@/store/pagedSlice'
import { billQuery, getCompanyBillPage, getMineBillPage, noFilters } from './BillListActions'
import type { BillFilters } from './BillListActions'
import { BillCategoryMenu, BillFilterMenu } from './BillMenus'
import { BillRow } from './BillRow'
import type { DocumentRoutes } from './routes'

type Parts = { billClassifyMenu: DropMenu & TradeTypesTaker }
/**
 * The filters start out empty, so the first load is not narrowed.
 */
const start = { ...newList, ...noFilters, dataList: [] as BillListRow[], billIcons: [] as TradeTemplate[] }

/** The documents that the user filed. Invoices can be written off against one of them. */
export const MineBillList = () => <BillList title="我的单据" routeName="MineBillList" />

/** All documents of the company. */
export const CompanyBillList = () => <BillList title="单据管理" routeName="CompanyBillList" />

function BillList({ title, routeName }: { title: string; routeName: 'MineBillList' | 'CompanyBillList' }) {
  const [, screen] = useScreen<typeof start, DocumentRoutes['MineBillList'], Parts>(
    start,
    (page) => void page.dispatch(getTradeList(page)),
  )
  const filter = useRef<DropMenu>(null)
  // The page may be opened without parameters, and then it is an ordinary list with no invoices to
  // write off.
  const { isWriteOff = false, invoices = [] } = screen.params ?? {}
  // The query is built inside load, not once beforehand, so that later pages and refreshes use the
  // filters of that moment. The held rows are passed on to the loader with the page number.
  const { list, reload } = useOwnList<BillListRow, 'dataList'>(screen, 'dataList', {
    load: (page, held) => () =>
      routeName === 'MineBillList'
        ? screen.dispatch(getMineBillPage(page, held, billQuery(screen.state), screen, isWriteOff === true))
        : screen.dispatch(getCompanyBillPage(page, held, billQuery(screen.state), screen)),
    reloadOn: ['Notify_Refresh_Billing_List'],
  })
  // Takes a part of the filters and leaves the others alone: choosing a category keeps the status,
  // amounts and days, and confirming those keeps the category. The state is set first because
  // reload reads it.
  const narrow = (filters: Partial<BillFilters>) => {
    screen.setState(filters)
    reload()
  }
  // The detail page gets reload as its refreshList, so that a change made there shows up here. For
  // the company's list the condition is false, and spreading false adds nothing, so neither
  // isWriteOff nor invoices is passed.
  const open = (id: number) =>
    screen.navigation.push('BillDetailPage', {
      ...{ id, refreshList: reload },
      ...(routeName === 'MineBillList' && { isWriteOff: isWriteOff === true, invoices }),
    })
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
        <RefreshListView {...list} renderItem={(row) => <BillRow itemData={row} onPress={() => open(row.id)} />} />
        <BillFilterMenu ref={filter} searchResult={narrow} />
        <BillCategoryMenu
          ref={screen.part('billClassifyMenu')}
          searchClassify={(type) => narrow({ templateId: type?.id ?? '' })}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
