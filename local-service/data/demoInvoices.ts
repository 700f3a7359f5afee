/*
 * Makes invoice faces from a type and a serial, fills the folders of the first five employees with
 * them, and ties some of those invoices to entries of agreed documents. The folders form one flat
 * list of 23 invoices per person, and demoUses finds an invoice again by person * 23 + index. The
 * size of a folder and the order of that list are therefore shared knowledge: a change in one
 * place has to be made in the other.
 */
import type { New } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { employees } from '../people'
import { standOf } from '../runs'
import { instances } from './instances'
import type { InvoiceFace } from './invoiceFaces'
import type { Invoice, InvoiceUse } from './invoices'

const sellers = [
  ['杭州盛达五金机电有限公司', '杭州市拱墅区石祥路59号 0571-88091234', '中国建设银行杭州城北支行 33001616735053012345'],
  ['杭州优采办公用品有限公司', '杭州市西湖区文三路398号 0571-85023366', '招商银行杭州文三支行 571905432110808'],
  [
    '浙江省长三角一体化示范区绿色建筑新型装配式材料与节能门窗幕墙工程技术服务集团股份有限公司杭州分公司',
    '浙江省杭州市余杭区仓前街道文一西路1218号海创科技园3号楼12层1201室 0571-26880099',
    '中国农业银行股份有限公司杭州未来科技城支行营业部 19045301040012345',
  ],
] as const

const journeys = {
  TRAIN: ['G1403', '二等座', '杭州东', '南京南'],
  AIR: ['CA1710', '经济舱', '杭州萧山', '北京首都'],
  PASSENGERCAR: ['', '', '杭州客运中心站', '桐庐'],
  ROADFEE: ['', '', '杭州北', '湖州南'],
} as const

const types = [
  'DEDICATED',
  'GENERAL',
  'TAXI',
  'TRAIN',
  'ROLL',
  'QUOTA',
  'AIR',
  'PRINTED',
  'PASSENGERCAR',
  'ROADFEE',
  'OTHER',
]
const sources = ['DISTINGUISH', 'MANUAL', 'WECHAT_CARD', 'ALIPAY_CARD', 'FINANCE', 'OTHER']
const troubles = ['INCONTROLLABLE', 'RED', 'ABANDONED', 'ABNORMAL'] as const

/**
 * Decides in faceOf whether an invoice gets a tax split, seller, buyer and items, or ends as a
 * plain ticket, and also which range its usual total comes from.
 */
export const isVat = (type: string) => ['DEDICATED', 'GENERAL', 'ROLL'].includes(type)

const usualTotal = (type: string, serial: number) =>
  isVat(type) ? amount(serial, 60, 9000) : amount(serial, 12, type === 'AIR' ? 2400 : 480)

export function faceOf(
  company: Company,
  type: string,
  serial: number,
  person: string,
  total = usualTotal(type, serial),
): InvoiceFace {
  // In the personal folders serial % 23 is the index again, so the bill is dated index + 2 days
  // ago, one day before the invoice is recorded.
  const face = { type, property: 'IN', total, billDate: daysAgo((serial % 23) + 2, '00:00') }
  const [shiftNo, seatRank, fromAddr, toAddr] = journeys[type as keyof typeof journeys] ?? []
  const number = String(40_310_570 + serial * 10)
  // A journey with a shiftNo ends here, so TRAIN and AIR invoices carry no code and no tax split.
  if (shiftNo) return { ...face, number, person, shiftNo, seatRank, fromAddr, toAddr }
  // Adding 10,000 and cutting the first digit pads the serial to four places: 214 becomes 0214 and
  // the code 033002402141. This holds for serials below 10,000.
  const ticket = {
    ...face,
    number,
    code: `0330024${String(10_000 + serial).slice(1)}1`,
    person: fromAddr && person,
    fromAddr,
    toAddr,
  }
  if (!isVat(type)) return ticket
  const [seller, sellerExtra, sellerAccount] = pick(sellers, serial)
  const net = Math.round((total / 1.13) * 100) / 100
  // The rest after rounding the net, so that the two parts always make up the total: 1,130 splits
  // into 1,000 and 130.
  const tax = Math.round((total - net) * 100) / 100
  return {
    ...ticket,
    checkCode: `561702448190362750${10 + (serial % 90)}`,
    amount: net,
    taxAmount: tax,
    taxRate: 13,
    seller,
    sellerExtra,
    sellerAccount,
    sellerTin: `91330100MA2CD${1000 + serial}X`,
    buyer: company.fullName,
    buyerTin: taxNumberOf(company),
    items: [
      { name: '*金属制品*五金配件', unit: '批', quantity: 1, price: net, totalPrice: net, taxRate: 13, taxPrice: tax },
    ],
  }
}

