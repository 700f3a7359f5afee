import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { employees } from '../people'

/** An expense that somebody noted for themselves, to be paid back later. */
export interface FeeDiary {
  id: number
  creatorId: number
  title: string
  amount: number
  day: number
  remark: string
  quantity?: string
  unit?: string
  price?: number
  brand?: string
  supplier?: string
  /** The payment or the claim that has taken it. */
  dealingId?: number
  expenseId?: number
}

const spent = ['签字笔与笔记本', '项目部午餐', '停车费', '快递费', '打印装订费', '工地急救药品', '五金配件'] as const

/** Records of the employee that stand out among the others, by their place. */
const special: Record<number, Partial<FeeDiary>> = {
  6: {
    title: '激光测距仪',
    amount: 798,
    quantity: '2',
    unit: '台',
    price: 399,
    brand: '优测',
    supplier: '杭州优采办公用品有限公司',
    remark: '第二项目部放线用',
  },
  8: { title: '第一项目部三号楼地下室临时排水与夜间照明抢修用零星材料、租赁发电机燃油以及值班人员夜宵餐费合计' },
  9: { title: '塔吊租赁垫付款', amount: 1_286_400.5 },
}

export const feeDiaries = collection<FeeDiary>('feeDiary', (company) =>
  // The people who sign in to the demo data; the owner notes nothing.
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id, type }, person) =>
      many(type === 'BOSS' ? 0 : 14, (index) => ({
        creatorId: id,
        title: pick(spent, index + person),
        amount: amount(index + person, 8, 900),
        day: daysAgo(index * 2, '00:00'),
        remark: index % 3 ? '' : '已拍照留存发票，月底前一并报销',
        ...(type === 'EMPLOYEE' && person === 2 && special[index]),
      })),
    ),
)
