/*
 * Checks which message checkReceiptInfo gives when several rules are broken at once. Each case
 * starts from a complete receipt that passes, then empties its fields one after another, from the
 * last rule to the first. The newly emptied field then belongs to the earliest broken rule, so its
 * message must win over those of the fields emptied before.
 */
import { checkReceiptInfo } from './receiptCheck'
import type { ReceiptFace } from './receiptCheck'

const face = { code: '1234567890', number: '12345678', checkCode: '1'.repeat(20), total: '113', buyerTin: 'T' }
/**
 * Without a billingDate key the receipt is checked by the folder rules; entered and ticket have
 * that key, even where it is null, and so go to the approval rules.
 */
const folder: ReceiptFace = { ...face, billDate: 1, amount: 100, seller: 'S', sellerTin: 'T', buyer: 'B' }
const banks: ReceiptFace = { sellerExtra: 'E', sellerAccount: 'A', buyerExtra: 'E', buyerAccount: 'A' }
/** As the forms of the approval model fill it. */
const entered: ReceiptFace = { ...face, billingDate: 1, amount: null, seller: '', sellerTin: '', buyer: '' }
const ticket: ReceiptFace = { billingDate: null, useDate: 1, shiftNo: 'G1', seatRank: '二等座', person: 'P', total: 5 }

/** The fields that a type asks for, the last rule's first, each with the message of its rule. */
type Asked = Partial<Record<keyof ReceiptFace, string>>
const codes: Asked = { number: '发票号码必须为8位纯数字', code: '发票代码必须为10~12位数字和字母组合' }
const checkCode = '发票校验码必须为20位纯数字'
const amounts: Asked = { total: '价税合计不能为空', amount: '合计金额不能为空' }
/**
 * The order of the keys is the test: it mirrors the rules backwards, so the spreads must stay
 * where they are.
 */
const taxed: Asked = {
  sellerTin: '销售方税号为空',
  seller: '销售方名称为空',
  ...amounts,
  checkCode,
  billDate: '开票日期不能为空',
  ...codes,
}
const general: Asked = { buyerTin: '购买方税号为空', buyer: '购买方名称为空', ...taxed }
/**
 * Code stands before number here, the reverse of codes, because these types try the number first.
 */
const plain: Asked = { total: amounts.total, billDate: taxed.billDate, code: codes.code, number: codes.number }

test.each<[string, ReceiptFace, Asked]>([
  [
    'DEDICATED',
    { ...folder, ...banks },
    {
      buyerAccount: '购买方开户行及账号',
      buyerExtra: '购买方地址、电话为空',
      buyerTin: general.buyerTin,
      buyer: general.buyer,
      sellerAccount: '销售方开户行及账号为空',
      sellerExtra: '销售方地址、电话为空',
      ...taxed,
    },
  ],
  ['GENERAL', folder, general],
  ['ROLL', folder, general],
  ['QUOTA', folder, plain],
  ['PRINTED', folder, plain],
  ['OTHER', folder, plain],
  [
    'TAXI',
    { ...face, useDate: 1 },
    { total: '金额不能为空', useDate: '乘坐日期不能为空', code: codes.code, number: codes.number },
  ],
  [
    'TRAIN',
    ticket,
    {
      total: '金额不能为空',
      person: '出行人不能为空',
      useDate: '出行日期不能为空',
      seatRank: '座位等级不能为空',
      shiftNo: '车次不能为空',
    },
  ],
  ['AIR', ticket, { shiftNo: '航班号不能为空' }],
  ['ROADFEE', {}, {}],
  // Invoices of the approval model.
  [
    'GENERAL',
    entered,
    { total: amounts.total, buyerTin: general.buyerTin, checkCode, billingDate: taxed.billDate, ...codes },
  ],
  ['DEDICATED', { ...entered, checkCode: '' }, { total: amounts.total, billingDate: taxed.billDate }],
  ['QUOTA', entered, { total: amounts.total, billingDate: taxed.billDate }],
])('%s (case %#): the message is that of the first broken rule', (type, complete, asked) => {
  // A copy, since the loop empties fields and several cases share the same folder or entered.
  const receipt = { ...complete, type }
  expect(checkReceiptInfo(receipt)).toEqual([true, ''])
  for (const [field, message] of Object.entries(asked)) {
    // The field stays empty for the following rounds, which is what puts the rules in competition.
    Object.assign(receipt, { [field]: null })
    expect(checkReceiptInfo(receipt)).toEqual([false, message])
  }
})

test('a saved invoice is not asked for its check code', () => {
  // Two rules are broken: a check code of 19 digits, and a numeric amount of 0, which counts as
  // empty. With an id the first no longer applies and the amount's message appears; the text '0'
  // then passes.
  const short = { ...folder, type: 'GENERAL', checkCode: '1'.repeat(19), amount: 0 }
  expect(checkReceiptInfo(short)).toEqual([false, checkCode])
  expect(checkReceiptInfo({ ...short, id: 7 })).toEqual([false, '合计金额不能为空'])
  expect(checkReceiptInfo({ ...short, id: 7, amount: '0' })).toEqual([true, ''])
})
