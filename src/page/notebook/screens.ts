/**
 * Maps route names to lazy imports; calling one loads its module.
 */
export const screens = {
  FeedList: () => import('./FeedList'),
  ShopOrderList: () => import('./ShopOrderList'),
}
