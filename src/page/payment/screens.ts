export const screens = {
  NewBank: () => import('./NewBank'),
  SelectAlipayAccount: () => import('./SelectAlipayAccount'),
  SelectBankAccount: () => import('./SelectBankAccount'),
}
