export { FeedList } from './FeedList'
export { ShopOrderList } from './ShopOrderList'
