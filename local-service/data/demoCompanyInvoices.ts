/*
 * Builds the invoices that the company holds as its own, the received ones first and the issued
 * ones after them. A received one starts from faceOf, which the personal folders use too, and
 * later spreads replace parts of that face. An issued one is written out here in full, with the
 * company as seller. Both take their filing data from one helper, and all variation hangs on the
 * place in the list, so moving a place moves its special traits as well.
 */
import type { New } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { someone } from '../people'
import { faceOf } from './demoInvoices'
import type { Invoice } from './invoices'

const types = [
  'DEDICATED',
  'GENERAL',
  'TRAIN',
  'ROLL',
  'TAXI',
  'DEDICATED',
  'AIR',
  'QUOTA',
  'PRINTED',
  'PASSENGERCAR',
  'ROADFEE',
  'OTHER',
  'VEHICLE',
  'SECONDHANDCAR',
]
const states = ['NORMAL', 'NORMAL', 'NORMAL', 'INCONTROLLABLE', 'NORMAL', 'RED', 'ABANDONED', 'ABNORMAL'] as const
const sources = ['MANUAL', 'DISTINGUISH', 'OTHER']

/** Where some of the input invoices differ from the others, by their place. */
const special = (company: Company): Record<number, Partial<Invoice>> => ({
  0: { documents: attachments(company, '发票.png', '送货单.png', '现场照片.png') },
  1: { overlimit: true },
  4: { documents: [] },
  5: {
    items: [
      {
        name: '*黑色金属冶炼压延品*热轧带肋钢筋',
        spec: 'HRB400E Φ25',
        unit: '吨',
        quantity: 2890,
        price: 3939.22,
        totalPrice: 11_384_336.73,
        taxRate: 13,
        taxPrice: 1_479_963.77,
      },
    ],
    remark:
      '一标段主体结构钢材，按月结算，发票与送货单、过磅单、验收单一并交财务部存档；差额部分在下月进度款中一并调整，不另行开票。',
  },
  14: { seller: '', sellerTin: '', sellerExtra: '', sellerAccount: '' },
})
/**
 * Has to agree with the items that special gives to place 5: 11,384,336.73 net and 1,479,963.77
 * tax add up to 12,864,300.50.
 */
const large: Record<number, number> = { 5: 12_864_300.5 }
const usedParts: Record<number, number> = { 0: 0.5, 3: 1, 9: 1 }

const customers = [
  ['杭州滨江城市建设投资有限公司', '91330108MA2AX3C81B'],
  ['浙江广川房地产开发有限公司', '91330100MA27Y5K66E'],
  ['宁波东部新城开发建设指挥部下属市政基础设施与综合管廊工程建设管理有限责任公司', '91330201MA2GR4F07K'],
] as const

/** The invoices that finance staff have recorded: those that the company got, and those that it issued. */
export function demoCompanyInvoices(company: Company): New<Invoice>[] {
  const { id: creatorId, name: creator } = someone(company, 'FINANCE')
  // Recording follows one day after the bill: place 3 is billed 8 days ago and recorded 7 days
  // ago.
  const filed = (index: number) => ({
    creator,
    creatorId,
    isCompanys: true,
    billDate: daysAgo(index * 2 + 2, '00:00'),
    createTime: daysAgo(index * 2 + 1, '10:20'),
    documents: attachments(company, '发票.png'),
  })
  const received = many(23, (index): New<Invoice> => {
    // Serials 200 to 222 keep these numbers apart from the personal folders, whose serials end at
    // 4 * 23 + 22 = 114. Where large has no entry, undefined is passed and faceOf falls back to
    // its usual total.
    const face = faceOf(company, pick(types, index), 200 + index, creator, large[index])
    // The order of the spreads matters: filed replaces the billDate of the face, and special then
    // replaces documents, items or seller fields.
    return {
      ...face,
      ...filed(index),
      ...special(company)[index],
      source: pick(sources, index),
      invoiceStatus: pick(states, index),
      usedBefore: Math.round(face.total * (usedParts[index] ?? 0) * 100) / 100,
    }
  })
  const issued = many(10, (index): New<Invoice> => {
    const total = amount(index, 20_000, 900_000)
    const net = Math.round((total / 1.09) * 100) / 100
    // Taken as a difference, not as 9 percent, so that both parts add up to the total to the cent:
    // 109,000 gives 100,000 and 9,000.
    const tax = Math.round((total - net) * 100) / 100
    const [buyer, buyerTin] = pick(customers, index)
    return {
      ...filed(index),
      type: index % 3 ? 'GENERAL' : 'DEDICATED',
      property: 'OUT',
      invoiceStatus: 'NORMAL',
      code: `33002401${10 + index}`,
      number: String(61_220_410 + index * 10),
      source: index ? 'MANUAL' : 'FINANCE',
      checkCode: `741802553910264870${30 + index}`,
      amount: net,
      taxAmount: tax,
      taxRate: 9,
      total,
      buyer: index === 4 ? '' : buyer,
      buyerTin,
      buyerExtra: '杭州市滨江区江南大道588号 0571-87001200',
      buyerAccount: '中国银行杭州滨江支行 364858351200',
      seller: company.fullName,
      sellerTin: taxNumberOf(company),
      sellerExtra: '杭州市西湖区文三路259号 0571-88100200',
      sellerAccount: '中国工商银行杭州高新支行 1202026219900100377',
      items: [
        {
          name: '*建筑服务*工程款',
          unit: '项',
          quantity: 1,
          price: net,
          totalPrice: net,
          taxRate: 9,
          taxPrice: tax,
        },
      ],
    }
  })
  return [...received, ...issued]
}
