import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import type {
  BillingInfo,
  ShopBlock,
  ShopCategory,
  ShopGood,
  ShopOrder,
  ShopProduct,
} from '@/service/endpoints/shopApi'

export interface ShopRoutes {
  ShopHome: undefined
  /** `item`: the entry of the shop's home page that was pressed. */
  BusinessBuyList: { item?: Pick<ShopBlock, 'anchor'> } | undefined
  ProductSearch: undefined
  ProductList: { classify?: ShopCategory } | undefined
  BusinessProductDetail: { productData: ShopProduct }
  ShopCartPage: undefined
  /** `totalPrice` is what these goods cost in these quantities. */
  CheckOrderPage: { productArray?: ShopGood[]; totalPrice?: number } | undefined
  ShopOrderDetail: { orderDetail?: ShopOrder; cancelled?: () => void }
  BusinessTravelWeb: { urlApi: string; webName?: string; pageTitle?: string }
  /** `getAddressData` gets the address that the user presses. */
  AddressList: { getAddressData?: (address: DeliveryAddress) => void } | undefined
  NewAddress: { updateAddressList: () => void }
  EditAddress: { item: DeliveryAddress; updateAddressList: () => void }
  BusinessBillList: { getBillingData?: (billing: BillingInfo) => void } | undefined
  BusinessBillAdd: undefined
  BusinessBillEdit: { billInfo: BillingInfo }
}

declare module '@/service/routes' {
  interface RouteParams extends ShopRoutes {}
}
