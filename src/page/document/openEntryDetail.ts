import type { Navigation } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { StatusTool } from '@/service/StatusTool'

const openers: Record<string, ((item: TradeInstanceItem, navTitle: string, to: Navigation) => unknown) | undefined> = {
  [Constants.Billing_Detail_Type_SUB_CONTR]: ({ subContr: parttimeStatement }, navTitle, to) =>
    parttimeStatement && to.push('SubcontractorDetail', { navTitle, parttimeStatement }),
  [Constants.Billing_Detail_Type_LABOR_FIXED]: ({ laborFixed: projectStatement }, navTitle, to) =>
    projectStatement && to.push('QuotalaborDetail', { navTitle, projectStatement }),
  [Constants.Billing_Detail_Type_LABOR_RAND]: ({ laborRand: parttimeStatement }, navTitle, to) =>
    to.push('SporadicDetail', { navTitle, parttimeStatement }),
  [Constants.Billing_Detail_Type_MATERIAL_FIXED]: ({ materialFixed: materialStatement }, navTitle, to) =>
    materialStatement && to.push('MaterialDetail', { navTitle, materialStatement }),
  [Constants.Billing_Detail_Type_MATERIAL_RAND]: ({ materialRand: materialStatement }, navTitle, to) =>
    materialStatement && to.push('MaterialDetail', { navTitle, materialStatement }),
  [Constants.Billing_Detail_Type_PURCHASE_DAILY]: ({ purchaseApplyItems: productList }, _navTitle, to) =>
    productList && to.push('PurchaseDailyList', { isEdit: false, productList }),
  [Constants.Billing_Detail_Type_TRIP_ORDER]: ({ empTripOrder: orderDetail }, _navTitle, to) =>
    orderDetail && to.push('TravelOrderDetail', { orderDetail }),
  [Constants.Billing_Detail_Type_MALL_ORDER]: ({ empMallOrder: orderDetail }, _navTitle, to) =>
    orderDetail && to.push('ShopOrderDetail', { orderDetail }),
  [Constants.Billing_Detail_Type_EXPENSE]: ({ empFeeDiaries: detailIdList }, _navTitle, to) =>
    detailIdList && to.push('FeeDetailedList', { detailIdList }),
}

/** Opens what the amount of an entry is made of; nothing for an entry without details. */
export const openEntryDetail = (item: TradeInstanceItem, to: Navigation) =>
  void openers[item.detailType ?? '']?.(item, StatusTool.getBillingType(item.detailType), to)
