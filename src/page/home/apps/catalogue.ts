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

/** The page that an app leads to, and the way there. */
interface Way {
  page: RouteName
  open(from: Opener): void
}

type App = readonly [name: string, icon: PictureName, key: string, way: Way, right?: RightsKey]

const to = <Name extends RouteName>(page: Name, ...params: GivenTo<Name>): Way => ({
  page,
  open: ({ go }) => go(page, ...params),
})
const toFollowed = (page: 'ProjectList' | 'ContractList'): Way => ({
  page,
  open: ({ go, refreshFollowData }) => go(page, { refreshFollowData }),
})
const toClaim = (page: ClaimForm): Way => ({ page, open: ({ enterInvoices }) => enterInvoices?.(page) })

const { Cost_Key, Invoice_Key, Office_Key, Company_Key, More_Key } = Constants

/** The requests that the work page starts. */
const requests: readonly App[] = [
  [Constants.Block_Business_Brrow, 'byjjz', Cost_Key, to('NewBusinessPay', { label: Constants.Label_Borrow })],
  [Constants.Block_Business_Apply_Pay, 'zfsq', Cost_Key, to('NewBusinessPay', { label: Constants.Label_Receive })],
  [Constants.Block_Expense, 'dkbx', Cost_Key, toClaim('NewMultipleExpense')],
  [Constants.Block_Billing, 'fygz', Cost_Key, to('NewBilling')],
  [Constants.Block_Write_Off, 'fyhx', Invoice_Key, toClaim('NewMultipleWriteOff')],
  [Constants.Block_Business_Gain, 'qysk', Cost_Key, to('NewBusinessGain')],
  [Constants.Block_Account_Book, 'sszb', Cost_Key, to('AccountBook', { notFromCreateOrder: true })],
]

/** What is offered to everybody who has the right that an app names, in the order of the page of all apps. */
const offered: readonly App[] = [
  [Constants.Block_MineBill, 'wddj', Cost_Key, to('MineBillList')],
  [Constants.Block_BillManager, 'djgl', Cost_Key, to('CompanyBillList'), 'corpDoc'],
  [Constants.Block_Recepit_In, 'jxfp', Invoice_Key, to('InvoiceInList'), 'invoice'],
  [Constants.Block_Recepit_Out, 'xxfp', Invoice_Key, to('InvoiceOutList'), 'invoice'],
  [Constants.Block_UnRecepit, 'dqrfp', Invoice_Key, to('InvoiceUnconfirmList'), 'invoice'],
  [Constants.Block_RecepitApply, 'kpsq', Invoice_Key, to('InvoiceApplyList'), 'invoice'],
  [Constants.Block_RecepitInfo, 'kpxx', Invoice_Key, to('InvoiceInfoList')],
  [Constants.Block_Project, 'xmgl', Office_Key, toFollowed('ProjectList'), 'project'],
  [Constants.Block_Contract, 'htgl', Office_Key, toFollowed('ContractList'), 'contract'],
  [Constants.Block_Stamp, 'yzsq', Office_Key, to('StampApplyList')],
  [Constants.Block_Employee_Manager, 'yggl', Company_Key, to('EmployeeList'), 'employee'],
]

/** The ways to whole areas that start nowhere else. */
const more: readonly App[] = [
  ...requests.map(([name, icon, , way]): App => [name, icon, More_Key, way]),
  [Constants.Block_Purchase, 'rccg', More_Key, to('NewPurchasePay')],
  ['发票挂账', 'fpgz', More_Key, to('InvoiceList')],
  ['办公用品采购', 'bgyp', More_Key, to('BusinessBuyList')],
  ['贷款服务', 'dkfw', More_Key, to('VarloPage')],
  ['我的账户', 'wdzh', More_Key, to('MineAccount')],
  ['经营概览', 'jygl', More_Key, to('BossHomePage'), 'corpReport'],
  ['收支类型', 'szlx', More_Key, to('CompanyTypeReport'), 'corpReport'],
  ['收支来源', 'szly', More_Key, to('CompanySourceReport'), 'corpReport'],
  ['现金流', 'xjl', More_Key, to('CashFlowPage'), 'corpReport'],
  ['财务概况', 'cwgk', More_Key, to('FinanceDetail'), 'corpReport'],
  ['利润表', 'lrb', More_Key, to('ProfitFrom'), 'corpReport'],
  ['资产负债表', 'zcfzb', More_Key, to('AssetsDetail'), 'corpReport'],
]

/** The way to all the others: the last tile of every grid, never one of the user's own. */
export const allApps: WorkAppTile = { name: Constants.Block_AllFuntion, icon: 'qbgn' }

const toTile = ([name, icon, key]: App): WorkAppTile => ({ name, icon, key })

/** The tiles of the work page. */
export const requestApps = requests.map(toTile)

/** The app's own tiles, as far as the user's rights go. */
export const offeredApps = (userAuthes: UserAuthes | null): WorkAppTile[] =>
  [...offered, ...more]
    .filter(([, , , , right]) => !right || AuthTool.getReadAuth(userAuthes, right))
    .map((app) => ({ ...toTile(app), default: true, ...(app[1] === 'yggl' && { nav: 'EmployeeList' }) }))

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
  const known = tile.id === undefined ? [...offered, ...more] : offered
  const app = known.find(([name]) => name === tile.name)
  if (app) app[3].open(from)
  else newDocument(tile, from)
}
