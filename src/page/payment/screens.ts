/**
 * Pairs route names with functions that import the page's module when called, so listing a page
 * here does not load it.
 */
export const screens = {
  BusinessPayList: () => import('./BusinessPayList'),
  NewBusinessPay: () => import('./NewBusinessPay'),
  EditBusinessPay: () => import('./EditBusinessPay'),
  BusinessPayDetail: () => import('./BusinessPayDetail'),
  NewBank: () => import('./NewBank'),
  SelectAlipayAccount: () => import('./SelectAlipayAccount'),
  SelectBankAccount: () => import('./SelectBankAccount'),
}
