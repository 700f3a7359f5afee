export { ContactsPage } from './ContactsPage'
export { MineAplipayAccountList, MineBankAccountList, ContactAlipayList, ContactBankList } from './accountLists'
export { NewAlipayAccount, EditAlipayAccount, NewContactAlipay, EditContactAlipay } from './alipayForms'
export { NewBankAccount, EditBankAccount, NewContractBank, EditContactBank } from './cardForms'
