/*
 * Shows borrowings page by page, with a filter menu over the list and a way to the search page.
 * The chosen filter is kept in the screen state, and the store slice holds the loaded rows.
 * Confirming the menu stores the filter and loads again; repayment events and the detail page
 * cause a reload too.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DropMenu } from '@/component/filter/dropMenu'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import { AuthTool } from '@/service/AuthTool'
import type { BorrowFilter } from '@/service/endpoints/borrowApi'
import { getBorrowList, setBorrowListFooter } from './BorrowActions'
import { BorrowFilterMenu, ownDebts } from './BorrowFilterMenu'
import { BorrowRecordRow } from './BorrowRecordRow'

/** Who still owes the company what. */
export function BorrowList() {
  // Starts with the same filter that the menu shows as chosen when it is first rendered.
  const [, screen] = useScreen({ filter: ownDebts })
  const { navigation } = screen
  const { list, reload } = useSliceList('borrowReducer', {
    load: (page, held) => getBorrowList(page, held, screen.state.filter),
    footer: setBorrowListFooter,
    // Of a closed repayment only its state tells: its money is owed again.
    reloadOn: ['Repayment_New', 'Repayment_Status_Changed'],
  })
  // The header gets a function rather than the menu itself, because the ref is still empty during
  // the first render.
  const menu = useRef<DropMenu>(null)
  const corpDocAuth = AuthTool.getReadAuth(useUserAuthes(), 'corpDoc')
  const narrow = (filter: BorrowFilter) => {
    // The filter must be stored before reload, because load reads it from screen.state; in the
    // other order the list would be asked for with the previous filter.
    screen.setState({ filter })
    reload()
  }
  const open = (id: Id) => navigation.push('BillDetailPage', { id, routeName: 'BorrowList', refreshList: reload })
  return (
    <Page white title="借款记录">
      <FilterHeader menus={[['筛选', () => menu.current!]]} search={() => navigation.push('BorrowSearch')} />
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(record) => <BorrowRecordRow itemData={record} itemDetail={({ id }) => open(id)} />}
        />
        <BorrowFilterMenu ref={menu} corpDocAuth={corpDocAuth} searchReslut={narrow} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
