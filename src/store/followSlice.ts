/*
 * Holds what the user follows and whether it is being loaded again. A load begins with the start
 * action and ends with success or error, and both endings clear `refreshing`.
 */
import { ActionTypes } from '@/service/ActionTypes'
import type { FollowData } from '@/service/endpoints/userApi'
import type { AppAction } from './actions'
import { noteReset } from './pagedSlice'

export interface FollowSlice {
  followData: FollowData | null
  refreshing: boolean
}

const start: FollowSlice = { followData: null, refreshing: false }

export function followReducer(slice: FollowSlice = start, action: AppAction): FollowSlice {
  switch (action.type) {
    case ActionTypes.GetFollowDataStart:
      return { ...slice, refreshing: action.refreshing }
    case ActionTypes.GetFollowDataSuc:
      return { followData: action.followData, refreshing: false }
    // The data shown before stays when a load fails.
    case ActionTypes.GetFollowDataError:
      return { ...slice, refreshing: false }
    // Replaces the data without ending a load under way.
    case ActionTypes.UpdateFollowData:
      return { ...slice, followData: action.followData }
    case ActionTypes.Reset:
      noteReset()
      return start
    default:
      return slice
  }
}
