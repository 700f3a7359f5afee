import { named } from './named'

export const moneyCodes = {
  // Direction of a deal, and the way it is paid.
  ...named('PAY', 'GAIN', 'BOTH'),
  ...named('CASH', 'BANK', 'ALIPAY', 'WECHAT', 'FIXED'),
  Borrow_Cash: 'CASH',
  Borrow_Alipay: 'ALIPAY',
  Borrow_Bank: 'BANK',

  Contract_PAY: 'PAY',
  Contract_GAIN: 'GAIN',

  // Label of a business payment.
  Label_Borrow: 'borrow',
  Label_Expense: 'expense',
  Label_Receive: 'drawmoney',

  // Direction of a report, a ledger or an order filter.
  Action_Pay: 'PAY',
  Action_Gain: 'GAIN',
  Action_Income: 'INCOME',
  Action_Expense: 'EXPENSE',
  Order_Action_INCOME: 'INCOME',
  Order_Action_EXPENSE: 'EXPENSE',

  Repayment_Done: 'DONE',
  Repayment_Dealing: 'DEALING',
  Repayment_Closed: 'CLOSED',

  // Where the details of a payment document come from.
  Pay_Detail_Type_None: 'NONE',
  Pay_Detail_Type_Feed: 'DIARY',
  Pay_Detail_Type_Mall: 'MALL',
  Pay_Detail_Type_Trip: 'TRIP',

  // What the forecasts of the cash flow rest on.
  CASHFLOW_ORDER: 'order',
  CASHFLOW_DIARY: 'diary',

  LOAN_MORTGAGE: 'MORTGAGE',
  LOAN_CREDIT: 'CREDIT',

  Travel_CTRIP_AIR: 'CTRIP_AIR',
  Travel_CTRIP_HOTEL: 'CTRIP_HOTEL',
  Travel_CTRIP_TRAIN: 'CTRIP_TRAIN',

  // State of an order.
  Order_DEALING: 'DEALING',
  Order_SUCCESS: 'SUCCESS',
  Order_FAIL: 'FAIL',
  Order_CLOSED: 'CLOSED',
  Order_PAYING: 'PAYING',

  Order_INCOME: 'INCOME',
  Order_EXPENSE: 'EXPENSE',

  // What an order came from. The service spells "PRUCHASE" so.
  Order_CONTRACT: 'CONTRACT',
  Order_PRUCHASE: 'PRUCHASE',
  Ordrt_SCATTERED: 'SCATTERED',
  Order_TRANSFER: 'TRANSFER',
  Order_CHARGE_UP: 'CHARGE_UP',
  Order_VERIFY: 'VERIFY',
  Order_BORROW: 'BORROW',
  Order_DRAWMONEY: 'DRAWMONEY',
  Order_RECEIPT: 'RECEIPT',
  Order_REPAYMENT: 'REPAYMENT',
  Order_Raw: 'RAW',
} as const
