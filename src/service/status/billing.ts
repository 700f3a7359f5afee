/*
 * Words the state and the kind of a charge-up bill. The state comes from two codes: the approval
 * state decides first, and the pay state counts only once the bill is accepted. Texts of an
 * undecided approval are borrowed from approvalState, so bills and approvals read alike there. The
 * kinds come as a list of flags that can be searched by value, and as a larger table of texts.
 */
import { codeText } from '../codeText'
import type { Code } from '../codeText'
import { Color } from '../Color'
import { Constants } from '../Constants/Constants'
import { isEmptyString } from '../tool/checks'
import { approvalState, unknownState } from './approval'
import type { TextAndColor } from './approval'

/** A kind of detail that a document may carry; `feeType` is the fee code sent with it. */
export interface DetailFlag {
  name: string
  /**
   * The detail type by which getBillingDetailFlag finds the entry; it must be unique in the list,
   * because the first match wins.
   */
  value: string
  feeType: string
}

const detailFlag = (name: string, value: string, feeType: string): DetailFlag => ({ name, value, feeType })
/** The settlement kinds of a charge-up bill. */
export const billingDetailFlags: readonly DetailFlag[] = [
  detailFlag('专业分包', Constants.Billing_Detail_Type_SUB_CONTR, Constants.Billing_Fee_Type_SUB_CONTR),
  detailFlag('定额人工', Constants.Billing_Detail_Type_LABOR_FIXED, Constants.Billing_Fee_Type_LABOR_FIXED),
  detailFlag('零星人工', Constants.Billing_Detail_Type_LABOR_RAND, Constants.Billing_Fee_Type_LABOR_RAND),
  detailFlag('大宗材料', Constants.Billing_Detail_Type_MATERIAL_FIXED, Constants.Billing_Fee_Type_MATERIAL_FIXED),
  detailFlag('零星材料', Constants.Billing_Detail_Type_MATERIAL_RAND, Constants.Billing_Fee_Type_MATERIAL_RAND),
  detailFlag('无明细', Constants.Billing_Detail_Type_NONE, Constants.Billing_Fee_Type_NONE),
]

/**
 * For these states the pay state is ignored: AUDIT together with DEALING still reads 审批中.
 */
const undecided: Code[] = [
  Constants.AUDIT,
  Constants.REJECT,
  Constants.WITHDRAW,
  Constants.NO_NEED_AUDIT,
  Constants.TERMINATE,
]
/** What becomes of an approved bill. */
const settlements = new Map<Code, TextAndColor>([
  [Constants.DEALING, ['待支付', '#ff3a2f']],
  [Constants.CLOSED, ['已关闭', '#3db33d']],
  [Constants.DONE, ['已结算', '#f99902']],
])

/**
 * Returns text and color as one pair. ACCEPT without a pay state gives 挂账中, and ACCEPT with
 * DEALING gives 待支付.
 */
function getBillingStatus(state: Code, payState?: Code): TextAndColor {
  if (undecided.includes(state)) return approvalState(state)
  // Stops states that are neither undecided nor accepted. Without it, an unlisted state with no
  // pay state would read 挂账中.
  if (state !== Constants.ACCEPT) return unknownState
  // Has to come before the lookup: settlements has no entry for an empty pay state, which would
  // end as unknownState.
  if (isEmptyString(payState)) return ['挂账中', Color.themeColor]
  return settlements.get(payState) ?? unknownState
}

export const billingTexts = {
  getBillingStatus,
  // Gives null for a kind that is not among the flags, such as PURCHASE_DAILY, although
  // getBillingType has a text for it.
  getBillingDetailFlag: (value: Code) => billingDetailFlags.find((flag) => flag.value === value) ?? null,
  getBillingType: codeText({
    [Constants.Billing_Detail_Type_SUB_CONTR]: '专业分包结算',
    [Constants.Billing_Detail_Type_LABOR_FIXED]: '定额人工结算',
    [Constants.Billing_Detail_Type_LABOR_RAND]: '零星人工结算',
    [Constants.Billing_Detail_Type_MATERIAL_FIXED]: '大宗材料采购',
    [Constants.Billing_Detail_Type_MATERIAL_RAND]: '零星材料采购',
    [Constants.Billing_Detail_Type_PURCHASE_DAILY]: '日常采购',
    [Constants.Billing_Detail_Type_TRIP_ORDER]: '差旅订单',
    [Constants.Billing_Detail_Type_MALL_ORDER]: '商城订单',
    [Constants.Billing_Detail_Type_EXPENSE]: '其他消费记录',
    [Constants.Billing_Detail_Type_NONE]: '无明细',
  }),
}
