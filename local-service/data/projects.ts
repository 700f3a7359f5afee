/*
 * Keeps the projects of a company with their members, and seeds twelve of them along with the
 * categories and affiliated companies to choose from. Each pair of names is joined with what
 * facts() returns for its index. facts() reads people, categories and departments and copies both
 * name and id of its choices into the project.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo, pick } from '../demo'
import { newId } from '../memory'
import type { Employee } from '../people'
import { presentPeople } from '../people'
import { departments } from './organization'

interface Member {
  id: number
  emp: string
  empId: number
  org: string
}

/** What a project form sends and the detail answers, beside names and members. Amounts are numbers, or nothing. */
export interface ProjectFacts {
  /**
   * These first four fields are the required ones, which facts() fills in for every project.
   */
  feature: string
  status: string
  principal: string
  principalId: number
  code?: string
  registration?: string
  contract?: string
  license?: string
  label?: string
  labelId?: number | ''
  beginDate?: number | ''
  endDate?: number | ''
  area?: number | null
  length?: number | null
  unit?: string
  unitId?: number | ''
  org?: string
  orgId?: number
  partya?: string
  province?: string
  city?: string
  district?: string
  location?: string
  remark?: string
}

export interface Project extends ProjectFacts {
  id: number
  name: string
  shortName: string
  /** What it is to cost, in units of 10,000 yuan; 0 when nobody has said. */
  cost: number
  members: Member[]
}

/**
 * The position decides the facts: the first six get the full set. A pair inserted in front shifts
 * the facts of all that follow.
 */
const names = [
  ['钱塘江大桥北引桥加固工程', '北引桥加固'],
  ['临平科创园二期土建工程', '科创园二期'],
  ['未来社区三号地块精装修工程', '未来社区三号'],
  ['富春湾大道市政道路改造工程', '富春湾大道'],
  ['余杭第四小学扩建工程', '余杭四小'],
  ['滨江体育馆钢结构屋面工程', '体育馆屋面'],
  ['萧山污水处理厂提标改造工程', '污水厂提标'],
  ['德清产业园一号厂房工程', '德清厂房'],
  ['良渚文化村景观提升工程', '良渚景观'],
  ['桐庐至建德公路边坡防护工程', '桐建边坡'],
  ['城北换乘站附属用房工程', '城北换乘站'],
  ['海宁物流中心地坪工程', '海宁地坪'],
] as const

interface ProjectLabel {
  id: number
  name: string
  children: { id: number; name: string }[]
}

/**
 * Each text is split at spaces into the second level, so 市政工程 gets 道路, 桥梁 and 给排水. An empty text
 * has to give no children rather than one without a name.
 */
const kinds = { 房屋建筑: '住宅 办公楼 厂房 学校', 市政工程: '道路 桥梁 给排水', 园林绿化: '' }

/** The categories of projects, on two levels. */
export const projectLabels = collection<ProjectLabel>('projectLabel', () =>
  Object.entries(kinds).map(([name, below]) => ({
    name,
    children: below ? below.split(' ').map((name) => ({ id: newId(), name })) : [],
  })),
)

/** Other companies of the same house to which a project can belong. */
export const projectCompanies = collection<{ id: number; name: string }>('projectCompany', () =>
  ['浙江恒宇市政工程有限公司', '杭州恒宇装饰设计有限公司'].map((name) => ({ name })),
)

/**
 * The member has an id of its own beside empId. Name and department are copied, so a later change
 * to the person doesn't reach the member.
 */
export const memberOf = ({ id: empId, name: emp, org }: Employee): Member => ({ id: newId(), emp, empId, org })

/** The second half of the projects has nothing but what is required. */
function facts(company: Company, index: number): ProjectFacts & Pick<Project, 'members'> {
  const people = presentPeople(company)
  const principal = pick(people, index + 2)
  const required = {
    feature: pick(['BUILD', 'MODIFY', 'EXTENDS', 'OTHE'], index),
    status: pick(['BUILDING', 'PREPARATION', 'COMPLETED', 'CHECK_AND_ACCEPT'], index),
    principal: principal.name,
    principalId: principal.id,
  }
  if (index >= 6) return { ...required, members: [] }
  const kind = pick(projectLabels.rows(company), index + 1)
  // A category without children is used itself.
  const label = kind.children[0] ?? kind
  const unit = pick(departments.rows(company), index + 2)
  // A window of five that moves with the index: project 0 has people 0 to 4, project 5 has people
  // 5 to 9, fewer if the list ends sooner. The principal, at index + 2, is the third of them.
  const members = people.slice(index, index + 5).map(memberOf)
  // Somebody who has left the company since.
  if (index === 0) members.push({ id: newId(), emp: '郑海峰', empId: newId(), org: '工程部' })
  // Later projects began later and end later: project 0 runs from 420 days ago to 200 days ahead,
  // project 5 from 320 days ago to 350 ahead, a negative count of days lying in the future. Odd
  // indexes have an area, even ones a length.
  return {
    ...required,
    code: `XM-${2401 + index}`,
    registration: `BA2024${1107 + index}`,
    contract: `SG-${310 + index}`,
    license: `33010620240${311 + index}`,
    label: label.name,
    labelId: label.id,
    beginDate: daysAgo(420 - index * 20, '00:00'),
    endDate: daysAgo(-200 - index * 30, '00:00'),
    area: index % 2 ? 23_800.5 : null,
    length: index % 2 ? null : 1260,
    unit: unit.name,
    unitId: unit.id,
    partya: '杭州市城市建设投资集团有限公司',
    province: '浙江省',
    city: '杭州市',
    district: '余杭区',
    location: `文一西路${index * 37 + 18}号`,
    remark: index % 2 ? '' : '夜间施工须提前向街道报备，材料进场走北侧临时便道，工地大门每日二十二点关闭。',
    members,
  }
}

export const projects = collection<Project>('project', (company) =>
  names.map(([name, shortName], index) => ({
    name,
    shortName,
    cost: pick([480, 1260, 0, 90, 325.5], index),
    ...facts(company, index),
  })),
)
