/*
 * Files the demo documents together with their approval runs: those of the employee, those that
 * wait for the employee, and those the employee has already decided on. Every paper goes through
 * file, which submits the run and then stores the content where its kind belongs, as a payment, as
 * a record or as a plain sheet. The run it returns is afterwards withdrawn, answered or left
 * waiting. Only sheets that are not shown from another area are returned and become rows of this
 * collection; the rest of the work lies in side effects.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { daysAgo, many, pick } from '../demo'
import type { Employee } from '../people'
import { presentPeople, someone } from '../people'
import { submit, withdraw } from '../runs'
import type { Sheet } from '../sheets'
import { opensAsDocument } from '../sheets'
import { agreedTerms, contractNames } from './contracts'
import type { State } from './course'
import { answer, bringTo, daysSince, hour } from './course'
import { filingOf } from './filings'
import { sumOf } from './ledger'
import type { Label } from './payments'
import { paymentOf, payments } from './payments'
import { processSettings } from './processes'
import { contractAbout, keepRecord } from './records'
import { sheet } from './sheets'

/** The code, the form's name, and whether money moves once the document is approved. */
const kinds = {
  borrow: ['AUDIT_SCATTERED', '借支单', true],
  expense: ['AUDIT_SCATTERED', '报销单', true],
  drawmoney: ['AUDIT_SCATTERED', '付款单', true],
  purchase: ['AUDIT_PURCHASE_PAY', '采购付款', true],
  purchasePlan: ['AUDIT_PURCHASE_PLAN', '采购预算', false],
  contract: ['AUDIT_CONTRACT', '合同', false],
  contractPlan: ['AUDIT_CONTR_PLAN', '合同预算', false],
  contractPay: ['AUDIT_CONTR_PAY', '合同付款', true],
  receipt: ['AUDIT_RECEIPT', '发票登记', false],
  stamp: ['AUDIT_STAMP', '用章申请', false],
  writeOff: ['AUDIT_VERIFY', '核销单', false],
  bill: ['AUDIT_CHARGE_UP', '挂账单', false],
  claim: ['AUDIT_EXPENSE', '费用报销', true],
  office: ['AUDIT_COMMON', '行政审批', false],
  // Documents that the company has configured itself: the apps have no name for their kind.
  PAY: ['AUDIT_SHEET', '日常付款', true],
  GAIN: ['AUDIT_SHEET', '收款单', true],
  BOTH: ['AUDIT_SHEET', '资金调拨', true],
} as const
/**
 * The keys serve as lookup for keepRecord and opensItself too, so a renamed kind has to change
 * there as well.
 */
type Kind = keyof typeof kinds
/** Their records show themselves as documents. */
export const opensItself: readonly string[] = ['purchase', 'bill', 'writeOff', 'claim', 'contractPay']

/** What the employee has filed, newest first, and how far it has come. */
const ownPapers: [Kind, subject: string, State][] = [
  ['drawmoney', '钢筋采购款', 'AUDIT'],
  ['borrow', '差旅费', 'AUDIT'],
  ['claim', '业务招待费', 'AUDIT'],
  ['PAY', '临时设施费', 'AUDIT'],
  ['drawmoney', '办公用品', 'DEALING'],
  ['expense', '车辆费用', 'REJECT'],
  ['borrow', '备用金', 'WITHDRAW'],
  ['stamp', '劳务分包合同盖章', 'AUDIT'],
  ['contract', '混凝土供应合同', 'ACCEPT'],
  ['purchase', '脚手架扣件', 'SUCCESS'],
  ['contractPay', '机电安装分包进度款', 'CLOSED'],
  ['bill', '挖掘机租赁', 'ACCEPT'],
  ['writeOff', '差旅费核销', 'REJECT'],
  ['receipt', '增值税专用发票', 'WITHDRAW'],
  ['office', '会议室装修', 'TERMINATE'],
  ['purchasePlan', '三季度材料', 'AUDIT'],
  ['contractPlan', '防水专业分包', 'ACCEPT'],
  ['office', '门禁卡办理', 'NO_NEED_AUDIT'],
  ['BOTH', '项目备用金调拨', 'AUDIT'],
  ['GAIN', '施工总承包进度款', 'SUCCESS'],
  ['claim', '钱塘江大桥北引桥加固工程现场检测设备维修及往返运输费用', 'TERMINATE'],
  ['borrow', '检测费', 'SUCCESS'],
  ['drawmoney', '机械租赁费', 'REJECT'],
]

