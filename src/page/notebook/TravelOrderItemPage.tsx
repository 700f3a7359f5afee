/*
 * Lists booked trips in the shared tab, where several can be ticked because `single` isn't set.
 * Ticked trips go through a ref to the sheet beside the tab, which is told the target
 * 'NewMultipleExpense'. A used trip opens its claim, an unused one its detail.
 */
import { useRef } from 'react'
import { ClaimEntrySheet } from '@/page/invoice/wizard/ClaimEntrySheet'
import type { ClaimEntrySheetHandle } from '@/page/invoice/wizard/ClaimEntrySheet'
import { openClaimant } from '@/page/payment/openTaker'
import { getTravelOrderDetail } from '@/page/shop/ShopActions'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { isUsed, travelOrderFacts } from './importFacts'
import { getTravelOrderList, setTravelOrderListFooter } from './MineOrderActions'
import { NotebookTab } from './NotebookTab'

/**
 * Travels with the ticked orders to mark them as trips; being constant, it is built once outside
 * the component.
 */
const detailFlag = { name: '差旅订单', value: Constants.Pay_Detail_Type_Trip }

/** The trips that the user has booked, to be claimed with an invoice. */
export function TravelOrderItemPage() {
  const [, screen] = useScreen({})
  // The sheet is opened by a call, not by a prop. The ref is null until the sheet is mounted, so
  // `?.` makes an earlier call do nothing.
  const invoice = useRef<ClaimEntrySheetHandle>(null)
  return (
    <>
      <NotebookTab
        slice="travelOrderReducer"
        load={getTravelOrderList}
        footer={setTravelOrderListFooter}
        facts={travelOrderFacts}
        open={(order) =>
          screen.dispatch(
            isUsed(order) ? openClaimant(order.expenseId!, screen) : getTravelOrderDetail(order.id, screen),
          )
        }
        main={() => [
          '去报销',
          (selectedOrder) => invoice.current?.show('NewMultipleExpense', { selectedOrder, detailFlag }),
        ]}
        none={() => ['去订票', () => screen.navigation.navigate('Home')]}
      />
      <ClaimEntrySheet ref={invoice} noList />
    </>
  )
}
