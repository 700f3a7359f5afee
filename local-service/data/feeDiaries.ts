import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { newId } from '../memory'
import { employees } from '../people'

/** An expense that somebody noted for themselves, to be paid back later. */
interface FeeDiary {
  id: number
  creatorId: number
  title: string
  amount: number
  day: number
  remark: string
  /** The payment or the claim that has taken it. */
  dealingId?: number
  expenseId?: number
}

const spent = ['签字笔与笔记本', '项目部午餐', '停车费', '快递费', '打印装订费', '工地急救药品', '五金配件'] as const

export const feeDiaries = collection<FeeDiary>('feeDiary', (company) =>
  // The people who sign in to the demo data.
  employees
    .rows(company)
    .slice(0, 5)
    .flatMap(({ id }, person) =>
      many(14, (index) => ({
        ...{ creatorId: id, title: pick(spent, index + person), amount: amount(index + person, 8, 900) },
        ...{ day: daysAgo(index * 2, '00:00'), remark: index % 3 ? '' : '已拍照留存发票，月底前一并报销' },
        ...(index === 3 && { dealingId: newId() }),
        ...(index === 5 && { expenseId: newId() }),
      })),
    ),
)
