/**
 * Supplies fixed records to the picker samples, so that they work without a request. Most lists
 * are built by one helper that numbers names from 0 within each call, so an id is unique only
 * inside its own list. Some lists then add a flag to the entry at index 1, to show a preselected
 * choice. The contract list is generated to be long: ids 1 and 2 are written out, and 1000 more
 * run from 3 to 1002.
 */
export interface Named {
  id: number
  name: string
  showImg?: boolean
  check?: boolean
  checked?: boolean
}

export interface Short {
  id: number
  shortName: string
}

const named = (...names: string[]): Named[] => names.map((name, id) => ({ id, name }))

export const banks = named(
  '中国工商银行',
  '中国农业银行',
  '中国银行',
  '中国建设银行',
  '交通银行',
  '招商银行',
  '中国邮政储蓄银行',
  '上海浦东发展银行',
  '兴业银行',
  '中信银行',
  '中国民生银行',
  '平安银行',
)
export const processes = named('日常报销审批', '差旅报销审批（含总经理终审及财务复核环节）', '大额付款审批').map(
  (process, index) => ({ ...process, showImg: true, check: index === 1 }),
)
export const reasons = named('备用金', '差旅费', '业务招待费', '办公用品', '押金保证金').map((reason, index) => ({
  ...reason,
  checked: index === 1,
}))

export const feeLabels = [
  { parentName: '办公费用', data: named('办公用品', '快递费', '打印复印') },
  { parentName: '差旅费用', data: named('机票', '火车票', '住宿', '市内交通') },
  { parentName: '其他', data: [] },
]

export const contracts: Short[] = [
  { id: 1, shortName: '滨江一期总包' },
  { id: 2, shortName: '云栖数据中心机电安装工程专业分包合同（第二标段）补充协议' },
  ...Array.from({ length: 1000 }, (_, index) => ({ id: index + 3, shortName: `框架采购合同 ${index + 1}` })),
]

export const plans = [
  { id: 1, title: '预付款', amount: 120000 },
  { id: 2, title: '进度款（主体结构封顶后十五个工作日内支付）', amount: 860000 },
  { id: 3, title: '质保金', amount: 50000 },
]

export const organization = [
  {
    id: 1,
    name: '恒宇建设',
    children: [
      { id: 2, name: '工程部', check: true, children: named('第一项目部', '第二项目部') },
      { id: 3, name: '财务部' },
    ],
  },
]
