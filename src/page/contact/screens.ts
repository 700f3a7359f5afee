/**
 * Maps route names to functions that import the module of their page. Routes with a common module
 * share one loader, and nothing is imported until a loader is called.
 */
const lists = () => import('./accountLists')
const alipayForms = () => import('./alipayForms')
const cardForms = () => import('./cardForms')

export const screens = {
  ContactsPage: () => import('./ContactsPage'),
  MineAplipayAccountList: lists,
  MineBankAccountList: lists,
  ContactAlipayList: lists,
  ContactBankList: lists,
  NewAlipayAccount: alipayForms,
  EditAlipayAccount: alipayForms,
  NewContactAlipay: alipayForms,
  EditContactAlipay: alipayForms,
  NewBankAccount: cardForms,
  EditBankAccount: cardForms,
  NewContractBank: cardForms,
  EditContactBank: cardForms,
}