/** What others file. */
const others: [Kind, subject: string][] = [
  ['drawmoney', '钢材款'],
  ['borrow', '出差备用金'],
  ['claim', '市内交通费'],
  ['purchase', '安全帽与反光衣'],
  ['stamp', '补充协议盖章'],
  ['contractPay', '劳务分包进度款'],
  ['PAY', '现场围挡维修'],
]

/** Of each kind one that waits and one that came back. They stand behind all others. */
const more: [Kind, subject: string, State][] = [
  ['contract', '钢材采购合同', 'AUDIT'],
  ['contract', '脚手架租赁合同', 'REJECT'],
  ['stamp', '投标保函盖章', 'REJECT'],
  ['claim', '市内交通费', 'REJECT'],
  ['purchase', '临时照明灯具', 'AUDIT'],
  ['purchase', '防尘网与围挡', 'REJECT'],
  ['contractPay', '防水专业分包进度款', 'AUDIT'],
  ['contractPay', '脚手架租赁预付款', 'REJECT'],
  ['receipt', '增值税普通发票', 'AUDIT'],
  ['receipt', '机打发票', 'REJECT'],
  ['writeOff', '备用金核销', 'AUDIT'],
  ['purchasePlan', '四季度材料', 'REJECT'],
]

interface Paper {
  by: Employee
  kind: Kind
  subject: string
  approvers: Employee[]
  copy: Employee[]
  /**
   * How many days ago the document was filed.
   */
  days: number
  /**
   * Sets the limit of the run below its amount.
   */
  overlimit?: boolean
}

/** Files a document the way its form would, some days ago; `own` is what has no area of its own yet. */
function file(company: Company, index: number, { by, kind, subject, approvers, copy, days, overlimit }: Paper) {
  const [type, form, pays] = kinds[kind]
  // A PAY document gets three items, the other kinds a single one.
  const fees = kind === 'PAY' ? [subject, '材料运输费', '安装人工费'] : [subject]
  // The index spreads the times over the day: 0 gives 08:10 and 34 gives 12:44. The minutes stay
  // valid while the index is below 50.
  const createTime = daysAgo(days, `${String(8 + (index % 10)).padStart(2, '0')}:${10 + index}`)
  const contract = contractAbout(company, subject)
  // These were agreed long ago, and money has moved since: what their approvers see is a change.
  if (contract && kind === 'contract') {
    // agreedTerms is evaluated before the assignment, so it reads the contract as it stood.
    Object.assign(contract, { creator: by.name, creatorId: by.id, agreedBefore: agreedTerms(company, contract) })
  }
  // Only contracts and their budgets exist beforehand. For all other kinds the lookup gives
  // undefined, and id and amount come from the new sheet.
  const known = { contract, contractPlan: contract?.plans[0] }[kind as string]
  const head = { title: `${form}-${subject}`, creator: by.name, creatorId: by.id, createTime }
  const content = sheet(company, { ...head, type: kind === 'GAIN' || kind === 'BOTH' ? kind : 'PAY' }, fees, index)
  // With the id of the existing contract or plan the run points at that record instead of at a new
  // one.
  const document = { ...content, id: known?.id ?? content.id }
  // The first amount that is there counts: that of the known record, that of the sheet, or else
  // the sum of its items.
  const amount = known?.amount ?? document.amount ?? sumOf(document.items)
  // Submitted before anything is stored, because payments and records are built from the run.
  // Stamps and office requests carry no money and get 0. An overlimit paper has its limit at 80
  // percent, rounded down: 800 for an amount of 1,000.
  const run = submit(
    { company, user: by },
    {
      type,
      title: head.title,
      pays,
      objectId: document.id,
      proj: document.items[0]?.project,
      amount: kind === 'stamp' || kind === 'office' ? 0 : amount,
      limitAmount: overlimit ? Math.floor(amount * 0.8) : undefined,
      object: kind === 'contract' ? contract && contractNames(contract) : type === 'AUDIT_SCATTERED' ? kind : undefined,
    },
    {
      settingId: processSettings.rows(company).find((setting) => setting.type === type)?.id,
      auditors: approvers.map(({ id }) => ({ auditorId: id })),
      refers: copy.map(({ id, name }) => ({ cc: name, ccId: id })),
    },
    createTime,
  )
  // Borrow, expense and drawmoney share this code. They are kept as payments and add nothing to
  // the documents here.
  if (type === 'AUDIT_SCATTERED') {
    payments.add(company, paymentOf(company, document, kind as Label, run))
    return { run, own: [] }
  }
  keepRecord[kind]?.(company, filingOf(company, document, run))
  // Kinds in opensItself are left out, as their records already appear as documents.
  return { run, own: opensItself.includes(kind) ? [] : [document] }
}

