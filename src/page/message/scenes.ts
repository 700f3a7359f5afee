import { openApproval } from '@/page/approval/documentKinds'
import type { Opener as DocumentOpener } from '@/page/approval/documentKinds'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'

/** Where a message is opened from: a page in sight, or the app itself for a notification. */
export interface Opener extends DocumentOpener {
  /** Loads the list anew that the user came from. */
  reload?(): void
}

/** What a message or a notification tells of its matter. */
export interface Matter {
  /** The entry of the message centre. */
  id?: Id
  scene?: string
  /** The document under approval, with the kind of its run. */
  objectId?: Id
  processType?: string
  title?: string
  orderId?: Id
  reportId?: Id
}

type Scenes = Record<string, (matter: Matter, opener: Opener) => void>

/** How what each scene is about is opened. One that leads nowhere has no entry. */
export const byScene = (scenes: Scenes) => new Map<string | undefined, Scenes[string]>(Object.entries(scenes))

const refreshList = (opener: Opener) => () => opener.reload?.()

/** Opens the document that was filed or decided. */
export const openApprovalOf = ({ objectId = '', processType, title }: Matter, detailType: string, opener: Opener) =>
  openApproval({ objectId, type: processType, title }, detailType, opener, {
    refreshList: refreshList(opener),
  })

/** Opens the document behind an order. With `pushType` the page offers what can be done with the order. */
export const openOrderDocument = ({ orderId = '' }: Matter, opener: Opener, pushType?: string) =>
  opener.navigation.push('BillDetailPage', {
    id: orderId,
    routeName: 'MessageJump',
    refreshList: refreshList(opener),
    ...(pushType && { pushType }),
  })

/** What messages and notifications open alike. */
export const commonScenes: Scenes = {
  [Constants.AUDIT_REFER]: (_, { navigation }) =>
    navigation.push('ApprovalList', { initPageIndex: 2, hideLeft: false }),
  [Constants.AUDIT_SYS_REMIND]: (_, { navigation }) => navigation.push('ApprovalList', { initPageIndex: 1 }),
  [Constants.CASHFLOW_DAILY]: ({ reportId = '' }, { navigation }) =>
    navigation.push('CashFlowDailyDetail', { id: reportId }),
  [Constants.CASHFLOW_WEEKLY]: ({ reportId = '' }, { navigation }) =>
    navigation.push('CashFlowWeeklyDetail', { id: reportId }),
  [Constants.EMPLOYEE_CORP_JOIN]: (_, { navigation }) => navigation.push('EmployeeToBeAdded'),
}
