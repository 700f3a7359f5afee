/**
 * Loads the module of the bill detail page only when its entry is called.
 */
export const screens = {
  BillDetailPage: () => import('./BillDetailPage'),
}