function demo(company: Company): Sheet[] {
  const [employee, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  // Without one of the three roles there is nobody to file or approve, so the company gets no demo
  // documents.
  if (!employee || !finance || !boss) return []
  // Compares by identity, which relies on both functions handing out the same object for a person.
  const colleagues = presentPeople(company).filter((person) => person !== employee)
  // A colleague whose phone is hidden, to appear as an approver; the boss stands in when there is
  // none.
  const withoutPhone = colleagues.find(({ hidePhone }) => hidePhone) ?? boss
  /** Who approves beside the two that approve everything of the employee's. */
  const first: Record<number, Employee[]> = { 3: [withoutPhone], 20: colleagues.slice(3, 12) }

  // The index runs on through both lists, so the keys of first, the copies and the overlimit
  // papers depend on the order of ownPapers. A row inserted at the top shifts them all.
  const filed = [...ownPapers, ...more].flatMap(([kind, subject, state], index) => {
    const approvers = state === 'NO_NEED_AUDIT' ? [] : [...(first[index] ?? []), finance, boss]
    const copy = index % 2 ? [boss] : []
    // Own papers lie 1, 3, 5 and so on up to 45 days back. Those from more go by daysSince: with
    // 23 own papers, index 27 waits since 4 + 4 = 8 days, while index 24 came back and lies 248
    // days back.
    const paper = {
      by: employee,
      kind,
      subject,
      approvers,
      copy,
      days: index < ownPapers.length ? index * 2 + 1 : daysSince(state, index - ownPapers.length, index * 2 + 200),
      overlimit: index % 7 === 0,
    }
    const { run, own } = file(company, index, paper)
    // A withdrawal comes one hour after filing, before anybody answers. For AUDIT bringTo does
    // nothing, and the run stays with its first approver.
    if (state === 'WITHDRAW') withdraw(run, employee, run.startTime + hour)
    else bringTo(state, run, approvers)
    // The second paper, a loan still waiting, was reminded of ten minutes ago.
    if (index === 1) run.remindTime = Date.now() - hour / 6
    return own
  })

  // Filed by colleagues with the employee as first approver and never answered here, so all twelve
  // wait for the employee.
  const waiting = many(12, (index) => index).flatMap((index) => {
    const [kind, subject] = pick(others, index)
    const by = pick(colleagues, index)
    const paper = { by, kind, subject, approvers: [employee, finance, boss], copy: [], days: index * 2 + 1 }
    return file(company, index + 1, { ...paper, overlimit: index === 1 }).own
  })

  // Here the employee is the first of two approvers and gets a copy too. The second is finance at
  // even places and the boss at odd ones.
  const decided = many(14, (index) => index).flatMap((index) => {
    const [kind, subject] = pick(others, index * 3)
    const approvers = [employee, index % 2 ? boss : finance]
    const state = pick(['AUDIT', 'SUCCESS', 'REJECT', 'ACCEPT', 'TERMINATE'] as const, index)
    const days = daysSince(state, index, index * 5 + 20)
    const paper = { by: pick(colleagues, index + 4), kind, subject, approvers, copy: [employee], days }
    const { run, own } = file(company, index + 2, paper)
    // The employee agrees and the second approver has yet to answer, so the paper is decided for
    // one and still open as a whole.
    if (state === 'AUDIT') answer(run, employee, 'ACCEPT')
    else bringTo(state, run, approvers)
    return own
  })
  return [...filed, ...waiting, ...decided]
}

/** Documents of kinds that have no area of their own yet, with the approvals that they have gone through. */
export const documents = collection<Sheet>('document', demo)
// The rows are sheets already, so each one opens as itself without being converted.
opensAsDocument(documents, (_company, document) => document)
