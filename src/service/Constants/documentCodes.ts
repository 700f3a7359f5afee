import { named } from './named'

export const documentCodes = {
  // What the details of a charge-up bill are, and the fee type that goes with each.
  Billing_Detail_Type_SUB_CONTR: 'SUB_CONTR',
  Billing_Detail_Type_LABOR_FIXED: 'LABOR_FIXED',
  Billing_Detail_Type_LABOR_RAND: 'LABOR_RAND',
  Billing_Detail_Type_MATERIAL_FIXED: 'MATERIAL_FIXED',
  Billing_Detail_Type_MATERIAL_RAND: 'MATERIAL_RAND',
  Billing_Detail_Type_NONE: 'NONE',
  Billing_Detail_Type_PURCHASE_DAILY: 'PURCHASE_DAILY',
  Billing_Detail_Type_TRIP_ORDER: 'TRIP_ORDER',
  Billing_Detail_Type_MALL_ORDER: 'MALL_ORDER',
  Billing_Detail_Type_EXPENSE: 'EXPENSE',
  Billing_Fee_Type_SUB_CONTR: 'CHARGE_UP_SUB_CONTR',
  Billing_Fee_Type_LABOR_FIXED: 'CHARGE_UP_LABOR_FIXED',
  Billing_Fee_Type_LABOR_RAND: 'CHARGE_UP_LABOR_RAND',
  Billing_Fee_Type_MATERIAL_FIXED: 'CHARGE_UP_MATERIAL_FIXED',
  Billing_Fee_Type_MATERIAL_RAND: 'CHARGE_UP_MATERIAL_RAND',
  Billing_Fee_Type_NONE: 'CHARGE_UP_NONE',

  Project_Status_PREPARATION: 'PREPARATION',
  Project_Status_SURVEY_DESIGN: 'SURVEY_DESIGN',
  Project_Status_UNSURVEYED: 'UNSURVEYED',
  Project_Status_NOT_IN_SERVICE: 'NOT_IN_SERVICE',
  Project_Status_BUILDING: 'BUILDING',
  Project_Status_CHECK_AND_ACCEPT: 'CHECK_AND_ACCEPT',
  Project_Status_COMPLETED: 'COMPLETED',
  Project_Status_TERMINATION: 'TERMINATION',
  Project_Status_LOCK_OUT: 'LOCK_OUT',

  Project_Feature_BUILD: 'BUILD',
  Project_Feature_EXTENDS: 'EXTENDS',
  Project_Feature_CONTINUE: 'CONTINUE',
  Project_Feature_REBUILD: 'REBUILD',
  Project_Feature_MODIFY: 'MODIFY',
  Project_Feature_RELOCATION: 'RELOCATION',
  /** The service's own spelling. */
  Project_Feature_OTHER: 'OTHE',

  // What an entry of a document is attached to; `NONE` stands with the login states.
  ...named('PROJECT', 'CONTRACT'),
} as const
