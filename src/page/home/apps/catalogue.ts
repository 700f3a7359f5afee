import type { PictureName } from '@/assets/work'
import type { ClaimForm } from '@/page/invoice/wizard/ClaimEntrySheet'
import type { GivenTo, Navigation } from '@/screen/navigation'
import { AuthTool } from '@/service/AuthTool'
import type { RightsKey, UserAuthes } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import type { RouteName } from '@/service/routes'
import type { WorkAppTile } from '@/service/workApps'

/** What the apps use of the page on which they are tapped. */
export interface Opener {
  go: Navigation['navigate']
  /** Called when the user leaves the projects or the contracts. */
  refreshFollowData(): void
  /** Lets the user enter the invoices with which a form begins. */
  enterInvoices?(form: ClaimForm): void
  openAllApps?(): void
}

type Way = (from: Opener) => void

interface App {
  name: string
  icon: PictureName
  open: Way
  /** Without this right the app is not offered. */
  right?: RightsKey
}

interface PlacedApp extends App {
  /** The section in which it is offered. */
  key: string
}

function to<Name extends RouteName>(page: Name, ...params: GivenTo<Name>): Way {
  return ({ go }) => go(page, ...params)
}
function toFollowed(page: 'ProjectList' | 'ContractList'): Way {
  return ({ go, refreshFollowData }) => go(page, { refreshFollowData })
}
function toClaim(form: ClaimForm): Way {
  return ({ enterInvoices }) => enterInvoices?.(form)
}

const { Cost_Key, Invoice_Key, Office_Key, Company_Key, More_Key } = Constants

/** The requests that the work page starts. */
const requests: readonly PlacedApp[] = [
  {
    name: Constants.Block_Business_Brrow,
    icon: 'byjjz',
    key: Cost_Key,
    open: to('NewBusinessPay', { label: Constants.Label_Borrow }),
  },
  {
    name: Constants.Block_Business_Apply_Pay,
    icon: 'zfsq',
    key: Cost_Key,
    open: to('NewBusinessPay', { label: Constants.Label_Receive }),
  },
  { name: Constants.Block_Expense, icon: 'dkbx', key: Cost_Key, open: toClaim('NewMultipleExpense') },
  { name: Constants.Block_Billing, icon: 'fygz', key: Cost_Key, open: to('NewBilling') },
  { name: Constants.Block_Write_Off, icon: 'fyhx', key: Invoice_Key, open: toClaim('NewMultipleWriteOff') },
  { name: Constants.Block_Business_Gain, icon: 'qysk', key: Cost_Key, open: to('NewBusinessGain') },
  {
    name: Constants.Block_Account_Book,
    icon: 'sszb',
    key: Cost_Key,
    open: to('AccountBook', { notFromCreateOrder: true }),
  },
]

/** What is offered to everybody who has the right that an app names, in the order of the page of all apps. */
const offered: readonly PlacedApp[] = [
  { name: Constants.Block_MineBill, icon: 'wddj', key: Cost_Key, open: to('MineBillList') },
  { name: Constants.Block_BillManager, icon: 'djgl', key: Cost_Key, open: to('CompanyBillList'), right: 'corpDoc' },
  { name: Constants.Block_Recepit_In, icon: 'jxfp', key: Invoice_Key, open: to('InvoiceInList'), right: 'invoice' },
  { name: Constants.Block_Recepit_Out, icon: 'xxfp', key: Invoice_Key, open: to('InvoiceOutList'), right: 'invoice' },
  {
    name: Constants.Block_UnRecepit,
    icon: 'dqrfp',
    key: Invoice_Key,
    open: to('InvoiceUnconfirmList'),
    right: 'invoice',
  },
  {
    name: Constants.Block_RecepitApply,
    icon: 'kpsq',
    key: Invoice_Key,
    open: to('InvoiceApplyList'),
    right: 'invoice',
  },
  { name: Constants.Block_RecepitInfo, icon: 'kpxx', key: Invoice_Key, open: to('InvoiceInfoList') },
  { name: Constants.Block_Project, icon: 'xmgl', key: Office_Key, open: toFollowed('ProjectList'), right: 'project' },
  {
    name: Constants.Block_Contract,
    icon: 'htgl',
    key: Office_Key,
    open: toFollowed('ContractList'),
    right: 'contract',
  },
  { name: Constants.Block_Stamp, icon: 'yzsq', key: Office_Key, open: to('StampApplyList') },
  {
    name: Constants.Block_Employee_Manager,
    icon: 'yggl',
    key: Company_Key,
    open: to('EmployeeList'),
    right: 'employee',
  },
]

