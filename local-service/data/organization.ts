/*
 * Keeps the departments and posts of a company and builds the department tree on request.
 * Departments are stored flat and point upwards through parentId, so organizationTree() finds the
 * children of a node by filtering the rows again at each level.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { newId } from '../memory'

interface Department {
  id: number
  name: string
  /** The department above; none directly under the company. */
  parentId?: number
}

export const departments = collection<Department>(
  'department',
  (company) => {
    const first = [{ name: '总经办' }, { name: '财务部' }]
    if (!company.demo) return first
    // Made up front because the two project departments name it as their parentId within the same
    // list.
    const id = newId()
    return [
      ...first,
      { id, name: '工程部' },
      { name: '第一项目部', parentId: id },
      { name: '第二项目部', parentId: id },
      { name: '采购部' },
      { name: '行政人事部' },
    ]
  },
  { everyCompany: true },
)

const postNames =
  '总经理 总经理助理 财务主管 会计 出纳 工程总监 项目经理 施工员 材料员 安全员 资料员 测量员 预算员 技术员 设计师 采购经理 采购专员 人事经理 行政专员 司机'

/** What people are in a company by trade ("职务"). */
export const posts = collection<{ id: number; name: string }>(
  'post',
  ({ code }) => [
    ...postNames.split(' ').map((name) => ({ name })),
    ...(code === 'qimu' ? [{ id: 1, name: '超级管理员' }] : []),
  ],
  { everyCompany: true },
)

interface OrgNode {
  id: number
  name: string
  children: OrgNode[]
}

/** The departments, each with those below it. */
export function organizationTree(company: Company): OrgNode[] {
  const under = (parentId?: number): OrgNode[] =>
    departments
      .rows(company)
      .filter((each) => each.parentId === parentId)
      .map(({ id, name }) => ({ id, name, children: under(id) }))
  // Without an argument the filter matches rows whose parentId is undefined, the top level. A row
  // whose parent isn't reached from there is left out of the tree.
  return under()
}
