export { AccountBook } from './AccountBook'
export { FeedList } from './FeedList'
export { ShopOrderList } from './ShopOrderList'
