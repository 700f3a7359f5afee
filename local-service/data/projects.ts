import { collection } from '../collections'
import { pick } from '../demo'

export interface Project {
  id: number
  name: string
  shortName: string
  /** What it is to cost, in units of 10,000 yuan; 0 when nobody has said. */
  cost: number
}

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

export const projects = collection<Project>('project', () =>
  names.map(([name, shortName], index) => ({ name, shortName, cost: pick([480, 1260, 0, 90, 325.5], index) })),
)
