import { reloadApprovalLists } from '@/page/approval/list/approvalLists'
import { getUnReadMessageCount, readMessage } from '@/page/home/MessageActions'
import { getAllStampApplyList, getStampApplyList } from '@/page/stamp/StampActions'
import { AliCloudPush } from '@/platform/vendorKits'
import { openRoute } from '@/screen/navigation'
import { unseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import type { Push } from '@/service/push'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { byScene, commonScenes, openApprovalOf, openOrderDocument } from './scenes'
import type { Matter, Opener } from './scenes'

const approval = (detailType: string) => (matter: Matter, opener: Opener) => openApprovalOf(matter, detailType, opener)
const order = (matter: Matter, opener: Opener) => openOrderDocument(matter, opener, Constants.PUSH_ORDER)

const scenes = byScene({
  ...commonScenes,
  [Constants.AUDIT_REMIND]: approval(Constants.Approval_Mine_Self),
  [Constants.AUDIT_REJECT]: approval(Constants.Approval_Other),
  [Constants.AUDIT_ACCEPT]: approval(Constants.Approval_Other),
  [Constants.AUDIT_TERMINATE]: approval(Constants.Approval_Other),
  [Constants.ORDER_SYS_REMIND]: (_, { navigation }) => navigation.push('OrderCenterList'),
  [Constants.ORDER_PAY_REMIND]: order,
  [Constants.ORDER_PAY_SUCCESS]: order,
  [Constants.ORDER_GAIN_SUCCESS]: order,
  [Constants.ORDER_FAIL_ALERT]: order,
})

let endings: (() => void)[] = []
/** Who was bound or released last: an older answer of the kit must not bind a user who has left. */
let binding = 0

type PhoneHalf = Pick<typeof Push, 'setPushAlias' | 'deletePushAlias' | 'setBadge' | 'addPageListener'>

/** What the service pushes to this device. The app puts it in its place when it starts. */
export const pushNotifications: PhoneHalf = {
  setPushAlias(userId) {
    if (Tool.isEmptyString(userId)) return
    const turn = ++binding
    AliCloudPush.removePushAliasWithCallback(() => {
      if (turn === binding) AliCloudPush.setPushAlias(`${Constants.PushCenter}${userId}`)
    })
  },
  deletePushAlias() {
    binding++
    AliCloudPush.removePushAliasWithCallback(() => {})
  },
  setBadge(count) {
    if (device.os === 'ios') AliCloudPush.setBadgeNum(count)
  },
  addPageListener(page) {
    const { dispatch } = page as Pick<Screen, 'dispatch'>
    for (const end of endings) end()
    endings = [
      deviceEvents.listen('KAliCloudPush', () => void dispatch(getUnReadMessageCount())),
      deviceEvents.listen('KAliCloudPushOpen', (payload) => opened(payload, dispatch)),
    ]
  },
}

function opened(payload: unknown, dispatch: Screen['dispatch']) {
  const matter = read(payload)
  // It may still stand among the phone's notifications after its user has logged out.
  if (!matter || !session.accessToken) return
  if (!Tool.isEmptyString(matter.id)) void dispatch(readMessage(matter.id))
  // On top of whatever is open: a form that is half filled in stays below.
  scenes.get(matter.scene)?.(matter, { dispatch, navigation: { push: openRoute as Opener['navigation']['push'] } })
  unseen(() => dispatch(refreshApprovalList()))
}

/** Android hands over texts within a text. What can't be read is no notification of ours. */
function read(payload: unknown): Matter | undefined {
  try {
    const { extras } = (typeof payload === 'string' ? JSON.parse(payload) : (payload ?? {})) as { extras?: unknown }
    const matter: unknown = typeof extras === 'string' ? JSON.parse(extras) : extras
    return matter && typeof matter === 'object' ? matter : undefined
  } catch {
    return undefined
  }
}

/** Something was decided, filed or paid: the lists that tell of it are loaded anew. */
const refreshApprovalList = (): Thunk => (dispatch, getState) => {
  const { userData, userAuthes } = getState().userReducer
  void dispatch(reloadApprovalLists())
  const seesAll = userData?.type !== Constants.EMPLOYEE && AuthTool.getReadAuth(userAuthes, 'stampManage')
  void dispatch(seesAll ? getAllStampApplyList(1, []) : getStampApplyList(1, []))
}
