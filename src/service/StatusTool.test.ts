/*
 * Pins the texts and colours that `StatusTool` gives for the service's codes, above all for codes
 * that are missing or unknown. An unknown state gives an empty text and grey, so a screen can show
 * the result without a check of its own.
 */
import { Color } from './Color'
import { StatusTool } from './StatusTool'

test('an order is worded by its direction', () => {
  // Only `PAY` is worded as paying; `BOTH` and a missing direction fall to the receiving text.
  const words = ['PAY', 'GAIN', 'BOTH', undefined].map((way) => StatusTool.getOrderStatus('DEALING', way))
  expect(words).toEqual(['待付款', '待收款', '待收款', '待收款'])
  expect(StatusTool.getOrderStatus('PAYING', 'PAY')).toBe('支付中')
  expect(StatusTool.getOrderStatus('OTHER', 'PAY')).toBe('')
})

test('an unknown approval state is grey and says nothing', () => {
  expect([StatusTool.getApprovalStatusValue(null), StatusTool.getApprovalStatusColor(null)]).toEqual(['', '#929292'])
  expect(StatusTool.getApprovalStatusColor('REJECT')).toBe('#3db33d')
})

// The pay state counts only for accepted bills here, and a blank one equals a missing one.
test.each([
  ['AUDIT', 'DONE', '审批中', '#ff000f'],
  ['ACCEPT', undefined, '挂账中', Color.themeColor],
  ['ACCEPT', ' ', '挂账中', Color.themeColor],
  ['ACCEPT', 'DEALING', '待支付', '#ff3a2f'],
  ['ACCEPT', 'CLOSED', '已关闭', '#3db33d'],
  ['ACCEPT', 'DONE', '已结算', '#f99902'],
  ['ACCEPT', 'SUCCESS', '', '#929292'],
  ['WITHDRAW', undefined, '已撤回', '#f99902'],
  ['DEALING', undefined, '', '#929292'],
])('a bill that is %s and %s shows %s', (state, payState, ...shown) => {
  // `shown` gathers the last two columns, so text and colour are compared as one pair.
  expect(StatusTool.getBillingStatus(state, payState)).toEqual(shown)
})

test('types', () => {
  expect(StatusTool.getBillingDetailFlag('LABOR_RAND')).toEqual({
    name: '零星人工',
    value: 'LABOR_RAND',
    feeType: 'CHARGE_UP_LABOR_RAND',
  })
  // A type may have a text and still no detail flag.
  expect(StatusTool.getBillingDetailFlag('PURCHASE_DAILY')).toBeNull()
  expect(StatusTool.getBillingType('PURCHASE_DAILY')).toBe('日常采购')
  expect(StatusTool.getInvoiceType('PASSENGERCAR')).toBe('客运发票')
  expect(StatusTool.getInvoiceType('VANSCAR')).toBe('')
  expect(StatusTool.getApprovalType('AUDIT_EXPENSE')).toBe('')
})
