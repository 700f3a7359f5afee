/*
 * Supplies the Chinese texts for the codes of an invoice: its type, its property, its state and
 * the progress of an invoicing request. Each table is handed to codeText once, when the module
 * loads, and the getter that results is kept under its name.
 */
import { codeText } from '../codeText'
import { Constants } from '../Constants/Constants'

/**
 * The property codes appear in two tables: IN reads 进项 as a property and 付款 as a direction of
 * money, OUT reads 销项 and 收款. A new property code therefore needs a line in both.
 */
export const invoiceTexts = {
  getInvoiceType: codeText({
    [Constants.Invoice_Type_DEDICATED]: '增值税专票',
    [Constants.Invoice_Type_GENERAL]: '增值税普票',
    [Constants.Invoice_Type_ROLL]: '增值税卷票',
    [Constants.Invoice_Type_PRINTED]: '普通机打发票',
    [Constants.Invoice_Type_QUOTA]: '定额发票',
    [Constants.Invoice_Type_TRAIN]: '火车票',
    [Constants.Invoice_Type_TAXI]: '出租车票',
    [Constants.Invoice_Type_AIR]: '行程单',
    [Constants.Invoice_Type_VEHICLE]: '机动车销售发票',
    [Constants.Invoice_Type_OTHER]: '其他票据',
    [Constants.Invoice_Type_SECONDCAR]: '二手车交易',
    [Constants.Invoice_Type_VANSCAR]: '客运发票',
    [Constants.Invoice_Type_ROAD]: '过路费发票',
  }),
  getInvoiceProperty: codeText({
    [Constants.Invoice_Property_IN]: '进项',
    [Constants.Invoice_Property_OUT]: '销项',
  }),
  getInvoicePayGain: codeText({
    [Constants.Invoice_Property_IN]: '付款',
    [Constants.Invoice_Property_OUT]: '收款',
  }),
  getInvoiceState: codeText({
    [Constants.Invoice_State_NORMAL]: '正常',
    [Constants.Invoice_State_OUT]: '失控',
    [Constants.Invoice_State_RED]: '红冲',
    [Constants.Invoice_State_INVALID]: '作废',
    [Constants.Invoice_State_ABNORMAL]: '异常',
  }),
  getInvoiceRecordTyoe: codeText({
    [Constants.Invoice_Record_REJECT]: '已拒绝',
    [Constants.Invoice_Record_WAITING]: '待开票',
    [Constants.Invoice_Record_WITHDRAW]: '已撤回',
    [Constants.Invoice_Record_DONE]: '已开票',
  }),
}
