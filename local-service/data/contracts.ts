import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import { newId } from '../memory'
import { presentPeople, employees } from '../people'
import { standOf } from '../runs'
import { contacts } from './contacts'
import { departments } from './organization'
import { projects } from './projects'

/** A payment or receipt condition of a contract. */
export interface ContractPlan {
  id: number
  title: string
  content: string
  amount: number
  planDate: number | null
  remark: string
}

/** What a contract comes to, and when its money moves. */
interface Terms {
  amount: number | null
  plans: ContractPlan[]
}

/** A department or a person that may read a contract. */
export interface Reader {
  id: number
  target: 'ORG' | 'EMP'
  org: string
  orgId: number
}

export interface Contract extends Terms {
  id: number
  name: string
  shortName: string
  /** Whether money goes out or comes in by it. */
  type: 'PAY' | 'GAIN'
  projId?: number
  /** What was agreed upon before the change that is kept here. */
  agreedBefore?: Terms
  /** Its category. */
  label?: string
  labelId?: number
  signDate: number | null
  code: string
  partya: string
  partyaPrincipal: string
  partyb: string
  partybPrincipal: string
  /** The summary. */
  remark: string
  /** The departments and people that may read it; all may when there are none. */
  restricts: Reader[]
  documents: object[]
  creator: string
  creatorId: number
}

/** What was agreed upon: the conditions alone tell it when the contract names no sum. */
export const agreedSum = ({ amount, plans }: Terms) =>
  amount ?? Math.round(plans.reduce((sum, plan) => sum + plan.amount * 100, 0)) / 100

/** What holds by the last agreement: a change waits for its own, and nothing holds before the first one. */
export function agreedTerms(company: Company, { id, amount, plans, agreedBefore }: Contract): Terms | undefined {
  return standOf(company, id) === 'used' ? { amount, plans } : agreedBefore
}

const paying = ['钢材采购', '混凝土供应', '劳务分包', '脚手架租赁', '防水专业分包', '机电安装分包']
const gaining = ['施工总承包', '补充施工', '养护服务']
const unused = '周转材料与大型机械设备租赁服务'

interface ContractLabel {
  id: number
  type: Contract['type']
  name: string
}

/** The categories of contracts, each direction has its own. */
export const contractLabels = collection<ContractLabel>('contractLabel', () => [
  ...[...paying, unused].map((name) => ({ type: 'PAY' as const, name })),
  ...gaining.map((name) => ({ type: 'GAIN' as const, name })),
])
const conditions = ['预付款', '进度款', '竣工结算款', '质保金']

/** The conditions under which a contract's money moves, a quarter of it each. */
const plansFor = (total: number, index: number): ContractPlan[] =>
  conditions.map((title, place) => ({
    id: newId(),
    title,
    amount: Math.round(total / conditions.length),
    content: `${title}在满足合同约定的条件后十五个工作日内支付`,
    planDate: daysAgo(index * 17 - place * 60, '00:00'),
    remark: place ? '' : '凭发票付款',
  }))

const readers = (rows: { id: number; name: string }[], target: Reader['target']): Reader[] =>
  rows.map(({ id: orgId, name: org }) => ({ id: newId(), target, org, orgId }))

/** Where single contracts differ from the others. */
function special(company: Company, index: number): Partial<Contract> {
  switch (index) {
    case 14:
      return { restricts: readers(departments.rows(company).slice(0, 1), 'ORG') }
    case 19:
      return { restricts: readers(employees.rows(company).slice(2, 4), 'EMP') }
    case 9:
      return { amount: null }
    case 18:
      return { label: undefined, labelId: undefined }
    case 11:
      return {
        documents: attachments(company, '施工合同.pdf', '会议纪要.docx', '材料清单.xlsx', '图纸.zip', '现场照片.png'),
      }
    case 13:
      return { plans: plansFor(4000, index), amount: 12_345_678.9 }
    default:
      return {}
  }
}

export const contracts = collection<Contract>('contract', (company) =>
  many(24, (index) => {
    const project = pick(projects.rows(company), index)
    const type = index % 4 ? 'PAY' : 'GAIN'
    const subject = pick(type === 'PAY' ? paying : gaining, index + Math.floor(index / 12))
    const total = type === 'GAIN' ? amount(index, 2_500_000, 9_000_000) : amount(index, 80_000, 6_000_000)
    const own = [company.fullName, '陈志远'] as const
    const { name, corp } = pick(contacts.rows(company).slice(12), index)
    const other = [corp || name, name] as const
    const [[partya, partyaPrincipal], [partyb, partybPrincipal]] = type === 'PAY' ? [own, other] : [other, own]
    const creator = pick(presentPeople(company), index)
    return {
      type,
      projId: project.id,
      amount: total,
      name: `${project.name}${subject}合同`,
      shortName: `${project.shortName}${subject}`,
      // One contract of each direction has no conditions at all.
      plans: index === 1 || index === 20 ? [] : plansFor(total, index),
      label: subject,
      labelId: contractLabels.rows(company).find(({ name }) => name === subject)?.id,
      signDate: daysAgo(index * 17 + 5, '00:00'),
      code: `HT-${2401 + index}`,
      partya,
      partyaPrincipal,
      partyb,
      partybPrincipal,
      restricts: [],
      remark: index % 3 ? `${project.name}的${subject}，按实际完成工程量结算，质保期两年。` : '',
      documents: index % 4 === 3 ? [] : attachments(company, '施工合同.pdf', '现场照片.png'),
      creator: creator.name,
      creatorId: creator.id,
      ...special(company, index),
    }
  }),
)

/** What changed in a contract, as its readers see it. */
interface ContractChange {
  id: number
  contrId: number
  modified: string
  emp: string
  createTime: number
  originText: string
  modText: string
}

export const contractChanges = collection<ContractChange>('contractChange', (company) => {
  const [contract] = contracts.rows(company)
  if (!contract) return []
  return many(23, (index) => ({
    contrId: contract.id,
    modified: pick(['合同金额（元）', '签订日期、合同概要', '乙方代表'], index),
    emp: pick(presentPeople(company), index).name,
    createTime: daysAgo(index * 3 + 2, '15:40'),
    ...pick(
      [
        { originText: '合同金额（元）：860000.00', modText: '合同金额（元）：880000.00' },
        {
          originText: '签订日期：2024-03-01\n合同概要：',
          modText: '签订日期：2024-03-08\n合同概要：按实际完成工程量结算',
        },
        { originText: '乙方代表：丁浩', modText: '乙方代表：傅建新' },
      ],
      index,
    ),
  }))
})

/** What the approval lists tell of a contract. */
export const contractNames = ({ shortName, label, code }: Contract) => ({ shortName, label, code })
