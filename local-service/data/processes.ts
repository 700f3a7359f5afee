import { collection } from '../collections'
import type { Company } from '../companies'
import { newId } from '../memory'
import { departments } from './organization'
import type { Job } from './staff'

/** A template of the approval of one kind of document, with the posts that have to agree in turn. */
interface ProcessSetting {
  id: number
  type: string
  name: string
  auditors: { id: number; org: string; job: Job; orgId: number }[]
}

const kinds = {
  AUDIT_SCATTERED: '日常付款',
  AUDIT_PURCHASE_PAY: '采购付款',
  AUDIT_CONTR_PAY: '合同付款',
  AUDIT_CONTRACT: '合同',
  AUDIT_RECEIPT: '发票',
  AUDIT_STAMP: '用印',
  AUDIT_VERIFY: '核销',
  AUDIT_CHARGE_UP: '挂账',
  AUDIT_EXPENSE: '报销',
  AUDIT_COMMON: '行政',
}

const everyone: [string, Job][] = [
  ['工程部', 'MANAGER'],
  ['财务部', 'SUPERVISOR'],
  ['总经办', 'BOARD'],
]
const templates: [name: string, nodes: [string, Job][]][] = [
  ['审批', everyone],
  ['直接审批', [['总经办', 'BOARD']]],
  ['备案', []],
  // Nobody holds the second post: such a template can't be completed.
  [
    '会签',
    [
      ['财务部', 'ORDINARY'],
      ['行政人事部', 'SUPERVISOR'],
    ],
  ],
  [
    '两级审批',
    [
      ['财务部', 'SUPERVISOR'],
      ['总经办', 'BOARD'],
    ],
  ],
]

/** Only departments that the company has can be asked. */
const nodes = (company: Company, wanted: [string, Job][]) =>
  wanted.flatMap(([org, job]) => {
    const found = departments.rows(company).find(({ name }) => name === org)
    return found ? [{ id: newId(), org, job, orgId: found.id }] : []
  })

export const processSettings = collection<ProcessSetting>(
  'processSetting',
  (company) =>
    Object.entries(kinds).flatMap(([type, kind]) =>
      (company.demo ? templates : templates.slice(1, 2)).map(([name, wanted]) => ({
        type,
        name: kind + name,
        auditors: nodes(company, wanted),
      })),
    ),
  { everyCompany: true },
)
