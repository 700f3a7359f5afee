import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Deletes a counterparty with its accounts. */
export const DeleteContacts =
  (id: number): Thunk =>
  () =>
    ask(() => Api.DeleteContacts(undefined, id), {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast('删除成功')
        deviceEvents.emit('Notify_Refresh_ContactsList', undefined)
      },
    })
