import { getStampApproval } from '@/page/approval/ApprovalDetailActions'
import { getContractApprovalDetail } from '@/page/contract/ContractActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'

/** Where a message is opened from: a page in sight, or the app itself for a notification. */
export interface Opener extends Pick<Screen, 'dispatch'> {
  navigation: Pick<Screen['navigation'], 'push'>
  /** Loads the list anew that the user came from. */
  reload?(): void
}

/** What a message or a notification tells of its matter. */
export interface Matter {
  /** The entry of the message centre. */
  id?: number | string
  scene?: string
  /** The document under approval, with the kind of its run. */
  objectId?: number | string
  processType?: string
  title?: string
  orderId?: number | string
  reportId?: number | string
}

type Scenes = Record<string, (matter: Matter, opener: Opener) => void>

/** How what each scene is about is opened. One that leads nowhere has no entry. */
export const byScene = (scenes: Scenes) => new Map<string | undefined, Scenes[string]>(Object.entries(scenes))

const refreshList = (opener: Opener) => () => opener.reload?.()

/** Opens a document as its approver or as somebody else. */
export function openApproval({ objectId = '', processType, title = '' }: Matter, detailType: string, opener: Opener) {
  const { dispatch, navigation } = opener
  const id = Number(objectId)
  if (processType === Constants.Progress_STAMP) dispatch(getStampApproval(id, detailType, title, opener))
  else if (processType === Constants.Progress_Contract_New)
    dispatch(getContractApprovalDetail(id, detailType, title, opener))
  else navigation.push('BillDetailPage', { id, refreshList: refreshList(opener) })
}

/** Opens the document behind an order. With `pushType` the page offers what can be done with the order. */
export const openOrderDocument = ({ orderId = '' }: Matter, opener: Opener, pushType?: string) =>
  opener.navigation.push('BillDetailPage', {
    id: Number(orderId),
    routeName: 'MessageJump',
    refreshList: refreshList(opener),
    ...(pushType && { pushType }),
  })

/** What messages and notifications open alike. */
export const commonScenes: Scenes = {
  [Constants.AUDIT_REFER]: (_, { navigation }) =>
    navigation.push('ApprovalList', { initPageIndex: 2, hideLeft: false }),
  [Constants.AUDIT_SYS_REMIND]: (_, { navigation }) => navigation.push('ApprovalList', { initPageIndex: 1 }),
  [Constants.CASHFLOW_DAILY]: ({ reportId }, { navigation }) =>
    navigation.push('CashFlowDailyDetail', { id: Number(reportId) }),
  [Constants.CASHFLOW_WEEKLY]: ({ reportId }, { navigation }) =>
    navigation.push('CashFlowWeeklyDetail', { id: Number(reportId) }),
  [Constants.EMPLOYEE_CORP_JOIN]: (_, { navigation }) => navigation.push('EmployeeToBeAdded'),
}
