import type { Id } from './ApiReply'
import type { AuditedDetail } from './endpoints/approvalApi'
import type { GatewayCompany } from './endpoints/corpListApi'
import type { AccountChange } from './endpoints/myAccountApi'
import type { RouteName } from './routes'
import type { WorkAppArrangement } from './workApps'

/**
 * What each device event carries. Screens refresh one another through these events and never hold
 * references to each other. The names are the values of the event constants.
 */
export interface Events {
  public_toast_listen: string | undefined
  Public_Suc_Toast_Listen: string | undefined
  Public_Error_Toast_Listen: string | undefined
  Hud_Show_Listen: unknown
  Hud_Hide_Listen: unknown
  /** Why the login has ended, in the service's words if there are any; nothing for somebody who has been told. */
  Login_Listen: string | undefined
  Refresh_Token: unknown
  Set_Base_URL: string
  Notify_Reset_Nav: RouteName
  Notify_MineApproval_Count: number
  Notify_Hide_Approval_Selecter: unknown
  Notify_Home_Data: unknown
  Notify_Refresh_OrderList: unknown
  Notify_Match_Account_With_Company: GatewayCompany
  Notify_Refresh_Avatar: string
  Notify_Refresh_Approval_List: unknown
  Notify_Refresh_Batch_Approval: boolean
  Notify_Approval_Process: AuditedDetail
  Notify_Refresh_Pay_List: unknown
  Notify_Refresh_Borrow_List: unknown
  Notify_Refresh_Receive_List: unknown
  Notify_Refresh_Business_Pay_List: unknown
  Notify_Refresh_Purchase_Pay_List: unknown
  Notify_Refresh_Billing_List: unknown
  Notify_Refresh_Billing_Detail: unknown
  Notify_Refresh_Expense_List: unknown
  Notify_Refresh_WriteOff_List: unknown
  Notify_Refresh_Contract_List: unknown
  Notify_Refresh_Stamp_List: unknown
  Notify_Refresh_Mine_Alipay_Account: unknown
  Notify_Refresh_Mine_Bank_Account: unknown
  Notify_Refresh_Contact_Alipay_Account: unknown
  Notify_Refresh_Contact_Bank_Account: unknown
  Notify_Modify_From_Alipay_Account: AccountChange
  Notify_Modify_From_Bank_Account: AccountChange
  Notify_Refresh_ContactsList: unknown
  Notify_Refresh_ContactsDetail: unknown
  Notify_Refresh_EmployeeList: unknown
  empApplyNumRequest: number
  employeeAppliedListChanged: unknown
  Notify_Refresh_MinePage: unknown
  Notify_Refresh_WorkPage_Drag: WorkAppArrangement
  Notify_Modify_Check_Address: string
  Notify_Modify_Check_Billing: string
  productBillListChanged: unknown
  /** Goods were ordered from it. */
  shopCartChanged: unknown
  Notify_Refresh_Invoice_List: unknown
  Notify_Refresh_Invoice_Apply: unknown
  Notify_Refresh_Receipt_Folder: unknown
  /** `index`: its place among the repayments of the payment from which it was opened. */
  Repayment_Status_Changed: { id?: Id; index?: number; status: string }
  Repayment_New: unknown
  WriteOff_Reset_Bill: unknown
  WriteOff_Add_Bill: unknown
  WriteOff_Delete_Bill: number
  'notify.update': unknown
  WeChat_Login: unknown
  /** `data`: the invoices that the user has chosen in the card bag, in WeChat's own form. */
  KWeChatCardBag: { data: unknown; routeName: string; isContinueAdd: boolean }
  KAliCloudPush: unknown
  KAliCloudPushOpen: unknown
}

export type EventName = keyof Events
type Heard = (payload: never) => void

const listeners = new Map<string, Set<Heard>>()

export const deviceEvents = {
  /** Calls every listener before it returns. An event that nobody hears has no effect. */
  emit<E extends EventName>(
    name: E,
    ...[payload]: unknown extends Events[E] ? [payload?: Events[E]] : [payload: Events[E]]
  ) {
    for (const heard of [...(listeners.get(name) ?? [])]) (heard as (payload: unknown) => void)(payload)
  },
  /** Returns the function that ends the subscription. */
  listen<E extends EventName>(name: E, heard: (payload: Events[E]) => void): () => void {
    const hearing = listeners.get(name) ?? new Set<Heard>()
    listeners.set(name, hearing.add(heard as Heard))
    return () => {
      hearing.delete(heard as Heard)
    }
  },
}
