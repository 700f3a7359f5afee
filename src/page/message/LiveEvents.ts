import { reloadApprovalLists } from '@/page/approval/list/approvalLists'
import { getUnReadMessageCount, setMessageCount } from '@/page/home/MessageActions'
import { getUserInfo } from '@/page/login/UserActions'
import { unseen } from '@/screen/unseen'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { deviceEvents } from '@/service/events'
import type { EventName } from '@/service/events'
import { MQTTClient } from '@/service/liveEvents'
import { session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { appStore } from '@/store/createAppStore'
import type { Thunk } from '@/store/createAppStore'
import type { MessageCounts } from '@/store/rowTypes'

type Refresh = () => void

const loads =
  (action: () => Thunk): Refresh =>
  () =>
    void appStore().dispatch(action())
const tells =
  (event: EventName): Refresh =>
  () =>
    (deviceEvents.emit as (event: EventName) => void)(event)

const approvalLists = loads(reloadApprovalLists)
const orders = [tells('Notify_Refresh_OrderList'), tells('Notify_Refresh_Billing_List')]

/** What each event refreshes. The list of what waits for the user also brings their count. */
const refreshes = new Map<string, readonly Refresh[]>([
  [Constants.Message_Event_Asset, [tells('Notify_Home_Data')]],
  [Constants.Message_Event_Audit, [approvalLists, tells('Notify_Refresh_Billing_Detail')]],
  [Constants.Message_Event_Notify, [loads(getUnReadMessageCount), tells('notify.update')]],
  [Constants.Message_Event_OrderNew, orders],
  [Constants.Message_Event_OrderUpdate, [approvalLists, ...orders]],
  [Constants.Message_Event_UserInfo, [loads(getUserInfo), tells('Notify_Refresh_MinePage')]],
])

const due = new Set<Refresh>()
let waiting: ReturnType<typeof setTimeout> | undefined

/** A night's events arrive all at once: what they refresh is refreshed once, when they have come. */
function refreshSoon(those: readonly Refresh[]) {
  for (const refresh of those) due.add(refresh)
  clearTimeout(waiting)
  waiting = setTimeout(() => {
    const all = [...due]
    due.clear()
    if (session.accessToken) unseen(() => all.forEach((refresh) => refresh()))
  }, 300)
}

/** Acts upon a message of the live channel. What can't be read is dropped. */
export function _handleMessage(payload: string) {
  const { event = '', eventData } = read(payload)
  if (event === Constants.Message_Event_UserLogin) _exitSystem(eventData)
  if (event === Constants.Message_Event_Notify)
    appStore().dispatch(setMessageCount((eventData || null) as MessageCounts | null))
  refreshSoon(refreshes.get(event) ?? [])
}

function read(payload: string): { event?: string; eventData?: unknown } {
  try {
    const { content } = JSON.parse(payload) as { content: string }
    return (JSON.parse(content) as object | null) ?? {}
  } catch {
    return {}
  }
}

/** Ends the session here when the user has logged in on another device. */
function _exitSystem(deviceId: unknown) {
  device.native.getDeviceId((own) => {
    if (Tool.isEmptyString(deviceId) || deviceId === own) return
    MQTTClient.close()
    due.clear()
    globalThis.LoginOutView.show()
  })
}
