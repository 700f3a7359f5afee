import type { PictureName } from '@/assets/work'
import type { ClaimForm } from '@/page/invoice/ClaimEntry'
import type { Navigation } from '@/screen/navigation'
import { AuthTool } from '@/service/AuthTool'
import type { RightsKey, UserAuthes } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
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

type App = readonly [name: string, icon: PictureName, key: string, open: (from: Opener) => void, right?: RightsKey]

const { Cost_Key, Invoice_Key, Office_Key, Company_Key } = Constants

/** What is offered to everybody who has the right that an app names, in the order of the page of all apps. */
const offered: readonly App[] = [
  [Constants.Block_MineBill, 'wddj', Cost_Key, ({ go }) => go('MineBillList')],
  [Constants.Block_BillManager, 'djgl', Cost_Key, ({ go }) => go('CompanyBillList'), 'corpDoc'],
  [Constants.Block_Recepit_In, 'jxfp', Invoice_Key, ({ go }) => go('InvoiceInList'), 'invoice'],
  [Constants.Block_Recepit_Out, 'xxfp', Invoice_Key, ({ go }) => go('InvoiceOutList'), 'invoice'],
  [Constants.Block_UnRecepit, 'dqrfp', Invoice_Key, ({ go }) => go('InvoiceUnconfirmList'), 'invoice'],
  [Constants.Block_RecepitApply, 'kpsq', Invoice_Key, ({ go }) => go('InvoiceApplyList'), 'invoice'],
  [Constants.Block_RecepitInfo, 'kpxx', Invoice_Key, ({ go }) => go('InvoiceInfoList')],
  [
    Constants.Block_Project,
    'xmgl',
    Office_Key,
    ({ go, refreshFollowData }) => go('ProjectList', { refreshFollowData }),
    'project',
  ],
  [
    Constants.Block_Contract,
    'htgl',
    Office_Key,
    ({ go, refreshFollowData }) => go('ContractList', { refreshFollowData }),
    'contract',
  ],
  [Constants.Block_Stamp, 'yzsq', Office_Key, ({ go }) => go('StampApplyList')],
  [Constants.Block_Employee_Manager, 'yggl', Company_Key, ({ go }) => go('EmployeeList'), 'employee'],
]

/** The requests that the work page starts. */
const requests: readonly App[] = [
  [
    Constants.Block_Business_Brrow,
    'byjjz',
    Cost_Key,
    ({ go }) => go('NewBusinessPay', { label: Constants.Label_Borrow }),
  ],
  [
    Constants.Block_Business_Apply_Pay,
    'zfsq',
    Cost_Key,
    ({ go }) => go('NewBusinessPay', { label: Constants.Label_Receive }),
  ],
  [Constants.Block_Expense, 'dkbx', Cost_Key, ({ enterInvoices }) => enterInvoices?.('NewMultipleExpense')],
  [Constants.Block_Billing, 'fygz', Cost_Key, ({ go }) => go('NewBilling')],
  [Constants.Block_Write_Off, 'fyhx', Invoice_Key, ({ enterInvoices }) => enterInvoices?.('NewMultipleWriteOff')],
  [Constants.Block_Business_Gain, 'qysk', Cost_Key, ({ go }) => go('NewBusinessGain')],
  [Constants.Block_Account_Book, 'sszb', Cost_Key, ({ go }) => go('AccountBook', { notFromCreateOrder: true })],
]

/** The way to all the others: the last tile of every grid, never one of the user's own. */
export const allApps: WorkAppTile = { name: Constants.Block_AllFuntion, icon: 'qbgn' }

const toTile = ([name, icon, key]: App): WorkAppTile => ({ name, icon, key })

/** The tiles of the work page. */
export const requestApps = requests.map(toTile)

/** The app's own tiles, as far as the user's rights go. */
export const offeredApps = (userAuthes: UserAuthes | null): WorkAppTile[] =>
  offered
    .filter(([, , , , right]) => !right || AuthTool.getReadAuth(userAuthes, right))
    .map((app) => ({ ...toTile(app), default: true, ...(app[1] === 'yggl' && { nav: 'EmployeeList' }) }))

/** The sections in which apps are offered. The company's is for those who may read its employees. */
export const sections = (userAuthes: UserAuthes | null, company = '企业管理') =>
  [
    ['单据', Cost_Key],
    ['发票', Invoice_Key],
    ['办公', Office_Key],
    ...(AuthTool.getReadAuth(userAuthes, 'employee') ? [[company, Company_Key] as const] : []),
  ] as const

/** Begins a document of the type that the tile stands for. */
export const newDocument = (item: WorkAppTile, { go }: Pick<Opener, 'go'>) =>
  go(item.type === Constants.BOTH ? 'NewTransferBill' : 'NewBill', { item })

/** What a tap on a tile does. Its name decides, but companies call types of documents like the requests too. */
export function openApp(tile: WorkAppTile, from: Opener) {
  if (tile.name === allApps.name) return from.openAllApps?.()
  const known = tile.id === undefined ? [...offered, ...requests] : offered
  const app = known.find(([name]) => name === tile.name)
  if (app) app[3](from)
  else newDocument(tile, from)
}
