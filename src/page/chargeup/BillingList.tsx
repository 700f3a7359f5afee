/*
 * Lists the user's charge-up bills from the store, with a button for a new one and a press on a
 * card to load its detail. Going back depends on what lies below: with NewBilling directly
 * underneath, one page is closed, so that form keeps its input; otherwise the user lands on Home.
 */
import { WideButton } from '@/component/base/WideButton'
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { openPages } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { getBillingDetail, getBillingList, setBillingFooter } from './BillingActions'

/** The user's own charge-up bills. */
export function BillingList() {
  // The state is empty because the rows live in the store; the screen serves for navigation and
  // dispatch.
  const [, screen] = useScreen({})
  const { navigation, dispatch } = screen
  // The list loads again on the named event. Its loading display is asked for only while
  // refreshing with no rows.
  const { list } = useSliceList('billingReducer', {
    load: getBillingList,
    footer: setBillingFooter,
    reloadOn: ['Notify_Refresh_Billing_List'],
  })
  // A half-filled form that opened the list waits below it.
  const back = () => (openPages().at(-2)?.name === 'NewBilling' ? navigation.goBack() : navigation.navigate('Home'))
  return (
    <Page
      title="挂账单"
      back={back}
      bottom={<WideButton title="+新增挂账单" onPress={() => navigation.push('NewBilling')} />}
    >
      <RefreshListView
        {...list}
        loadingVisible={list.isRefresh && !list.data.length}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={row.type === Constants.Billing_Detail_Type_NONE ? row.client : row.institution}
            state={StatusTool.getBillingStatus(row.status, row.dealStatus)}
            onPress={() => dispatch(getBillingDetail(row.id, false, screen))}
          />
        )}
      />
    </Page>
  )
}
