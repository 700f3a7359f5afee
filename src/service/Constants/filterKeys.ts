import { named } from './named'

export const filterKeys = {
  // Which menu of a search bar is open.
  ...named(
    'Approval_Search_Status',
    'Approval_Search_Type',
    'Approval_Search_Hight',
    'Order_Search_Status',
    'Order_Search_Source',
    'Order_Search_Height',
    'Receipt_Search_Select',
    'Receipt_Search_Classify',
    'Contract_Search_Label',
    'Contract_Search_Time',
    'Report_Search_Type',
    'Report_Search_Action',
    'Report_Search_Date',
    'Ledger_Search_Type',
    'Ledger_Search_Action',
  ),

  ...named('Ledger_Project_Invoice', 'Ledger_Project_Settle'),

  // Kind, screen and period of a report.
  ...named(
    'Report_Type_Project',
    'Report_Type_Contract',
    'Report_Type_Purchase',
    'Report_Type_Business',
    'Report_Type_Invoice',
    'Report_Company_Type',
    'Report_Company_Source',
    'Report_Personal_Type',
    'Report_Date_Week',
    'Report_Date_Month',
    'Report_Date_Month_Three',
    'Report_Date_Month_Six',
    'Report_Date_Year',
    'Report_Date_Custom',
  ),

  // What a report by source is grouped by.
  Report_Source_CREATOR: 'CREATOR',
  Report_Source_ORG: 'ORG',
  Report_Source_CONTACTS: 'CONTACTS',
  Report_Source_ROLE: 'ROLE',
  Report_Source_JOB: 'JOB',

  /** Colours of a chart or ranking, in the order of its items. */
  Report_ColorArray: [
    '#5277d4',
    '#6dc19c',
    '#b589ff',
    '#54b0d3',
    '#fa9d67',
    '#a587f9',
    '#ed756e',
    '#387990',
    '#ffd700',
    '#ffb6c1',
  ],
} as const
