import { named } from './named'

/** The apps of the work page by the names they bear there, and the groups they stand in. */
export const workApps = {
  Block_Business_Brrow: '备用金借支',
  Block_Business_Apply_Pay: '支付申请',
  Block_Expense: '垫款报销',
  Block_Billing: '费用挂帐',
  Block_Business_Gain: '企业收款',
  Block_Account_Book: '随身账本',
  Block_Purchase: '日常采购',
  Block_Recepit_In: '进项发票',
  Block_Recepit_Out: '销项发票',
  Block_UnRecepit: '待确认发票',
  Block_RecepitInfo: '开票信息',
  Block_RecepitApply: '开票申请管理',
  Block_Project: '项目管理',
  Block_Contract: '合同管理',
  Block_Stamp: '用章申请',
  Block_Write_Off: '费用核销',
  Block_Contact: '联系人',
  Block_Roster: '花名册',
  Block_MineBill: '我的单据',
  Block_BillManager: '单据管理',
  Block_AllFuntion: '全部功能',
  Block_Employee_Manager: '员工管理',

  ...named('Cost_Key', 'Invoice_Key', 'Office_Key', 'Company_Key', 'More_Key'),
} as const
