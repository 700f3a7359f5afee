import { collection } from '../collections'
import { daysAgo, many, pick } from '../demo'
import type { Call } from '../caller'
import { publicAddress } from '../files'
import { newId } from '../memory'
import { employees } from '../people'
import type { PayeeAccount } from './payeeAccounts'

type Account = Pick<PayeeAccount, 'accountName' | 'accountType' | 'accountNo'> &
  Record<'bank' | 'subBranch' | 'province' | 'city', string>

export interface ShopOrder {
  id: number
  creatorId: number
  orderId: string
  title: string
  total: number
  /** "1": waits to be paid. */
  status: string
  mstatusDesc: string
  remark: string
  orderTime: number
  /** The payment that was made for it. */
  dealingId?: number
  expenseId?: number
  /** `cover` is the storage key of a public picture. */
  products: { id: number; name: string; cover: string; price: number; quantity: number; unit: string }[]
  /** The account to which it is paid; some shops name none. */
  account?: Account
}

const goods = [
  ['得力 A4 复印纸 70g 500张/包', 24.9, '包'],
  ['反光背心 工地施工安全马甲', 16.5, '件'],
  ['LED 投光灯 200W 户外防水 工地照明灯 带支架与五米电源线', 268, '台'],
  ['防尘口罩 KN95', 1.8, '只'],
] as const

const shops: (Account | undefined)[] = [
  {
    ...{ accountName: '杭州优采办公用品有限公司', accountType: 'BANK', accountNo: '6222021202019988776' },
    ...{ bank: '中国工商银行', subBranch: '中国工商银行杭州城西支行', province: '浙江省', city: '杭州市' },
  },
  {
    ...{ accountName: '安途劳保旗舰店', accountType: 'ALIPAY', accountNo: 'pay@antu.example' },
    ...{ bank: '', subBranch: '', province: '', city: '' },
  },
  undefined,
]

export const shopOrders = collection<ShopOrder>('shopOrder', (company) =>
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id }, person) =>
      many(6, (index) => {
        const [name, price, unit] = pick(goods, index)
        const quantity = 10 * (index + 1)
        const used = index === 3
        return {
          ...{ creatorId: id, orderId: `SC${20_260_100 + person * 10 + index}`, title: name },
          ...{ total: Math.round(price * quantity * 100) / 100, status: used ? '2' : '1' },
          ...{ mstatusDesc: used ? '已发货' : '待付款', remark: index % 2 ? '' : '送到第一项目部材料库' },
          ...{ orderTime: daysAgo(index * 3 + 1, '15:06'), ...(used && { dealingId: newId() }) },
          products: [{ id: newId(), name, cover: 'type-package.png', price, quantity, unit }],
          account: pick(shops, index),
        }
      }),
    ),
)

/** The order as clients read it. */
export const withPictures = <Order extends ShopOrder>(order: Order, call: Call) => ({
  ...order,
  products: order.products.map((product) => ({ ...product, cover: publicAddress(call, product.cover) })),
})
