import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'

/** Counts what waits for the user's approval. A failure leaves the old count. */
export const getMineApprovalCount = (): Thunk => (dispatch) =>
  Api.approvalCount().then(
    ({ data }) => {
      if (!data) return
      const mineApprovalCount = data.audit ?? 0
      dispatch({ type: ActionTypes.SetMineApprovalCount, mineApprovalCount })
      deviceEvents.emit('Notify_MineApproval_Count', mineApprovalCount)
    },
    () => {},
  )
