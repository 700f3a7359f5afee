import { collection } from '../collections'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import { employees } from '../people'
import { contacts } from './contacts'
import { projects } from './projects'

/** A payment or receipt condition of a contract. */
export interface ContractPlan {
  id: number
  title: string
  content: string
  amount: number
  planDate: number
  remark: string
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
  signDate: number
  code: string
  partya: string
  partyaPrincipal: string
  partyb: string
  partybPrincipal: string
  /** The summary. */
  remark: string
  /** The departments and people that may read it; all may when there are none. */
  restricts: { id: number; target: 'ORG' | 'EMP'; org: string; orgId: number }[]
  documents: object[]
  creator: string
  creatorId: number
}

const paying = ['钢材采购', '混凝土供应', '劳务分包', '脚手架租赁', '防水专业分包', '机电安装分包']
const gaining = ['施工总承包', '补充施工', '养护服务']
const conditions = ['预付款', '进度款', '竣工结算款', '质保金']

/** The conditions under which a contract's money moves, a quarter of it each. */
const plansFor = (total: number, index: number): ContractPlan[] =>
  conditions.map((title, place) => ({
    ...{ id: newId(), title, amount: Math.round(total / conditions.length) },
    content: `${title}在满足合同约定的条件后十五个工作日内支付`,
    ...{ planDate: daysAgo(index * 17 - place * 60, '00:00'), remark: place ? '' : '凭发票付款' },
  }))

export const contracts = collection<Contract>('contract', (company) =>
  many(24, (index) => {
    const project = pick(projects.rows(company), index)
    const type = index % 4 ? 'PAY' : 'GAIN'
    const subject = pick(type === 'PAY' ? paying : gaining, index + Math.floor(index / 12))
    const total = amount(index, 80_000, 6_000_000)
    const own = [company.fullName, '陈志远'] as const
    const { name, corp } = pick(contacts.rows(company).slice(12), index)
    const [[partya, partyaPrincipal], [partyb, partybPrincipal]] =
      type === 'PAY' ? [own, [corp, name]] : [[corp, name], own]
    const creator = pick(employees.rows(company), index)
    return {
      ...{ type, projId: project.id, amount: total },
      name: `${project.name}${subject}合同`,
      shortName: `${project.shortName}${subject}`,
      // The second contract has no conditions at all.
      plans: index === 1 ? [] : plansFor(total, index),
      label: subject,
      signDate: daysAgo(index * 17 + 5, '00:00'),
      code: `HT-${2401 + index}`,
      ...{ partya, partyaPrincipal, partyb, partybPrincipal, restricts: [] },
      remark: index % 3 ? `${project.name}的${subject}，按实际完成工程量结算，质保期两年。` : '',
      documents: index % 4 === 3 ? [] : attachments(company, '施工合同.pdf', '现场照片.png'),
      ...{ creator: creator.name, creatorId: creator.id },
    }
  }),
)
