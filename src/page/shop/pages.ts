export { ShopOrderDetail } from './ShopOrderDetail'
