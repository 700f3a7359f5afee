/**
 * Maps a route's name to a function that imports its page when called.
 */
export const screens = {
  ShopOrderDetail: () => import('./ShopOrderDetail'),
}
