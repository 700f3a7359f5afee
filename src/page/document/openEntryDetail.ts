/*
 * Leads from an entry of a filed document to the page that shows its details. The kind of detail
 * selects the branch, and the branch hands over the field of the item that belongs to that kind. A
 * kind that has no branch opens nothing.
 */
import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { StatusTool } from '@/service/StatusTool'

/** Opens what the amount of an entry is made of; nothing for an entry without details. */
export function openEntryDetail(item: TradeInstanceItem, { push }: Pick<Navigation, 'push'>) {
  // The statement pages take the name of the kind as their title. The purchase list, the orders
  // and the expenses are opened without one.
  const navTitle = StatusTool.getBillingType(item.detailType)
  switch (item.detailType) {
    case Constants.Billing_Detail_Type_SUB_CONTR:
      if (item.subContr) push('SubcontractorDetail', { navTitle, parttimeStatement: item.subContr })
      break
    case Constants.Billing_Detail_Type_LABOR_FIXED:
      if (item.laborFixed) push('QuotalaborDetail', { navTitle, projectStatement: item.laborFixed })
      break
    case Constants.Billing_Detail_Type_LABOR_RAND:
      push('SporadicDetail', { navTitle, parttimeStatement: item.laborRand })
      break
    case Constants.Billing_Detail_Type_MATERIAL_FIXED:
      if (item.materialFixed) push('MaterialDetail', { navTitle, materialStatement: item.materialFixed })
      break
    // Shares its page and parameter with the fixed kind above; only the title and the source field
    // differ.
    case Constants.Billing_Detail_Type_MATERIAL_RAND:
      if (item.materialRand) push('MaterialDetail', { navTitle, materialStatement: item.materialRand })
      break
    case Constants.Billing_Detail_Type_PURCHASE_DAILY:
      // With isEdit false the list is there to be read, whereas chooseDetail opens the same page
      // for editing. An empty list still opens the page, since only a missing one fails the test.
      if (item.purchaseApplyItems) push('PurchaseDailyList', { isEdit: false, productList: item.purchaseApplyItems })
      break
    case Constants.Billing_Detail_Type_TRIP_ORDER:
      if (item.empTripOrder) push('TravelOrderDetail', { orderDetail: item.empTripOrder })
      break
    case Constants.Billing_Detail_Type_MALL_ORDER:
      if (item.empMallOrder) push('ShopOrderDetail', { orderDetail: item.empMallOrder })
      break
    case Constants.Billing_Detail_Type_EXPENSE:
      // The parameter takes the whole expense records here, not their ids.
      if (item.empFeeDiaries) push('FeeDetailedList', { detailIdList: item.empFeeDiaries })
  }
}
