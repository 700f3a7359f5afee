import { collection } from '../collections'

/** What money is spent on or collected for ("事由"). */
export interface FeeLabel {
  id: number
  name: string
  parentName: string
}

const groups: [parentName: string, names: string][] = [
  ['日常费用', '差旅费 办公用品 业务招待费 车辆费用 通讯费'],
  ['工程费用', '材料费 人工费 机械租赁费 检测费 临时设施费'],
  ['其他', ''],
]

export const feeLabels = collection<FeeLabel>(
  'feeLabel',
  () =>
    groups.flatMap(([parentName, names]) =>
      names
        .split(' ')
        .filter(Boolean)
        .map((name) => ({ name, parentName })),
    ),
  { everyCompany: true },
)

/** Also a group without labels is offered. */
export const groupedLabels = (labels: FeeLabel[]) =>
  groups.map(([parentName]) => ({
    parentName,
    data: labels.filter((label) => label.parentName === parentName).map(({ id, name }) => ({ id, name })),
  }))
