/*
 * Turns approval states into a text and a color for the screen. Two tables hold the pairs: ofRuns
 * for the approval itself, and states, which starts from it and adds the states of an order. The
 * getters look a code up in one of them and fall back to unknownState, so an unlisted code gives
 * an empty text in grey and never throws.
 */
import { codeText } from '../codeText'
import type { Code } from '../codeText'
import { Color } from '../Color'
import { Constants } from '../Constants/Constants'

export type TextAndColor = readonly [text: string, color: string]
export const unknownState: TextAndColor = ['', '#929292']

const ofRuns = new Map<Code, TextAndColor>([
  [Constants.AUDIT, ['审批中', '#ff000f']],
  [Constants.ACCEPT, ['审批通过', Color.themeColor]],
  [Constants.REJECT, ['已驳回', '#3db33d']],
  [Constants.WITHDRAW, ['已撤回', '#f99902']],
  [Constants.NO_NEED_AUDIT, ['无需审批', '#58A400']],
  [Constants.TERMINATE, ['已终止', '#5ea0ff']],
])
/** Approval rows also show the state of the order behind them. */
const states = new Map<Code, TextAndColor>([
  ...ofRuns,
  [Constants.DEALING, ['待支付', '#ff000f']],
  [Constants.SUCCESS, ['已支付', Color.themeColor]],
  [Constants.CLOSED, ['已关闭', '#5ea0ff']],
])
/**
 * Returns the whole pair, for callers that need text and color from one lookup. A state listed in
 * states alone, such as DEALING, needs this function, as runStateText does not look there.
 */
export const approvalState = (state: Code) => states.get(state) ?? unknownState

/** Of an approval alone. */
export const runStateText = (state: Code) => (ofRuns.get(state) ?? unknownState)[0]

export const approvalTexts = {
  getApprovalStatusValue: (state: Code) => approvalState(state)[0],
  getApprovalStatusColor: (state: Code) => approvalState(state)[1],
  getApprovalType: codeText({
    [Constants.Progress_Business_Pay]: '业务付款流程',
    [Constants.Progress_Purchase_Pay]: '采购付款流程',
    [Constants.Progress_Purchase_Plan]: '采购预算流程',
    [Constants.Progress_Contract_Pay]: '合同付款流程',
    [Constants.Progress_Contract_Plan]: '合同预算流程',
    [Constants.Progress_Contract_New]: '合同流程',
    [Constants.Progress_Receipt]: '发票流程',
    [Constants.Progress_COMMON]: '行政审批',
    [Constants.Progress_STAMP]: '请章审批',
    [Constants.Progress_BILLING]: '挂账审批',
  }),
}
