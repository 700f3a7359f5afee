/*
 * Builds demo loan applications for one employee and one finance person of a company, and a list
 * of offices for credit reports. The index of a loan decides nearly everything about it: its step,
 * age, type and papers. The order of the keys in loanStates is the order of the steps, and status
 * and statusTime both rest on it.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo, many, pick } from '../demo'
import type { DemoFile } from '../files'
import { loanPapers } from '../files'
import type { Employee } from '../people'
import { someone } from '../people'

interface Paper {
  fileName: string
  filePath: string
  fileType: string
  cover: boolean
}

export interface Loan {
  id: number
  creatorId: number
  code: string
  applier: string
  phone: string
  type: 'MORTGAGE' | 'CREDIT'
  createTime: number
  status: string
  /** When each step was reached, as people read it. */
  statusTime: Record<string, string>
  /**
   * From here to repayDay the demo fills the fields only for loans that have reached DONE.
   */
  amount?: number
  bank?: string
  branch?: string
  period?: number
  repayment?: number
  repayDay?: number
  creditDocuments: Paper[]
  transactionDocuments: Paper[]
  propertyDocuments: Paper[]
  bizLicenseDocuments: Paper[]
}

export const loanStates = {
  AUDIT: '资料待审核',
  PLAN: '方案制定中',
  SIGN: '等待银行面签',
  REVIEW: '等待银行审批',
  GUARANTEE: '进抵押',
  ACCEPT: '等待放款',
  DONE: '放款成功',
}
/**
 * Position matters here: moving a key in loanStates changes which step a demo loan has reached and
 * which ones it has passed.
 */
const steps = Object.keys(loanStates)

/**
 * Shifts the time by eight hours and prints it as UTC, which gives UTC+8 whatever the zone of the
 * server: 02:20 UTC reads as 10:20.
 */
export const dayText = (time: number) => new Date(time + 8 * 3_600_000).toISOString().slice(0, 16).replace('T', ' ')

const allKinds: DemoFile[] = [
  '施工合同.pdf',
  '会议纪要.docx',
  '材料清单.xlsx',
  '图纸.zip',
  '现场照片.png',
  '送货单.png',
  '发票.png',
]

function loan({ id: creatorId, userId, name: applier, phone }: Employee, index: number): Loan {
  // Index 9 gives 9 % 7 = 2, so that loan waits at SIGN and has times for AUDIT, PLAN and SIGN, 26
  // hours apart. DONE needs a remainder of 6: index 6 gets the small sum, index 13 the large one.
  const reached = index % steps.length
  const createTime = daysAgo(index * 9 + 1, '10:20')
  const papers = (...names: DemoFile[]) => loanPapers(userId, ...names)
  const isMortgage = index % 2 === 0
  // Hides the imported helper of the same name within this function; here it is a list of twelve
  // papers.
  const many = [...allKinds, ...allKinds.slice(0, 5)]
  return {
    creatorId,
    applier,
    phone,
    code: `DK${20_261_000 - index}`,
    type: isMortgage ? 'MORTGAGE' : 'CREDIT',
    createTime,
    status: steps[reached]!,
    statusTime: Object.fromEntries(
      steps.slice(0, reached + 1).map((step, at) => [step, dayText(createTime + at * 26 * 3_600_000)]),
    ),
    ...(steps[reached] === 'DONE' && {
      amount: index > 6 ? 12_860_000 : 500_000,
      bank: '中国工商银行',
      branch: '中国工商银行杭州城西支行',
      period: 36,
      repayment: index > 6 ? 378_412.36 : 14_712.5,
      repayDay: 20,
    }),
    creditDocuments: papers(...(index === 2 ? many : (['施工合同.pdf'] as const))),
    transactionDocuments: index === 4 ? [] : papers('送货单.png', '发票.png'),
    propertyDocuments: isMortgage ? papers('现场照片.png') : [],
    bizLicenseDocuments: isMortgage ? papers('发票.png') : [],
    id: 0,
  }
}

export const loans = collection<Loan>('loan', (company: Company) =>
  (
    [
      ['EMPLOYEE', 14],
      ['FINANCE', 10],
    ] as const
  ).flatMap(([role, count]) => {
    const person = someone(company, role)
    if (!person) return []
    // Index 11 is dropped only after counting, so the loans behind it keep their dates, codes and
    // steps.
    return many(count, (index) => index)
      .filter((index) => role !== 'EMPLOYEE' || index !== 11)
      .map((index) => {
        // The id of 0 only satisfies the return type and is taken off before the row goes to the
        // collection.
        const { id: _, ...row } = loan(person, index)
        return row
      })
  }),
)

/**
 * The last number of each row is how many phones the office has, and 0 leaves it without one. The
 * final four digits are 1000 + place * 37 + index, so place 2 and index 3 give 1077.
 */
export const creditOffices = [
  ['中国人民银行武汉分行营业管理部', '武汉分行', '武汉市武昌区中北路 115 号', 2],
  ['招商银行武汉光谷支行自助查询点', '光谷支行', '武汉市洪山区珞喻路 726 号', 1],
  ['中信银行武汉王家墩支行', '王家墩支行', '武汉市江汉区建设大道 747 号', 6],
  ['武汉农村商业银行汉阳支行自助查询点', '汉阳支行', '武汉市汉阳区鹦鹉大道 18 号', 0],
  ['交通银行武汉江岸支行', '江岸支行', '武汉市江岸区胜利街 2 号', 1],
  ['中国银行武汉东西湖支行', '东西湖支行', '武汉市东西湖区吴家山街 26 号', 2],
  ['建设银行武汉青山支行', '青山支行', '武汉市青山区和平大道 1280 号', 1],
  ['民生银行武汉徐东支行', '徐东支行', '武汉市武昌区徐东大街 6 号', 1],
].map(([name, shortName, address, count], place) => ({
  name,
  shortName,
  address,
  phones: many(Number(count), (index) => `027-8${pick([771, 652, 834], place)}${1000 + place * 37 + index}`),
}))
