import type { Id } from './ApiReply'
import { Constants } from './Constants/Constants'
import { checks, isEmptyString } from './tool/checks'

type Text = string | null
type Time = number | '' | null
type Amount = number | string | null

/**
 * What the check reads of an invoice. Invoices of the receipt folder keep their date in `billDate`; those of the
 * approval model keep it in `billingDate` and have no addresses, banks or net amount to fill in.
 */
export interface ReceiptFace {
  type?: Text
  id?: Id | null
  code?: Text
  number?: Text
  billDate?: Time
  billingDate?: Time
  useDate?: Time
  checkCode?: Text
  amount?: Amount
  total?: Amount
  seller?: Text
  sellerTin?: Text
  sellerExtra?: Text
  sellerAccount?: Text
  buyer?: Text
  buyerTin?: Text
  buyerExtra?: Text
  buyerAccount?: Text
  shiftNo?: Text
  seatRank?: Text
  person?: Text
}

interface Rule {
  breaks(receipt: ReceiptFace): boolean
  message: string
}
const needs = (field: keyof ReceiptFace, message: string): Rule => ({
  breaks: (receipt) => isEmptyString(receipt[field]),
  message,
})

const code: Rule = { breaks: (receipt) => checks.isRecepitCode(receipt.code), message: Constants.Error_RecepitCode }
const number: Rule = {
  breaks: (receipt) => checks.isRecepitNum(receipt.number),
  message: Constants.Error_RecepitNumber,
}
/** The check code is not kept with a saved invoice. */
const checkCode: Rule = {
  breaks: (receipt) => !receipt.id && checks.isRecepitCheckCode(receipt.checkCode),
  message: Constants.Error_RecepitCheckCode,
}
const issued: Rule = { breaks: (receipt) => !receipt.billDate && !receipt.billingDate, message: '开票日期不能为空' }
const travelled = (message: string): Rule => ({
  breaks: (receipt) => !receipt.useDate && !receipt.billDate && !receipt.billingDate,
  message,
})

const amount = needs('amount', '合计金额不能为空')
const total = needs('total', '价税合计不能为空')
const fare = needs('total', '金额不能为空')
const buyer = needs('buyer', '购买方名称为空')
const buyerTin = needs('buyerTin', '购买方税号为空')
const sellers = [needs('seller', '销售方名称为空'), needs('sellerTin', '销售方税号为空')]

const journey = (shift: string) => [
  needs('shiftNo', shift),
  needs('seatRank', '座位等级不能为空'),
  travelled('出行日期不能为空'),
  needs('person', '出行人不能为空'),
  fare,
]
const face = [code, number, issued, checkCode, amount, total, ...sellers]
const general = [...face, buyer, buyerTin]
const plain = [number, code, issued, total]

/** The rules of each type in the order in which they are tried. Any other type passes. */
const folderRules = new Map<string, Rule[]>([
  [
    Constants.Invoice_Type_DEDICATED,
    [
      ...face,
      needs('sellerExtra', '销售方地址、电话为空'),
      needs('sellerAccount', '销售方开户行及账号为空'),
      buyer,
      buyerTin,
      needs('buyerExtra', '购买方地址、电话为空'),
      needs('buyerAccount', '购买方开户行及账号'),
    ],
  ],
  [Constants.Invoice_Type_GENERAL, general],
  [Constants.Invoice_Type_ROLL, general],
  [Constants.Invoice_Type_TAXI, [number, code, travelled('乘坐日期不能为空'), fare]],
  [Constants.Invoice_Type_TRAIN, journey('车次不能为空')],
  [Constants.Invoice_Type_AIR, journey('航班号不能为空')],
  [Constants.Invoice_Type_QUOTA, plain],
  [Constants.Invoice_Type_PRINTED, plain],
  [Constants.Invoice_Type_OTHER, plain],
])

const entered = [code, number, issued, checkCode, buyerTin, total]
const approvalRules = new Map(folderRules)
  .set(Constants.Invoice_Type_DEDICATED, [code, number, issued, buyerTin, total])
  .set(Constants.Invoice_Type_GENERAL, entered)
  .set(Constants.Invoice_Type_ROLL, entered)

/** Whether the face of the invoice may be submitted, and if not, the message of the first rule that it breaks. */
export function checkReceiptInfo(receipt: ReceiptFace): [valid: boolean, message: string] {
  const rules = 'billingDate' in receipt ? approvalRules : folderRules
  const broken = rules.get(receipt.type ?? '')?.find((rule) => rule.breaks(receipt))
  return [!broken, broken?.message ?? '']
}
