/*
 * Builds purchases of materials, sends them to approval, fills the demo list and shows a purchase
 * as a document. `purchaseOf` turns a filing into a purchase, and `filePurchase` submits a run
 * that points to it by `objectId`. `demo` joins the two: it builds a purchase, merges in the
 * changes of its `Filed` row, submits it and then moves the run on to the wanted state. The
 * document view renames the client's bank fields back to the payee names from which `purchaseOf`
 * took them.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { amount, daysAgo, many, pick, turnOf } from '../demo'
import { attachments } from '../files'
import type { Employee } from '../people'
import { someone } from '../people'
import type { Choice, Run } from '../runs'
import { submit, withdraw } from '../runs'
import { opensAsDocument } from '../sheets'
import { contacts } from './contacts'
import type { State } from './course'
import { bringTo, daysSince, hour } from './course'
import type { Filing } from './filings'
import { singleEntrySheet, withoutRun } from './filings'

export interface PurchaseItem {
  /** Name and specification of the material. */
  specification: string
  brand: string
  supplier: string
  unit: string
  /**
   * This and the two prices may hold text, so convert them before adding up, as `boughtItems` does
   * for `totalPrice`. `Number('')` gives 0.
   */
  quantity: number | string
  price: number | string
  totalPrice: number | string
  remark: string
}

/** A payment for materials. */
export interface Purchase extends Omit<
  Filing,
  'payeeAccount' | 'payeeBank' | 'payeeBranch' | 'dataSetId' | 'clientId' | 'projId' | 'proj' | 'tradeType'
> {
  dataSetId: number | ''
  clientId: number | ''
  tradeType: 'CASH' | 'BANK' | 'ALIPAY' | 'WECHAT' | 'FIXED'
  clientAccount: string
  clientBank: string
  clientBranch: string
  proj: string | null
  projId: number | '' | null
  /** When the materials are needed. */
  useDate: number | null
  /** The part of the building that they are for. */
  part: string
  items: PurchaseItem[]
  /** Has to be written off against invoices. */
  verifiable: boolean
  verifiedAmount?: number
}

const goods = [
  ['脚手架扣件', '套', '宏泰'],
  ['镀锌钢管 DN50', '根', '友发'],
  ['防尘网', '卷', ''],
  ['安全帽', '顶', '星工'],
] as const

/** Things that together make up the amount; bringing them takes what is left. */
function itemsFor({ title, client, amount }: Pick<Filing, 'title' | 'client' | 'amount'>, count = 2): PurchaseItem[] {
  // The goods lines share about 95% of the amount, rounded down to tens so that ten pieces have a
  // whole unit price. For 12,345 and 12 lines, 11,727.75 / 11 is about 1,066, so a line comes to
  // 1,060 at 106 apiece. `count` must be at least 2, because `count - 1` is a divisor.
  const share = Math.floor((amount * 0.95) / (count - 1) / 10) * 10
  return many(count, (index) => {
    const isLast = index === count - 1
    const [name, unit, brand] = pick(goods, index)
    // The last line takes the remainder, so the lines add up to the amount despite the rounding:
    // 12,345 - 11 * 1,060 = 685. Rounding to cents removes floating-point residue.
    const totalPrice = isLast ? Math.round((amount - share * (count - 1)) * 100) / 100 : share
    const quantity = isLast ? 1 : 10
    const about = isLast
      ? { specification: '运输及装卸', brand: '', supplier: '', unit: '次', remark: '' }
      : {
          specification: index ? name : title,
          brand,
          supplier: client,
          unit,
          remark: '送至现场东门仓库，卸货前请先联系材料员清点数量',
        }
    return { ...about, quantity, price: totalPrice / quantity, totalPrice }
  })
}

/**
 * Takes the three payee fields out of the filing, so that they remain only under their `client`
 * names. Without `items`, the default of two lines applies. The materials are needed seven days
 * after creation.
 */
export function purchaseOf({ payeeAccount, payeeBank, payeeBranch, ...filing }: Filing, items?: number): Purchase {
  return {
    ...filing,
    clientAccount: payeeAccount,
    clientBank: payeeBank,
    clientBranch: payeeBranch,
    useDate: filing.createTime + 7 * 86_400_000,
    part: pick(['主体结构', '', '屋面'], turnOf(filing.amount, 3)),
    items: itemsFor(filing, items),
    verifiable: turnOf(filing.amount, 2) === 0,
  }
}

const titleOf = ({ title }: Purchase) => `采购付款-${title}`

/** Sends a purchase to its approvers, a changed one once more. */
export function filePurchase(
  by: { company: Company; user: Employee },
  purchase: Purchase,
  audit?: Partial<Choice>,
  { pays = true, at, limitAmount }: { pays?: boolean; at?: number; limitAmount?: number } = {},
): Run {
  const { id: objectId, amount, proj } = purchase
  const filed = { objectId, type: 'AUDIT_PURCHASE_PAY', title: titleOf(purchase), amount, limitAmount }
  return submit(by, { ...filed, pays, proj: proj ?? '' }, audit, at)
}

