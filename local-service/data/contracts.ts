import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { newId } from '../memory'
import { projects } from './projects'

/** A payment or receipt condition of a contract. */
interface ContractPlan {
  id: number
  title: string
  amount: number
}

export interface Contract {
  id: number
  name: string
  shortName: string
  /** Whether money goes out or comes in by it. */
  type: 'PAY' | 'GAIN'
  projId: number
  amount: number
  plans: ContractPlan[]
  /** The name of its category. */
  label: string
  status: 'AUDIT' | 'ACCEPT' | 'REJECT' | 'NO_NEED_AUDIT'
  signDate: number
}

const paying = ['钢材采购', '混凝土供应', '劳务分包', '脚手架租赁', '防水专业分包', '机电安装分包']
const gaining = ['施工总承包', '补充施工', '养护服务']
const conditions = ['预付款', '进度款', '竣工结算款', '质保金']

export const contracts = collection<Contract>('contract', (company) =>
  many(24, (index) => {
    const project = pick(projects.rows(company), index)
    const type = index % 4 ? 'PAY' : 'GAIN'
    const subject = pick(type === 'PAY' ? paying : gaining, index + Math.floor(index / 12))
    const total = amount(index, 80_000, 6_000_000)
    return {
      ...{ type, projId: project.id, amount: total },
      name: `${project.name}${subject}合同`,
      shortName: `${project.shortName}${subject}`,
      // The second contract has no conditions at all.
      plans:
        index === 1
          ? []
          : conditions.map((title) => ({ id: newId(), title, amount: Math.round(total / conditions.length) })),
      label: subject,
      status: pick(['ACCEPT', 'ACCEPT', 'AUDIT', 'NO_NEED_AUDIT', 'REJECT'] as const, index),
      signDate: daysAgo(index * 17 + 5, '00:00'),
    }
  }),
)
