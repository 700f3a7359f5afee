/*
 * Loads one document and shows it in three tabs, with an edit button and a bar of actions chosen
 * by how the page was opened. The route parameters decide which request is sent, which tab comes
 * first and whether the user handles an order or an approval. The loaders get the screen itself,
 * and the page draws from the billData and isloading of its state. After an edit or a decision,
 * refreshList lets the page that opened this one bring its list up to date.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { mayEdit } from '@/page/approval/standing'
import type { InvoicedEntry } from '@/page/receipt/routes'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { BillApprovalBar } from './BillApprovalBar'
import { BillApprovalTab } from './BillApprovalTab'
import { BillInfoTab } from './BillInfoTab'
import { BillOrderTab } from './BillOrderTab'
import { editDocument, hasForm } from './editDocument'
import { OrderHandling } from './OrderHandling'
import type { DocumentRoutes } from './routes'
import { getTradeInstanceDetail, getTradeInstanceOrderDetail } from './TradeInstanceActions'
import type { BillState } from './TradeInstanceActions'
import { useEntryWork } from './useEntryWork'
import type { EntryParts } from './useEntryWork'

type Params = DocumentRoutes['BillDetailPage']

function load(screen: Screen<BillState, Params>) {
  const { id, routeName, pushType } = screen.params
  // This test is not the same as handlesOrder below. A document opened from 'OrderCenterList'
  // without the order push type is handled as an order but loaded with getTradeInstanceDetail.
  const isOrder = routeName === 'MessageJump' || pushType === Constants.PUSH_ORDER
  screen.dispatch((isOrder ? getTradeInstanceOrderDetail : getTradeInstanceDetail)(id, screen))
}

/** A document of any kind: what it says, what became of its money, how its approval went, and what the user may do. */
export function BillDetailPage() {
  const [{ billData, isloading }, screen] = useScreen<BillState & InvoicedEntry, Params, EntryParts>(
    { billData: null, isloading: true },
    (opened) => {
      load(opened)
      // It comes from the pages above and from others: the reader finds the place again.
      opened.listen('Notify_Refresh_Billing_Detail', () => unseen(() => load(opened)))
    },
  )
  const { isWriteOff, routeName, pushType, refreshList } = screen.params
  const isFromOrders = routeName === 'OrderCenterList'
  // Decides between OrderHandling and BillApprovalBar, which exclude each other. In a write-off
  // neither is shown, whatever this says.
  const handlesOrder = isFromOrders || pushType === Constants.PUSH_ORDER
  const { work, popups } = useEntryWork(screen)
  const userId = useUser().id
  const process = billData?.process
  // Runs after an edit: the document is read again first, then the list behind it, if the opener
  // gave a way to do so.
  const edited = () => {
    load(screen)
    refreshList?.()
  }
  const edit = () => {
    if (billData) editDocument(billData, edited, screen)
  }
  // Three conditions have to hold besides a loaded document: the user may edit it at this stage of
  // the approval, and its kind has a form. While billData is null the chain stops at once, so
  // mayEdit and hasForm do not have to deal with a missing document.
  const button = billData && mayEdit(process, billData.creatorId, userId) && hasForm(billData) && (
    <NavBarButton white rightFunc={edit}>
      编辑
    </NavBarButton>
  )

  return (
    <Page white title={billData?.title} right={button}>
      {isloading ? (
        <Waiting />
      ) : (
        <SwipeTabs
          first={isFromOrders ? 1 : 0}
          tabs={[
            ['单据详情', <BillInfoTab key="info" billData={billData} work={work} />],
            ['订单详情', <BillOrderTab key="order" orderData={billData?.order} />],
            ['审批流程', <BillApprovalTab key="approval" process={process} />],
          ]}
        />
      )}
      {!isWriteOff && handlesOrder && <OrderHandling screen={screen} order={billData?.order} />}
      {!isWriteOff && !handlesOrder && (
        <BillApprovalBar screen={screen} progress={process} decided={() => unseen(() => refreshList?.())} />
      )}
      {popups}
    </Page>
  )
}

/** Turns in the middle of the screen: the progress of the request lies over it, and the two look like one. */
function Waiting() {
  // The bar's height is taken off twice because this view starts below the bar. With a window of
  // 800 and a bar of 60 the box is 680 high, and its middle lies at 60 + 340 = 400, half the
  // window.
  const height = useWindowDimensions().height - 2 * Constants.navHeight
  return (
    <View style={styles.waiting}>
      <Spinner color={Color.paleText} style={{ height }} />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
})