/** The things of a document's entry know the day on which they are needed. */
const boughtItems = ({ items, useDate: day }: Purchase) =>
  items.map((item) => ({ ...item, totalPrice: Number(item.totalPrice), day }))

interface Filed {
  subject: string
  /** An accepted one has no order. */
  state: State
  items?: number
  /**
   * Gets the purchase as first built, so that a change can be worked out from its amount or
   * creator.
   */
  more?: (company: Company, purchase: Purchase) => Partial<Purchase>
  limitAmount?: number
}

/** The buyer gets the money back. */
const toBuyer = (_: Company, { creator, creatorId }: Purchase): Partial<Purchase> => ({
  client: creator,
  clientId: creatorId,
  tradeType: 'CASH',
  clientAccount: '',
  clientBank: '',
  clientBranch: '',
  province: '',
  city: '',
})

const own: Filed[] = [
  { subject: '临时照明灯具', state: 'AUDIT', limitAmount: 100 },
  {
    subject: '现场办公用品',
    state: 'REJECT',
    items: 3,
    more: (company) => ({
      proj: '',
      projId: '',
      documents: attachments(company, '现场照片.png', '送货单.png'),
    }),
  },
  { subject: '脚手架扣件', state: 'DEALING', items: 12 },
  { subject: '盘扣式脚手架立杆与横杆', state: 'ACCEPT' },
  { subject: '劳保手套', state: 'SUCCESS', more: toBuyer },
  { subject: '防水卷材', state: 'CLOSED' },
  { subject: '塔吊钢丝绳', state: 'WITHDRAW' },
  { subject: '五金配件', state: 'NO_NEED_AUDIT', more: toBuyer },
  { subject: '活动板房', state: 'TERMINATE' },
  {
    subject: '配电箱',
    state: 'SUCCESS',
    // A third is already written off, rounded down to a whole number: 1,000 gives 333.
    more: (_, { amount }) => ({ verifiable: true, verifiedAmount: Math.floor(amount / 3) }),
  },
  ...many(9, (index): Filed => ({
    subject: pick(['安全网', '水泥', '模板', '钢筋与扎丝'], index),
    state: pick(['SUCCESS', 'AUDIT', 'DEALING'] as const, index),
  })),
]
const others: Filed[] = many(10, (index) => ({
  subject: pick(['打印机与硒鼓', '办公家具', '保险柜'], index),
  state: pick(['SUCCESS', 'AUDIT'] as const, index),
}))

function demo(company: Company): Purchase[] {
  const [employee, finance, boss] = (['EMPLOYEE', 'FINANCE', 'BOSS'] as const).map((role) => someone(company, role))
  if (!employee || !finance || !boss) return []
  const file = (user: Employee, approvers: Employee[]) => (filed: Filed, index: number) => {
    const { subject, state, items, more, limitAmount } = filed
    const filing = withoutRun(company, subject, index)
    const createTime = daysAgo(daysSince(state, index, 300 + index * 3), '10:20')
    const about = { amount: amount(index), createTime, creator: user.name, creatorId: user.id }
    const first = purchaseOf({ ...filing, ...about }, items)
    // The row's changes go last and win. They are merged before filing because the run takes its
    // title, amount and project from the purchase.
    const purchase = { ...first, ...more?.(company, first) }
    const isFree = state === 'NO_NEED_AUDIT'
    const auditors = isFree ? [] : approvers.map(({ id }) => ({ auditorId: id }))
    // An accepted purchase is filed with `pays` false, in line with its having no order; the other
    // states keep it true.
    const how = { pays: state !== 'ACCEPT', at: createTime, limitAmount }
    const run = filePurchase({ company, user }, purchase, { auditors }, how)
    // A withdrawal is made by the buyer, one hour after the start, while the other states are
    // reached through the approvers. A purchase that needs no approval is left as submitted.
    if (state === 'WITHDRAW') withdraw(run, user, run.startTime + hour)
    else if (!isFree) bringTo(state, run, approvers)
    return purchase
  }
  const [supplier] = contacts.rows(company)
  // The amount is set before `purchaseOf` runs, because the lines are split from it: 12,217,380
  // for the goods and 643,020.5 for transport. This purchase is built without filing a run here.
  const filing = { ...withoutRun(company, '预制箱梁与桥面铺装材料', 2), amount: 12_860_400.5 }
  const largest = purchaseOf({ ...filing, client: supplier?.name ?? '', clientId: supplier?.id ?? '' })
  return [...own.map(file(employee, [finance, boss])), ...others.map(file(finance, [boss])), largest]
}

export const purchases = collection<Purchase>('purchase', demo)

opensAsDocument(purchases, (company, purchase) => {
  const { clientAccount: payeeAccount, clientBank: payeeBank, clientBranch: payeeBranch, proj, useDate } = purchase
  const paid = { payeeAccount, payeeBank, payeeBranch, proj: proj ?? '', day: useDate ?? undefined }
  return singleEntrySheet(
    company,
    { ...purchase, ...paid },
    { title: titleOf(purchase), detailType: 'PURCHASE_DAILY', purchaseApplyItems: boughtItems(purchase) },
  )
})