/** Of the 23 invoices of a person one comes to more than the others, and one has no picture. */
const large: Record<number, number> = { 11: 1_286_400.5 }
const withoutPicture = 4
/** What was used of some before the demo data begins. */
const usedParts: Record<number, number> = { 1: 0.5, 7: 1, 13: 0.25, 18: 1 }

/** The folders of the people who sign in to the demo data. */
export const demoInvoices = (company: Company): New<Invoice>[] =>
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id: creatorId, name: creator }, person) =>
      many(23, (index) => {
        // The serial runs on from person to person, which keeps numbers and codes distinct between
        // folders. An index missing in large passes undefined, and the default total applies.
        const face = faceOf(company, pick(types, index), person * 23 + index, creator, large[index])
        // Indexes 4, 9, 14 and 19 map to troubles 0 to 3, so each folder shows every trouble once.
        return {
          ...face,
          source: pick(sources, index),
          creator,
          creatorId,
          invoiceStatus: index % 5 === 4 ? pick(troubles, (index - 4) / 5) : ('NORMAL' as const),
          createTime: daysAgo(index + 1, '16:10'),
          documents: index === withoutPicture ? [] : attachments(company, '发票.png'),
          usedBefore: Math.round(face.total * (usedParts[index] ?? 0) * 100) / 100,
        }
      }),
    )

/** Which invoices of each folder are held by a document, and which part of them. */
const heldParts: Record<number, number>[] = [
  { 2: 1, 8: 0.5 },
  { 2: 1, 8: 0.5 },
  { 2: 1, 8: 0.5 },
  { 2: 1, 8: 0.5, 12: 1 },
  { 2: 1, 8: 0.5, 12: 1 },
]

/** Invoices that were handed in for agreed documents. The last one was rejected before. */
export function demoUses(company: Company, invoices: readonly Invoice[]): New<InvoiceUse>[] {
  // One flat list of entries, each with its sheet, because a use has to name both.
  const open = instances
    .rows(company)
    .filter((sheet) => standOf(company, sheet.id) === 'used')
    .flatMap((sheet) => sheet.items.map((entry) => ({ sheet, entry })))
  const uses = heldParts.flatMap((parts, person) =>
    Object.entries(parts).flatMap(([index, part]) => {
      // Index 8 of the third person is at 2 * 23 + 8 = 54.
      const invoice = invoices[person * 23 + Number(index)]
      // A whole invoice keeps its cents, while a part is rounded down to a whole amount: half of
      // 553.5 is 276.
      const wanted = part === 1 ? (invoice?.total ?? 0) : Math.floor((invoice?.total ?? 0) * part)
      // The first entry with more than ten times the wanted amount still unverified is taken, so
      // 276 needs over 2,760. Without such an entry the invoice gets no use.
      const target = open.find(({ entry }) => entry.amount - (entry.verifiedAmount ?? 0) > wanted * 10)
      if (!invoice || !target) return []
      const { sheet, entry } = target
      return {
        invoiceId: invoice.id,
        sheetId: sheet.id,
        sheetItemId: entry.id,
        amount: wanted,
        status: 'DEALING' as const,
      }
    }),
  )
  const last = uses.at(-1)
  // The last use stays in the list and is followed by a rejected copy of itself. Without any use
  // the result is empty.
  return last ? [...uses, { ...last, status: 'REJECT' }] : []
}
