import { named } from './named'

/** Keys of the device's store. */
export const storageKeys = {
  Key_UserData: 'user_data',
  Key_CompanyData: 'compay_data',
  Key_BeforeCode: 'before_version',
  ...named(
    'Key_First_EntryAPP',
    'key_Android_Auto_Start',
    'Key_Login_Account',
    'Work_CompleteApp_Key',
    'Work_AppOnline_Key',
  ),

  // "1" once the user has closed the tip that the list has moved; the first is followed by the form's label.
  ...named(
    'Key_Business_List_Change',
    'Key_Business_Gain_List_Change',
    'Key_Billing_List_Change',
    'Key_Purchase_List_Change',
    'Key_Expense_List_Change',
    'Key_WriteOff_List_Change',
    'Key_Project_List_Change',
    'Key_Contract_List_Change',
    'Key_Contacts_List_Change',
  ),

  // Followed by the user id.
  ...named(
    'New_BusinessPay_Data',
    'New_BusinessGain_Data',
    'New_PurchasePay_Data',
    'New_Stamp_Data',
    'New_WriteOff_Data',
    'New_Expense_Data',
    'New_Billing_Data',
    'New_Contract_Data',
    'New_Invoice_Data',
    'Shop_Search_Key',
  ),
} as const
