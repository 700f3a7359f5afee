/*
 * Holds the text codes used for invoices: kind, direction, addressee, form, origin and state, and
 * the state of an application for one. `as const` keeps each value as a literal type, so the
 * compiler can tell one code from another.
 */
import { named } from './named'

/**
 * A member's name does not always yield its text: `Invoice_Type_VANSCAR` holds "PASSENGERCAR" and
 * `Invoice_State_OUT` holds "INCONTROLLABLE", so read the member instead of building the code. Ten
 * kinds stand twice, as `Invoice_Type_TAXI` and `TAXI` do, and both entries must keep the same
 * text.
 */
export const invoiceCodes = {
  Invoice_Type_DEDICATED: 'DEDICATED',
  Invoice_Type_GENERAL: 'GENERAL',
  Invoice_Type_ROLL: 'ROLL',
  Invoice_Type_PRINTED: 'PRINTED',
  Invoice_Type_QUOTA: 'QUOTA',
  Invoice_Type_TRAIN: 'TRAIN',
  Invoice_Type_TAXI: 'TAXI',
  Invoice_Type_AIR: 'AIR',
  Invoice_Type_VEHICLE: 'VEHICLE',
  Invoice_Type_OTHER: 'OTHER',
  Invoice_Type_VANSCAR: 'PASSENGERCAR',
  Invoice_Type_ROAD: 'ROADFEE',
  Invoice_Type_SECONDCAR: 'SECONDHANDCAR',
  ...named('DEDICATED', 'GENERAL', 'ROLL', 'PRINTED', 'QUOTA', 'TRAIN', 'TAXI', 'AIR', 'VEHICLE', 'OTHER'),
  ...named('BUSINESS_TAX'),

  Invoice_Property_IN: 'IN',
  Invoice_Property_OUT: 'OUT',

  // Who an invoice is made out to, and how.
  Invoice_Classify_CORP: 'CORP',
  Invoice_Classify_PERSONAL: 'PERSONAL',
  Invoice_Mode_ELE: 'ELE',
  Invoice_Mode_PAPER: 'PAPER',

  // How an invoice got into the folder.
  Invoice_Source_DISTINGUISH: 'DISTINGUISH',
  Invoice_Source_MANUAL: 'MANUAL',
  Invoice_Source_WECHAT: 'WECHAT_CARD',
  Invoice_Source_ALIPAY: 'ALIPAY_CARD',
  Invoice_Source_FINANCE: 'FINANCE',
  Invoice_Source_OTHER: 'OTHER',

  Invoice_State_NORMAL: 'NORMAL',
  Invoice_State_OUT: 'INCONTROLLABLE',
  Invoice_State_RED: 'RED',
  Invoice_State_INVALID: 'ABANDONED',
  Invoice_State_ABNORMAL: 'ABNORMAL',

  // State of an application for an invoice.
  Invoice_Record_WAITING: 'WAITING',
  Invoice_Record_DONE: 'DONE',
  Invoice_Record_WITHDRAW: 'WITHDRAW',
  Invoice_Record_REJECT: 'REJECT',
} as const
