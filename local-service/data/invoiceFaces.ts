import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { daysAgo } from '../demo'

export interface GoodsLine {
  name: string
  spec?: string
  unit?: string
  quantity?: number
  price?: number
  totalPrice: number
  taxRate?: number
  taxPrice?: number
}

/** What can be read on the photo of an invoice. */
export interface InvoiceFace {
  type: string
  property?: string
  code?: string
  number: string
  checkCode?: string
  billDate?: number
  amount?: number
  /** A percentage, on the goods lines too. */
  taxRate?: number
  taxAmount?: number
  total: number
  buyer?: string
  buyerTin?: string
  buyerExtra?: string
  buyerAccount?: string
  seller?: string
  sellerTin?: string
  sellerExtra?: string
  sellerAccount?: string
  items?: GoodsLine[]
  person?: string
  shiftNo?: string
  seatRank?: string
  fromAddr?: string
  toAddr?: string
}

interface Told {
  type?: string
  code?: string
  number?: string
  shiftNo?: string
  fromAddr?: string
  toAddr?: string
  person?: string
  total?: unknown
  /** The day is called so in one model, and like the next two in the other. */
  billDate?: unknown
  useDate?: unknown
  billingDate?: unknown
}

/** People type "g 7328" for what a photo tells as "G7328". */
const plain = (text: unknown) =>
  String(text ?? '')
    .replace(/\s/g, '')
    .toUpperCase()

/** Tells apart what bears no number: mostly tickets that were typed in by hand. */
function journeyOf({ type, code, number, shiftNo, fromAddr, toAddr, person, total, ...days }: Told) {
  const day = Number(days.useDate || days.billingDate || days.billDate)
  const journey = shiftNo ? [shiftNo] : [type, code, number, fromAddr, toAddr]
  return [...[...journey, person].map(plain), Number(total), new Date(day).toDateString()].join()
}

/**
 * Whether both are one invoice, however it came in: its code and number are nobody else's, whatever its type is taken
 * for. Several people pass one toll gate on a day, and what they get names nobody: `isOfOne` says that one has both.
 */
export const isSameInvoice = (one: Told, other: Told, isOfOne = true) =>
  one.number && other.number
    ? plain(one.number) === plain(other.number) && plain(one.code) === plain(other.code)
    : journeyOf(one) === journeyOf(other) && !!(isOfOne || one.shiftNo || one.person)

/** Why an invoice is refused that is there already. One without a number may only look the same. */
export const refusalOf = ({ number, shiftNo }: Told, reason: string) =>
  reason && !number && !shiftNo ? `${reason}，非同一张请填写发票号码` : reason

/** How messages call an invoice. Of a ticket the pages show the train or the flight, not its number. */
export const numberOf = ({ number, shiftNo }: Told) => shiftNo || number || ''

/** Sample invoices that photos are taken for, one of each common kind. */
export const invoiceFaces = (company: Company): InvoiceFace[] => {
  const buyer = { buyer: company.fullName, buyerTin: taxNumberOf(company) }
  return [
    {
      type: 'DEDICATED',
      code: '3300231130',
      number: '08154627',
      checkCode: '68254117903526481075',
      billDate: daysAgo(6, '00:00'),
      amount: 10_000,
      taxRate: 13,
      taxAmount: 1300,
      total: 11_300,
      ...buyer,
      seller: '杭州正元建材有限公司',
      sellerTin: '91330104MA27X1P57U',
      property: 'IN',
      sellerExtra: '杭州市上城区秋涛北路72号 0571-86021188',
      sellerAccount: '中国工商银行杭州秋涛支行 1202020109900123456',
      items: [
        {
          name: '*水泥*P.O42.5水泥',
          spec: '散装',
          unit: '吨',
          quantity: 25,
          price: 400,
          totalPrice: 10_000,
          taxRate: 13,
          taxPrice: 1300,
        },
      ],
    },
    {
      type: 'TRAIN',
      number: 'Z65K018842',
      billDate: daysAgo(3, '00:00'),
      total: 73,
      property: 'IN',
      person: '周子昂',
      shiftNo: 'G7328',
      seatRank: '二等座',
      fromAddr: '杭州东',
      toAddr: '上海虹桥',
    },
    {
      type: 'TAXI',
      code: '133012070113',
      number: '47251936',
      billDate: daysAgo(2, '00:00'),
      total: 38,
      property: 'IN',
    },
    // Bears no date.
    { type: 'QUOTA', code: '133011971104', number: '02685517', total: 50 },
  ]
}
