/*
 * Supplies the Chinese texts for orders, deals, repayments, means of payment and payment labels.
 * An order's text also depends on whether the money is paid or collected, so two getters are built
 * from one base table.
 */
import { codeText } from '../codeText'
import type { Code } from '../codeText'
import { Constants } from '../Constants/Constants'

const collecting = {
  [Constants.Order_DEALING]: '待收款',
  [Constants.Order_SUCCESS]: '收款成功',
  [Constants.Order_PAYING]: '支付中',
  [Constants.Order_CLOSED]: '已关闭',
  [Constants.Order_FAIL]: '异常订单',
}
const collectingText = codeText(collecting)
/**
 * The spread comes first so that the two lines after it replace the collecting texts; the other
 * three states read the same both ways.
 */
const payingText = codeText({
  ...collecting,
  [Constants.Order_DEALING]: '待付款',
  [Constants.Order_SUCCESS]: '付款成功',
})

export const paymentTexts = {
  // Any direction other than PAY, or none at all, gives the collecting text.
  getOrderStatus: (state: Code, direction?: Code) =>
    direction === Constants.PAY ? payingText(state) : collectingText(state),
  getDealType: codeText({
    [Constants.PAY]: '付款',
    [Constants.GAIN]: '收款',
    [Constants.BOTH]: '转账',
  }),
  getRepaymentStatus: codeText({
    [Constants.Repayment_Dealing]: '待确认',
    [Constants.Repayment_Done]: '已确认',
    [Constants.Repayment_Closed]: '已关闭',
  }),
  getTradeType: codeText({
    [Constants.CASH]: '现金',
    [Constants.BANK]: '银行卡',
    [Constants.ALIPAY]: '支付宝',
    [Constants.WECHAT]: '微信',
  }),
  getBusinessPayLabel: codeText({
    [Constants.Label_Borrow]: '借支',
    [Constants.Label_Expense]: '报销',
    [Constants.Label_Receive]: '付款',
  }),
}
