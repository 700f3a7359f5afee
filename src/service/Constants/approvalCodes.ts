import { named } from './named'

export const approvalCodes = {
  // Kind of an approval process.
  Progress_Business_Pay: 'AUDIT_SCATTERED',
  Progress_Purchase_Pay: 'AUDIT_PURCHASE_PAY',
  Progress_Purchase_Plan: 'AUDIT_PURCHASE_PLAN',
  Progress_Contract_Pay: 'AUDIT_CONTR_PAY',
  Progress_Contract_Plan: 'AUDIT_CONTR_PLAN',
  Progress_Contract_New: 'AUDIT_CONTRACT',
  Progress_Receipt: 'AUDIT_RECEIPT',
  Progress_COMMON: 'AUDIT_COMMON',
  Progress_STAMP: 'AUDIT_STAMP',
  Progress_BILLING: 'AUDIT_CHARGE_UP',
  Progress_VERIFY: 'AUDIT_VERIFY',
  Progress_EXPENSE: 'AUDIT_EXPENSE',

  // State of an approval and of the payment behind it; the first three of the second line are also decisions.
  ...named('AUDIT', 'WITHDRAW', 'NO_NEED_AUDIT', 'DEALING', 'SUCCESS', 'CLOSED', 'DONE'),
  ...named('ACCEPT', 'REJECT', 'TERMINATE'),

  // How an approval is opened: the user's own application, waiting for the user's decision, anything else.
  Approval_Mine_Apply: 'Approval_Apply',
  Approval_Mine_Self: 'Approval_Mine_Self',
  Approval_Other: 'Approval_Other',

  // What a notification or message is about.
  ...named(
    'AUDIT_REMIND',
    'AUDIT_REJECT',
    'AUDIT_ACCEPT',
    'AUDIT_TERMINATE',
    'AUDIT_WITHDRAW',
    'AUDIT_REFER',
    'AUDIT_BATCH_SUCCESS',
    'AUDIT_SYS_REMIND',
    'ORDER_FAIL_ALERT',
    'ORDER_PAY_REMIND',
    'ORDER_PAY_SUCCESS',
    'ORDER_GAIN_SUCCESS',
    'ORDER_CLOSE',
    'ORDER_SYS_REMIND',
    'CONTR_PAY_ALERT',
    'CONTR_GAIN_ALERT',
    'CASHFLOW_DAILY',
    'CASHFLOW_WEEKLY',
    'INVOICE_WAIT',
    'INVOICE_WAITS',
    'INVOICE_APPLY',
    'INVOICE_APPLIES',
    'INVOICE_APPLY_WITHDRAW',
    'INVOICE_APPLY_ACCEPT',
    'INVOICE_ACCEPT',
    'INVOICE_REJECT',
  ),
  EMPLOYEE_CORP_JOIN: 'CORP_JOIN',

  // Whether a notification opened the page of an order or of an approval.
  ...named('PUSH_ORDER', 'PUSH_AUDIT'),
} as const
