import { Constants } from '@/service/Constants/Constants'

/** What a payment calls the person who gets the money, its day, and the accounting set that pays. */
interface Captions {
  payee: string
  day: string
  unit: string
}

const captions: Record<string, Captions> = {
  [Constants.Label_Borrow]: { payee: '借支人', day: '还款日期', unit: '出借单位' },
  [Constants.Label_Expense]: { payee: '报销人', day: '报销日期', unit: '出借单位' },
  [Constants.Label_Receive]: { payee: '收款方', day: '付款日期', unit: '付款单位' },
}

/** Pages differ in what they call these under any other label. */
export const captionsOf = (label: string | undefined, payee: string, day: string): Captions =>
  captions[label ?? ''] ?? { payee, day, unit: '出借单位' }
