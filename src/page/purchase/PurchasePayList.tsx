/*
 * Lists the user's purchase payments as cards and offers a button that opens a new one. The rows
 * come from the store: `useSliceList` ties the slice `purchasePayReducer` to the action that loads
 * a page and to the one that sets the footer, and its result is spread into the list view.
 * Pressing a card dispatches `getPurchasePayDetail`, which receives the screen along with the
 * row's id and title.
 */
import { WideButton } from '@/component/base/WideButton'
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { getPurchasePayDetail } from './PurchaseDetailActions'
import { getPurchasePayList, setPurchasePayListFooter } from './PurchasePayActions'

/** The materials that the user has asked the company to pay for. */
export function PurchasePayList() {
  const [, screen] = useScreen({})
  const { navigation, dispatch } = screen
  // The page keeps no rows of its own, hence the empty state above. Whoever changes a purchase
  // refreshes this list by sending the event named here, so both sides must spell it alike.
  const { list } = useSliceList('purchasePayReducer', {
    load: getPurchasePayList,
    footer: setPurchasePayListFooter,
    reloadOn: ['Notify_Refresh_Purchase_Pay_List'],
  })
  return (
    <Page
      title="采购单"
      bottom={<WideButton title="+新增采购付款单" onPress={() => navigation.push('NewPurchasePay')} />}
    >
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={`${row.name ?? ''}等${row.total ?? 0}项`}
            state={StatusTool.getBillingStatus(row.status, row.dealStatus)}
            onPress={() =>
              dispatch(getPurchasePayDetail(row.id, Constants.Approval_Mine_Apply, row.title ?? '', screen))
            }
          />
        )}
      />
    </Page>
  )
}
