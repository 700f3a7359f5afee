/*
 * Seeds documents of the configured types together with their approval runs. Descriptions, seven
 * written out and the rest generated, go one by one through a function that builds the sheet,
 * reports the records it imports, submits it and moves the run to the wanted state. Repayments are
 * added once all documents are filed. Notebook records and shop orders are read on the way, so the
 * employee must have some.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import type { Employee } from '../people'
import { someone } from '../people'
import { submit, withdraw } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { opensAsDocument } from '../sheets'
import { statementFor } from './bills'
import type { State } from './course'
import { bringTo, hour } from './course'
import { feeDiaries } from './feeDiaries'
import { importsOf } from './holders'
import { sumOf } from './ledger'
import { holdNoted } from './noted'
import { repayments } from './repayments'
import { filled, sheet } from './sheets'
import { shopOrders } from './shopOrders'
import { tradeTypes } from './tradeTypes'

/**
 * What sets one demo document apart; file supplies the rest. Without their own values the employee
 * files it, finance and the boss approve it, and its type is PAY.
 */
interface Demo {
  /** The name of its type, "-" and the subject. */
  title: string
  state: State
  /** What each fee is paid for, with whatever sets the entry apart. */
  entries: Record<string, Partial<Entry>>
  by?: Employee
  approvers?: Employee[]
  type?: Sheet['type']
  /**
   * Spread over the finished sheet last, so it wins over everything set before.
   */
  more?: Partial<Sheet>
  urged?: boolean
}

const fixed = { tradeType: 'FIXED', account: '', bank: '', branch: '', province: '', city: '' } as const

/**
 * Ten packs at 24.9 make 249 and the second line takes the remainder, so the lines add up to the
 * total: 1649 leaves 1400. The total has to be above 249.
 */
const bought = (total: number) => [
  {
    specification: 'A4 复印纸',
    totalPrice: 249,
    day: daysAgo(8, '00:00'),
    quantity: '10',
    unit: '包',
    price: 24.9,
    brand: '得力',
    supplier: '杭州优采办公用品有限公司',
    remark: '',
  },
  { specification: '现场急用五金配件', totalPrice: total - 249, day: daysAgo(7, '00:00'), remark: '收据随后补齐' },
]

function demos(company: Company, [employee, finance, boss]: [Employee, Employee, Employee]): Demo[] {
  // The same two records give the entry its amount and its imported ids, so both must come from
  // this one list.
  const diaries = feeDiaries
    .rows(company)
    .filter(({ creatorId }) => creatorId === employee.id)
    .slice(-2)
  // The employee needs at least one shop order, because its total is read below.
  const order = shopOrders.rows(company).findLast(({ creatorId }) => creatorId === employee.id)!
  return [
    {
      title: '项目付款-主体结构施工',
      state: 'AUDIT',
      urged: true,
      entries: {
        专业分包费: {
          amount: 128_600,
          verifiedAmount: 0,
          detailType: 'SUB_CONTR',
          subContr: statementFor('SUB_CONTR', 128_600, { institution: '杭州嘉禾劳务有限公司' }),
        },
        零星采购: { amount: 1649, verifiedAmount: 0, detailType: 'PURCHASE_DAILY', purchaseApplyItems: bought(1649) },
        现场杂费: {
          ...fixed,
          amount: sumOf(diaries),
          verifiedAmount: 0,
          detailType: 'EXPENSE',
          empFeeDiaryIds: diaries.map(({ id }) => id),
        },
      },
    },
    {
      title: '工程收款-一标段进度款',
      state: 'DEALING',
      type: 'GAIN',
      entries: { 工程进度款: { amount: 12_864_000.5 } },
    },
    { title: '资金调拨-农民工工资专户', state: 'DEALING', type: 'BOTH', entries: {} },
    { title: '差旅报销-南京项目考察', state: 'REJECT', entries: { 差旅费: {} } },
    { title: '劳务结算-木工班组', state: 'WITHDRAW', entries: { 人工费: {} } },
    {
      title: '材料采购-办公与劳保用品',
      state: 'DEALING',
      entries: {
        办公用品: {
          amount: order.total,
          verifiedAmount: order.total / 2,
          detailType: 'MALL_ORDER',
          empMallOrderId: order.id,
        },
        劳保用品: { amount: 880.5, verifiedAmount: 880.5 },
      },
      more: { documents: [] },
    },
    {
      title: '备用金借支-投标差旅',
      state: 'SUCCESS',
      by: finance,
      approvers: [boss],
      entries: { 备用金: { amount: 5000, verifiedAmount: 0 } },
      more: { needRepayment: true },
    },
  ]
}

