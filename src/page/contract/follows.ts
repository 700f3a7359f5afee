/*
 * Builds thunks that send a follow or unfollow request and then set the flag on the matching row
 * of the list already in the store. Nothing is loaded again for this, which is why the rows keep
 * their order.
 */
import { ask } from '@/screen/ask'
import { unseen } from '@/screen/unseen'
import { ActionTypes } from '@/service/ActionTypes'
import type { ApiReply, Id } from '@/service/ApiReply'
import { deviceEvents } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'

type Call = (params: undefined, suffix: string) => Promise<ApiReply<unknown>>

/** Makes the action that follows a project or a contract, or stops following it. The lists keep their place. */
export const follows =
  (slice: 'contractReducer' | 'projectReducer', call: Call, followed: boolean) =>
  (id: Id): Thunk =>
  (dispatch, getState) =>
    ask(() => call(undefined, `${id}/follow`), {
      done() {
        // Gives a new array in which the matching row alone is a new object. An id that is not on
        // the list changes no row.
        const mark = <Row extends { id: Id }>(rows: Row[]) =>
          rows.map((row) => (row.id === id ? { ...row, followed } : row))
        const { contractReducer, projectReducer } = getState()
        if (slice === 'contractReducer')
          dispatch({ type: ActionTypes.UpdateContractList, contractList: mark(contractReducer.contractList) })
        else dispatch({ type: ActionTypes.UpdateProjectList, projectList: mark(projectReducer.projectList) })
        // Sent for projects as well as contracts, after the store has the new flag.
        unseen(() => deviceEvents.emit('Notify_Refresh_Contract_List'))
      },
    })
