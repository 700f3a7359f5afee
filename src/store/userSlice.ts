import { ActionTypes } from '@/service/ActionTypes'
import type { UserAuthes } from '@/service/AuthTool'
import type { PersonalInfo, UserData } from '@/service/UserData'
import type { AppAction } from './actions'

export interface UserSlice {
  userData: UserData | null
  userInfo: PersonalInfo | null
  /** The rights in the current company, by their key. */
  userAuthes: UserAuthes | null
}

const start: UserSlice = { userData: null, userInfo: null, userAuthes: null }

export function userReducer(slice: UserSlice = start, action: AppAction): UserSlice {
  switch (action.type) {
    case ActionTypes.SetUserData:
      return { ...slice, userData: action.userData, userAuthes: action.userAuthes }
    case ActionTypes.SetUserInfo:
      return { ...slice, userInfo: action.userInfo, userData: withPhone(slice.userData, action.userInfo?.phone) }
    case ActionTypes.Reset:
      return start
    default:
      return slice
  }
}

/** The company may have corrected the number since the login: codes go to the new one. */
function withPhone(userData: UserData | null, phone: string | undefined) {
  return userData && phone && phone !== userData.phone ? { ...userData, phone } : userData
}
