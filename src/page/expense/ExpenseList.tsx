/*
 * Shows the user's claims from the expenseReducer slice in a list that can be refreshed.
 * useSliceList gets the loader, the footer action and the event that calls for a reload, and what
 * it returns goes straight into RefreshListView. Pressing a card reads the claim first;
 * getExpenseDetail then opens its page.
 */
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { StatusTool } from '@/service/StatusTool'
import { getExpenseDetail, getExpenseList, setExpenseListFooter } from './ExpenseActions'

/** What the user has claimed back. */
export function ExpenseList() {
  const [, screen] = useScreen({})
  const { list } = useSliceList('expenseReducer', {
    load: getExpenseList,
    footer: setExpenseListFooter,
    reloadOn: ['Notify_Refresh_Expense_List'],
  })
  // loadingVisible follows the spread so that it has the last word: a refresh shows it only while
  // there are no rows yet.
  return (
    <Page title="报销单">
      <RefreshListView
        {...list}
        loadingVisible={list.isRefresh && !list.data.length}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={row.title}
            state={StatusTool.getBillingStatus(row.status, row.dealStatus)}
            onPress={() => screen.dispatch(getExpenseDetail(row.id, screen))}
          />
        )}
      />
    </Page>
  )
}
