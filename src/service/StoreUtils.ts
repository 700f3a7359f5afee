import { Constants } from './Constants/Constants'
import { session } from './session'
import { keep, keepRecord, keptRecord } from './storage'

/** Each user of the device finds only their own. */
const ofUser = (key: string) => key + session.userId
const saver = (key: string) => (choices: object) => keepRecord(ofUser(key), choices)

/** Remembers what the next new document of a kind will most likely repeat, and what was searched in the shop. */
export const StoreUtils = {
  saveNewBusinessPayData: saver(Constants.New_BusinessPay_Data),
  saveNewBusinessGainData: saver(Constants.New_BusinessGain_Data),
  saveNewPurchasePayData: saver(Constants.New_PurchasePay_Data),
  saveNewStampData: saver(Constants.New_Stamp_Data),
  saveNewWriteOffData: saver(Constants.New_WriteOff_Data),
  saveNewExpenseData: saver(Constants.New_Expense_Data),
  saveNewBillingData: saver(Constants.New_Billing_Data),
  saveNewContractData: saver(Constants.New_Contract_Data),
  saveNewInvoiceData: saver(Constants.New_Invoice_Data),
  saveShopSearchKey: saver(Constants.Shop_Search_Key),
  deleteShopSerachKey: () => keep(ofUser(Constants.Shop_Search_Key), ''),
}

/** What the signed-in user's last document of a kind remembered: `savedChoices(Constants.New_Stamp_Data)`. */
export const savedChoices = <Choices extends object>(key: string) => keptRecord<Choices>(ofUser(key))