/** The ways to whole areas that start nowhere else: the section "更多" offers them after the requests. */
const more: readonly App[] = [
  { name: Constants.Block_Purchase, icon: 'rccg', open: to('NewPurchasePay') },
  { name: '发票挂账', icon: 'fpgz', open: to('InvoiceList') },
  { name: '办公用品采购', icon: 'bgyp', open: to('BusinessBuyList') },
  { name: '贷款服务', icon: 'dkfw', open: to('VarloPage') },
  { name: '我的账户', icon: 'wdzh', open: to('MineAccount') },
  { name: '经营概览', icon: 'jygl', open: to('BossHomePage'), right: 'corpReport' },
  { name: '收支类型', icon: 'szlx', open: to('CompanyTypeReport'), right: 'corpReport' },
  { name: '收支来源', icon: 'szly', open: to('CompanySourceReport'), right: 'corpReport' },
  { name: '现金流', icon: 'xjl', open: to('CashFlowPage'), right: 'corpReport' },
  { name: '财务概况', icon: 'cwgk', open: to('FinanceDetail'), right: 'corpReport' },
  { name: '利润表', icon: 'lrb', open: to('ProfitFrom'), right: 'corpReport' },
  { name: '资产负债表', icon: 'zcfzb', open: to('AssetsDetail'), right: 'corpReport' },
]

const allOffered: readonly PlacedApp[] = [
  ...offered,
  ...[...requests, ...more].map((app) => ({ ...app, key: More_Key })),
]

/** The way to all the others: the last tile of every grid, never one of the user's own. */
export const allApps: WorkAppTile = { name: Constants.Block_AllFuntion, icon: 'qbgn' }

const toTile = ({ name, icon, key }: PlacedApp): WorkAppTile => ({ name, icon, key })

/** The tiles of the work page. */
export const requestApps = requests.map(toTile)

/** The app's own tiles, as far as the user's rights go. */
export const offeredApps = (userAuthes: UserAuthes | null): WorkAppTile[] =>
  allOffered
    .filter(({ right }) => !right || AuthTool.getReadAuth(userAuthes, right))
    .map((app) => ({ ...toTile(app), default: true, ...(app.icon === 'yggl' && { nav: 'EmployeeList' }) }))

/** The sections in which apps are offered. The company's is for those who may read its employees. */
export const sections = (userAuthes: UserAuthes | null, company = '企业管理') =>
  [
    ['单据', Cost_Key],
    ['发票', Invoice_Key],
    ['办公', Office_Key],
    ...(AuthTool.getReadAuth(userAuthes, 'employee') ? [[company, Company_Key] as const] : []),
    ['更多', More_Key],
  ] as const

/** Begins a document of the type that the tile stands for. */
export const newDocument = (item: WorkAppTile, { go }: Pick<Opener, 'go'>) =>
  go(item.type === Constants.BOTH ? 'NewTransferBill' : 'NewBill', { item })

/** What a tap on a tile does. Its name decides, but companies call types of documents like the requests too. */
export function openApp(tile: WorkAppTile, from: Opener) {
  if (tile.name === allApps.name) return from.openAllApps?.()
  const known = tile.id === undefined ? allOffered : offered
  const app = known.find(({ name }) => name === tile.name)
  if (app) app.open(from)
  else newDocument(tile, from)
}