const states: State[] = [
  'AUDIT',
  'SUCCESS',
  'ACCEPT',
  'REJECT',
  'DEALING',
  'WITHDRAW',
  'SUCCESS',
  'TERMINATE',
  'CLOSED',
]
/**
 * The part before the dash must begin with the name of a trade type, which file looks for; the
 * part after it becomes the fee of the only entry.
 */
const subjects = [
  '差旅报销-差旅费',
  '材料采购-材料费',
  '劳务结算-人工费',
  '费用报销-办公用品',
  '小额付款-车辆费用',
] as const

/** Enough to fill several pages of a list. */
const older = many(23, (index): Demo => {
  const title = pick(subjects, index)
  return {
    title,
    state: pick(states, index),
    entries: { [title.split('-')[1] ?? '']: { amount: amount(index, 60, 30_000) } },
  }
})

/** Files a document of a configured type as its form would. */
function file(company: Company, index: number, demo: Demo, by: Employee, approvers: Employee[]): Sheet {
  const { title, state, entries, type = 'PAY', more, urged } = demo
  // The index runs through both lists: the first document is 6 days old, the first generated one,
  // index 7, is 90, and the last, index 29, is 354.
  const createTime = daysAgo(6 + index * 12, '09:40')
  const head = { title, type, creator: by.name, creatorId: by.id, createTime }
  const plain = sheet(company, head, Object.keys(entries), index)
  // The keys of the description became the fees of the entries, so each entry finds its own
  // settings by its fee.
  const items = plain.items.map((entry) => filled(entry, entries[entry.fee]))
  // Stays undefined if the title begins with no type's name.
  const templateId = tradeTypes.rows(company).find(({ name }) => title.startsWith(name))?.id
  const document = { ...plain, items, templateId, ...more }
  // Two notebook records come from the first document and a shop order from the sixth.
  holdNoted(company, document.id, importsOf(items))
  // The transfer of funds is described without entries, hence the optional project. The amount is
  // the sheet's own if it has one, otherwise the sum of the entries.
  const run = submit(
    { company, user: by },
    {
      type: 'AUDIT_SHEET',
      title,
      pays: true,
      objectId: document.id,
      proj: items[0]?.project,
      amount: document.amount ?? sumOf(items),
    },
    { auditors: approvers.map(({ id }) => ({ auditorId: id })) },
    createTime,
  )
  // Withdrawing is done by the person who filed the document, an hour after the start; the other
  // states are reached through the approvers.
  if (state === 'WITHDRAW') withdraw(run, by, run.startTime + hour)
  else bringTo(state, run, approvers)
  // Ten minutes before the data is made, not before the document's own time.
  if (urged) run.remindTime = Date.now() - hour / 6
  return document
}

/** Some of the money has come back, some is on the way, and one repayment was turned down. */
function repay(company: Company, { id: objectId, creator, creatorId, createTime, items: [entry] }: Sheet) {
  // Of the 5000 borrowed, 1200 is back, 860.5 is on the way and 500 was turned down.
  const back = [
    [1200, 'DONE'],
    [860.5, 'DEALING'],
    [500, 'CLOSED'],
  ] as const
  for (const [index, [amount, status]] of back.entries()) {
    // The repayments follow the document after 28, 37 and 46 days. It is 78 days old, so they lie
    // 50, 41 and 32 days back and none is in the future.
    repayments.add(company, {
      objectId,
      sheetItemId: entry!.id,
      amount,
      status,
      creator,
      creatorId,
      remark: '',
      documents: [],
      createTime: createTime + (28 + index * 9) * 24 * hour,
    })
  }
}

function demo(company: Company): Sheet[] {
  const people = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  // Follows the order of the roles in the line above; the cast would hide a mix-up.
  const [employee, finance, boss] = people as [Employee, Employee, Employee]
  const documents = [...demos(company, [employee, finance, boss]), ...older].map((each, index) =>
    file(company, index, each, each.by ?? employee, each.approvers ?? [finance, boss]),
  )
  for (const document of documents) if (document.needRepayment) repay(company, document)
  return documents
}

/** Documents of the types that the company has configured itself. */
export const instances = collection<Sheet>('instance', demo)
// The rows are sheets already and need no conversion.
opensAsDocument(instances, (_company, instance) => instance)
