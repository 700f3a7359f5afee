import { collection } from '../collections'

/** An account that the company itself pays from and collects on. */
interface CashAccount {
  id: number
  name: string
  type: 'BANK' | 'ALIPAY' | 'CASH'
  accountNo: string
  balance: number
}

const demo: Omit<CashAccount, 'id'>[] = [
  { name: '工商银行基本户', type: 'BANK', accountNo: '1202026609900123456', balance: 8_846_300.52 },
  { name: '建设银行一般户', type: 'BANK', accountNo: '33050161732700001234', balance: 4_918_450 },
  { name: '企业支付宝', type: 'ALIPAY', accountNo: 'finance@hengyu.example', balance: 126_880.9 },
  { name: '备用金', type: 'CASH', accountNo: '', balance: 18_600 },
  // Overdrawn.
  { name: '农业银行滨江支行钱塘江大桥项目专户', type: 'BANK', accountNo: '19045301040012345', balance: -36_250.8 },
]

/** Every company can collect and pay from its first day on. */
const empty: Omit<CashAccount, 'id'>[] = [
  { name: '基本户', type: 'BANK', accountNo: '', balance: 0 },
  { name: '备用金', type: 'CASH', accountNo: '', balance: 0 },
]

export const cashAccounts = collection<CashAccount>('cashAccount', (company) => (company.demo ? demo : empty), {
  everyCompany: true,
})
