import { collection } from '../collections'

/** What money is spent on or collected for ("事由"). */
interface FeeLabel {
  id: number
  name: string
  parentName: string
  /** The fee standard: what is above it is marked, or refused. */
  limit?: number
  refuses?: boolean
}

const standards: Record<string, Pick<FeeLabel, 'limit' | 'refuses'>> = {
  业务招待费: { limit: 2000 },
  通讯费: { limit: 300, refuses: true },
}

const groups: [parentName: string, names: string][] = [
  ['日常费用', '差旅费 市内交通费 办公用品 业务招待费 车辆费用 通讯费 备用金'],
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
        .map((name) => ({ name, parentName, ...standards[name] })),
    ),
  { everyCompany: true },
)

/** Whether an amount is above the standard of its label. Money without a label has none. */
export function checkStandard(label: FeeLabel | undefined, amount: number) {
  const { limit = Infinity, refuses = false, name } = label ?? {}
  const isExceed = amount > limit
  const isBlock = isExceed && refuses
  return { isExceed, isBlock, ...(isBlock && { msg: `${name}不能超过${limit}元，请修改金额` }) }
}

/** Also a group without labels is offered. */
export const groupedLabels = (labels: FeeLabel[]) =>
  groups.map(([parentName]) => ({
    parentName,
    data: labels.filter((label) => label.parentName === parentName).map(({ id, name }) => ({ id, name })),
  }))
