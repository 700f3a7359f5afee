import { planName } from '@/component/wheel/contractPlans'
import type { Id } from '@/service/ApiReply'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { Project, ProjectLink } from '@/service/endpoints/projectApi'
import type { PurchaseApplyItem, TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { isUsedUp } from '@/service/invoiceTemplates'
import type { Amount } from '@/service/money'
import { noStatements, projectOf, statementField } from '@/service/statements'
import type { Statements } from '@/service/statements'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface Named {
  id: Id
  name: string
}

/** How the money of an entry goes. */
export interface Channel {
  key: string
  text: string
}

/** An invoice of an entry; a stored one that was removed stays, marked: the service has to hear of it. */
export type EntryInvoice = ReceiptData & { deleted?: boolean }

/** One entry of a document while its form is open. */
export interface BillEntry extends Statements {
  /** Never changes, wherever the entry stands. What comes late finds its entry by it. */
  key: number
  /** Empty as long as it is not stored. */
  id: Id
  fee: (Named & { shortName: string }) | null
  dataSet: Named | null
  amount: string
  attachType: 'PROJECT' | 'CONTRACT' | 'NONE' | ''
  project: (Omit<Project, 'id'> & { id: Id }) | null
  contract: { id: Id; shortName: string; name?: string; proj?: string; projId?: Id | null } | null
  contractPlan: ContractPlan | null
  /** What the amount is made of. Data of other kinds stay in the entry: this says which applies. */
  detailType: string
  purchaseApplyItems: readonly PurchaseApplyItem[] | null
  empFeeDiaryIds: Id[]
  empMallOrderId: Id
  empTripOrderId: Id
  invoices: readonly EntryInvoice[]
  /** The invoices that came with the chosen expense records, and go with them. */
  recordInvoiceIds: readonly EntryInvoice['id'][]
  /** Whom it pays or is paid by, and the account. */
  client: string
  clientId: Id
  account: string
  bank: string
  bankNo: string
  branch: string
  province: string
  city: string
  tradeType: Channel | null
  /** The counterparty is one of those that the type prescribes. */
  hasFixedClient: boolean
  limitAmount: Amount
}

/** Expenses and orders are paid once: no two entries hold the same. */
const noRecords = {
  empFeeDiaryIds: [],
  empMallOrderId: '',
  empTripOrderId: '',
} satisfies Partial<BillEntry>

let lastKey = 0

export const newEntry = (): BillEntry => ({
  ...noStatements,
  ...noRecords,
  client: '',
  clientId: '',
  account: '',
  bank: '',
  bankNo: '',
  branch: '',
  province: '',
  city: '',
  key: ++lastKey,
  id: '',
  fee: null,
  dataSet: null,
  amount: '',
  attachType: 'NONE',
  project: null,
  contract: null,
  contractPlan: null,
  detailType: '',
  purchaseApplyItems: null,
  invoices: [],
  recordInvoiceIds: [],
  tradeType: null,
  hasFixedClient: false,
  limitAmount: '',
})

/** A stored entry in its form. Its choices count as made, also where they are empty; another relation is a new one. */
export function storedEntry(item: TradeInstanceItem): BillEntry {
  const { fee = '', dataSet = '', project = '', contract = '', contractPlan = '', tradeType } = item
  const field = statementField(item.detailType)
  const statement = field && item[field]
  return {
    ...newEntry(),
    client: item.client || '',
    clientId: item.clientId || '',
    account: item.account || '',
    bank: item.bank || '',
    bankNo: item.bankNo || '',
    branch: item.branch || '',
    province: item.province || '',
    city: item.city || '',
    subContr: item.subContr ?? null,
    laborFixed: item.laborFixed ?? null,
    laborRand: item.laborRand ?? null,
    materialFixed: item.materialFixed ?? null,
    materialRand: item.materialRand ?? null,
    id: item.id,
    amount: item.amount ? String(item.amount) : '',
    attachType: item.attachType ?? '',
    fee: { id: item.feeId ?? '', name: fee, shortName: fee },
    dataSet: { id: item.dataSetId ?? '', name: dataSet },
    ...((item.projectId || item.attachType === 'PROJECT') && {
      project: { id: item.projectId ?? '', name: project, shortName: project },
    }),
    ...((item.contractId || item.attachType === 'CONTRACT') && {
      // It doesn't name its project, but the statement was written under that.
      contract: {
        id: item.contractId ?? '',
        shortName: contract,
        proj: statement?.proj ?? undefined,
        projId: statement?.projId,
      },
      contractPlan: { id: item.contractPlanId || null, title: contractPlan, amount: '' },
    }),
    detailType: item.detailType ?? '',
    purchaseApplyItems: item.purchaseApplyItems ?? [],
    empFeeDiaryIds: item.empFeeDiaryIds ?? [],
    recordInvoiceIds: (item.empFeeDiaries ?? []).flatMap(({ invoices }) => (invoices ?? []).map(({ id }) => id)),
    empMallOrderId: item.empMallOrderId || '',
    empTripOrderId: item.empTripOrderId || '',
    limitAmount: item.limitAmount ?? '',
    invoices: (item.invoices ?? []).map((invoice) => ({ ...invoice, deleted: false })),
    tradeType: tradeType && tradeType !== 'FIXED' ? { key: tradeType, text: StatusTool.getTradeType(tradeType) } : null,
    hasFixedClient: !!item.hasFixedClient,
  }
}

/** The fee standard that the service has found holds until the entry changes. */
export const unchecked = { limitAmount: '' } satisfies Partial<BillEntry>

/** What an entry still lacks, in the order of its rows. */
export const entryChecks = ({ fee, dataSet, amount, clientId, ...entry }: BillEntry) =>
  [
    [!fee, '请选择费用类型'],
    [!dataSet, '请选择付款单位'],
    [Tool.isEmptyString(amount), '请输入金额'],
    [!clientId, '请选择收付款信息'],
    [entry.attachType === 'PROJECT' && !entry.project, '请选择所属项目'],
    [entry.attachType === 'CONTRACT' && !entry.contract, '请选择所属合同'],
    [entry.attachType === 'CONTRACT' && !entry.contractPlan, '请选择合同条件'],
  ] as const

export const hasRecords = ({ empFeeDiaryIds, empMallOrderId, empTripOrderId }: BillEntry) =>
  empFeeDiaryIds.length > 0 || !!empMallOrderId || !!empTripOrderId

/** The invoices that come with expenses, as far as they can be used. One that belongs to several of them comes once. */
export const invoicesOf = (records: readonly FeeDiary[]): EntryInvoice[] => {
  const usable = records
    .flatMap(({ invoices }) => invoices ?? [])
    // Without its total nobody knows what is left of it.
    .filter((invoice) => !invoice.total || !isUsedUp(invoice))
  return [...new Map(usable.map((invoice) => [invoice.id, invoice])).values()]
}

export const keptInvoices = ({ invoices }: Pick<BillEntry, 'invoices'>) => invoices.filter(({ deleted }) => !deleted)

/** What an entry holds once these are its invoices. Stored ones that it has lost stay, marked, until they come back. */
export const withInvoices = (
  { invoices }: Pick<BillEntry, 'invoices'>,
  kept: readonly EntryInvoice[],
): readonly EntryInvoice[] => [
  ...kept,
  ...invoices.filter((lost) => lost.deleted && !kept.some(({ id }) => id === lost.id)),
]

/** The entry without the records and orders of its last choice, and without the invoices that came with them. */
export const cleared = ({ invoices, recordInvoiceIds }: BillEntry) => ({
  ...noRecords,
  recordInvoiceIds: [],
  invoices: invoices.map((invoice) =>
    recordInvoiceIds.includes(invoice.id) ? { ...invoice, deleted: true } : invoice,
  ),
})

/** The project that the entry belongs to, be it by way of its contract. */
export function entryProject({ attachType, project, contract }: BillEntry): ProjectLink | null {
  if (attachType === 'PROJECT') return projectOf(project && { proj: project.name, projId: project.id })
  return attachType === 'CONTRACT' ? projectOf(contract) : null
}

/** The entry as a new document carries it, and as an edited one does. */
export function entryBody(entry: BillEntry, isEdit: boolean, deleted = false) {
  const { fee, dataSet, project, contract, contractPlan, tradeType, invoices } = entry
  const nameOf = (one: { name?: string; shortName: string } | null) => (isEdit ? one?.shortName : one?.name) ?? ''
  const { proj = null, projId = null } = entryProject(entry) ?? {}
  /** The project may have been chosen anew since the statement was written. */
  const underProject = <One extends object>(statement: One | null) => statement && { ...statement, proj, projId }
  return {
    amount: entry.amount,
    fee: fee?.shortName ?? '',
    feeId: fee?.id ?? '',
    dataSet: dataSet?.name ?? '',
    dataSetId: dataSet?.id ?? '',
    attachType: entry.attachType,
    project: nameOf(project),
    projectId: project?.id ?? '',
    contract: nameOf(contract),
    contractId: contract?.id || '',
    contractPlan: contractPlan ? planName(contractPlan) : '',
    contractPlanId: contractPlan?.id ?? '',
    tradeType: tradeType?.key ?? '',
    client: entry.client,
    clientId: entry.clientId,
    account: entry.account,
    bank: entry.bank,
    bankNo: entry.bankNo,
    branch: entry.branch,
    province: entry.province,
    city: entry.city,
    invoiceIds: keptInvoices(entry).flatMap(({ id }) => id ?? []),
    limitAmount: entry.limitAmount || 0,
    overLimit: false,
    detailIds: [],
    detailType: entry.detailType,
    subContr: underProject(entry.subContr),
    laborFixed: underProject(entry.laborFixed),
    laborRand: underProject(entry.laborRand),
    materialFixed: underProject(entry.materialFixed),
    materialRand: underProject(entry.materialRand),
    purchaseApplyItems: entry.purchaseApplyItems,
    empFeeDiaryIds: entry.empFeeDiaryIds,
    empMallOrderId: entry.empMallOrderId,
    empTripOrderId: entry.empTripOrderId,
    hasFixedClient: entry.hasFixedClient,
    ...(isEdit && { id: entry.id, invoices, deleted }),
  }
}

/** What of an entry can be copied into others. */
export const copyGroups = {
  fee: ['fee'],
  dataSet: ['dataSet'],
  amount: ['amount'],
  attach: ['attachType', 'project', 'contract', 'contractPlan'],
  detail: ['detailType', 'purchaseApplyItems', 'subContr', 'laborFixed', 'laborRand', 'materialFixed', 'materialRand'],
  payee: [
    'tradeType',
    'hasFixedClient',
    'client',
    'clientId',
    'account',
    'bank',
    'bankNo',
    'branch',
    'province',
    'city',
  ],
} satisfies Record<string, (keyof BillEntry)[]>
export type CopyGroup = keyof typeof copyGroups

/** Expenses and orders are paid once: they stay behind with all that tells of them, and so does what they cost. */
export function copyInto(entry: BillEntry, source: BillEntry, groups: readonly CopyGroup[]): BillEntry {
  const staying: readonly CopyGroup[] = groups.includes('detail') && hasRecords(source) ? ['detail', 'amount'] : []
  const copied = groups.filter((group) => !staying.includes(group))
  const fields: readonly (keyof BillEntry)[] = copied.flatMap((group) => copyGroups[group])
  const copy = { ...entry, ...Object.fromEntries(fields.map((field) => [field, source[field]])), ...unchecked }
  return copy.detailType === entry.detailType ? copy : { ...copy, ...cleared(entry) }
}
