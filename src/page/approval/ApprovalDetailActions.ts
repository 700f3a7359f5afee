/*
 * Thunks that read an approval and hand it on, keeping nothing in the store themselves. Some push
 * a page with the reply as its parameters, so that page opens with its data already there; one
 * fills a popup with reasons. `updateApprovalProgress` opens nothing: it emits the fresh document
 * as an event, and the listening pages decide whether it is theirs.
 */
import type { ReasonGridModalHandle } from '@/component/popup/ReasonGridModal'
import { ask } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { decisionErrors } from './ApprovalActions'
import { documentKinds } from './documentKinds'
import { opensApproval } from './opensApproval'

interface Opener {
  navigation: Pick<Screen['navigation'], 'push'>
}

export const getBusinessApproval = opensApproval(
  (id) => Api.businessApproval(undefined, `${id}/audit`),
  (navigation, params) => navigation.push('BusinessApprovalDetail', params),
)

/** Opens a run of any kind by itself. */
export const getApprovalDetail =
  (runId: Id, type: string, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.approvalDetail(undefined, runId), {
      ...decisionErrors,
      needsData: true,
      done: (approvalDetail) => navigation.push('ApprovalDetail', { type, approvalDetail }),
    })

/** Opens the course of a run alone. */
export const getApprovalData =
  (runId: Id, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.approvalDetail(undefined, runId), {
      hud: false,
      failed: '获取数据失败',
      // A reply may come without data, so no page opens then and the server's message is shown, or
      // the fixed text if that is empty.
      done: (approvalData, msg) =>
        approvalData ? navigation.push('ApprovalSinglePage', { approvalData }) : Tool.showToast(msg || '获取数据失败'),
    })

interface Reason {
  name: string
  checked: boolean
}

/** Offers the reasons for which money may be asked, with the present one marked. */
export const getBusinessReason =
  (current: string, { businessReason }: { businessReason: ReasonGridModalHandle<Reason> }): Thunk =>
  () =>
    ask(() => Api.businessReason(), {
      toast: Tool.showErrorToast,
      fault: '网络错误',
      done(reasons) {
        // With no reasons the popup stays shut. For `current` 'B' and the reasons A and B, only B
        // is checked.
        if (reasons?.length) businessReason.show(reasons.map((name) => ({ name, checked: name === current })))
      },
    })

/** Something happened to an approval elsewhere: pages that show its document take it anew. */
export const updateApprovalProgress =
  ({ processType, objectId }: { processType: string; objectId: Id }): Thunk =>
  () => {
    // Requests compete per document: a second one for `AUDIT_STAMP 5` outdates the first, but not
    // one for `AUDIT_STAMP 6`.
    const isNewest = overtake(updateApprovalProgress, `${processType} ${objectId}`)
    // A type without an entry or without `read` ends the whole chain here: nothing is requested
    // and the thunk returns undefined. A failed read is swallowed, so pages keep what they show.
    return documentKinds[processType]?.read?.(objectId).then(
      ({ data }) => {
        if (data && isNewest()) deviceEvents.emit('Notify_Approval_Process', data)
      },
      () => {},
    )
  }
