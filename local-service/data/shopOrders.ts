import type { Call } from '../caller'
import { collection } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { daysAgo, many, pick } from '../demo'
import { publicAddress } from '../files'
import { newId } from '../memory'
import { orderOf, paidItems } from '../orders'
import { employees } from '../people'
import { entryWith, holderOf } from './holders'
import type { PayeeAccount } from './payeeAccounts'

type Account = Pick<PayeeAccount, 'accountName' | 'accountType' | 'accountNo'> &
  Record<'bank' | 'subBranch' | 'province' | 'city', string>

export interface ShopOrder {
  id: number
  creatorId: number
  orderId: string
  title: string
  total: number
  isCancelled?: boolean
  remark: string
  orderTime: number
  expectDate: number | null
  /** To whom it goes and for whom its invoice is made out, as it was when the order was placed. */
  receiver: string
  receivePhone: string
  receiveAddress: string
  invoiceTitle: string
  invoiceTaxNo: string
  invoiceBank: string
  invoiceAccountNo: string
  invoicePhone: string
  invoiceAddress: string
  /** The payment that was made for it. */
  dealingId?: number
  expenseId?: number
  /** `cover` is the storage key of a public picture. */
  products: { id: number; name: string; cover: string; price: number; quantity: number; unit: string }[]
  /** The account to which it is paid; some shops name none. */
  account?: Account
}

const goods = [
  ['得力 A4 复印纸 70g 500张/包', 24.9, '包', 'paper'],
  ['反光背心 工地施工安全马甲', 16.5, '件', 'helmet'],
  ['LED 投光灯 200W 户外防水 工地照明灯 带支架与五米电源线', 268, '台', 'lamp'],
  ['防尘口罩 KN95', 1.8, '只', 'gloves'],
] as const

const shops: (Account | undefined)[] = [
  {
    accountName: '杭州优采办公用品有限公司',
    accountType: 'BANK',
    accountNo: '6222021202019988776',
    bank: '中国工商银行',
    subBranch: '中国工商银行杭州城西支行',
    province: '浙江省',
    city: '杭州市',
  },
  {
    accountName: '安途劳保旗舰店',
    accountType: 'ALIPAY',
    accountNo: 'pay@antu.example',
    bank: '',
    subBranch: '',
    province: '',
    city: '',
  },
  undefined,
]

/** Whoever sells what is ordered in the app. */
export const [ownShop] = shops

export const shopOrders = collection<ShopOrder>('shopOrder', (company) =>
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id, name: receiver, phone: receivePhone }, person) =>
      many(6, (index) => {
        const [name, price, unit, picture] = pick(goods, index)
        const quantity = 10 * (index + 1)
        return {
          creatorId: id,
          orderId: `SC${20_260_100 + person * 10 + index}`,
          title: name,
          total: Math.round(price * quantity * 100) / 100,
          remark: index % 2 ? '' : '送到第一项目部材料库',
          orderTime: daysAgo(index * 3 + 1, '15:06'),
          expectDate: daysAgo(index * 3 - 6, '00:00'),
          receiver,
          receivePhone,
          receiveAddress: '浙江省杭州市余杭区文一西路 998 号第一项目部',
          invoiceTitle: company.fullName,
          invoiceTaxNo: taxNumberOf(company),
          invoiceBank: '中国工商银行杭州城西支行',
          invoiceAccountNo: '1202021109900123456',
          invoicePhone: receivePhone,
          invoiceAddress: '浙江省杭州市余杭区文一西路 998 号',
          products: [{ id: newId(), name, cover: `goods-${picture}.png`, price, quantity, unit }],
          account: pick(shops, index),
        }
      }),
    ),
)

/** It is sent once its own entry is paid. A payment has a single one, with the payment's id. */
export function isShipped(company: Company, { id, dealingId = 0 }: Pick<ShopOrder, 'id' | 'dealingId'>) {
  const order = orderOf(company, dealingId)
  return !!order && paidItems(company, order).has(entryWith(company, dealingId, id)?.id ?? dealingId)
}

/** The order as clients read it: lists and details have names of their own for the same. */
export function shownOrder({ isCancelled, dealingId, ...order }: ShopOrder, call: Call) {
  const { company } = call
  const [status, mstatusDesc] = isCancelled
    ? ['9', '已取消']
    : isShipped(company, { id: order.id, dealingId })
      ? ['2', '已发货']
      : ['1', '待付款']
  return {
    ...order,
    status,
    mstatus: status,
    mstatusDesc,
    createTime: order.orderTime,
    dealingId: holderOf(company, dealingId, order.id),
    products: order.products.map((product) => ({ ...product, cover: publicAddress(call, product.cover) })),
  }
}
