import { ActionTypes } from '@/service/ActionTypes'
import type { AppAction } from './actions'
import { noteReset } from './pagedSlice'

export interface FollowedContract {
  id: number
  name?: string
  amount?: number
  /** The approval state. */
  status?: string
  proj?: string
  signDate?: number
  planned?: number
  occurred?: number
  verified?: number
  followed?: boolean
}

export interface FollowedProject {
  id: number
  name?: string
  /** In units of 10,000 yuan; the other amounts are in yuan. */
  cost?: number
  paid?: number
  gained?: number
  payVerified?: number
  gainVerified?: number
  followed?: boolean
}

/** The contracts and projects that the user follows. */
export interface FollowData {
  contracts?: FollowedContract[]
  projects?: FollowedProject[]
}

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
    case ActionTypes.GetFollowDataError:
      return { ...slice, refreshing: false }
    case ActionTypes.UpdateFollowData:
      return { ...slice, followData: action.followData }
    case ActionTypes.Reset:
      noteReset()
      return start
    default:
      return slice
  }
}
