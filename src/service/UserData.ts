import type { Id } from './ApiReply'
import type { TokenPair } from './session'

/** One right of the user in the current company. */
export interface AuthEntry {
  /** `employee`, `order`, `corpReport`, `corpDoc`, `stampManage`, `project`, `contract` or `invoice`. */
  route: string
  readable?: boolean
  writable?: boolean
}

/** A company as lists and login replies give it. */
export interface Corporation {
  id: Id
  /** Fixed once the company exists. */
  fullName?: string
  /** The short name. */
  name?: string
  /** The address of the company's picture, or an empty text. */
  logo?: string
  serviceTel?: string
}

/** The signed-in user, as every login reply gives it. */
export interface UserData {
  /** The user within the current company. */
  id: Id
  /** The user's account, the same in every company. */
  userId?: Id
  name?: string
  phone?: string
  avatar?: string
  type?: 'BOSS' | 'FINANCE' | 'EMPLOYEE'
  status?: 'NONE' | 'CAPTCHA' | 'PERFECT' | 'NO_CORP' | 'OK'
  token?: TokenPair
  corporations?: Corporation[] | null
  corp?: Pick<Corporation, 'id' | 'name' | 'fullName'>
  corpRegistTime?: number
  authes?: AuthEntry[] | null
  apiPrefix?: string
}

/** The user's profile. */
export interface PersonalInfo {
  name?: string
  phone?: string
  avatar?: string
  gender?: string
  empStatus?: string
  org?: string
  role?: string
  jobText?: string
  identityNo?: string
  email?: string
  qq?: string
  wechat?: string
  /** True until the user has set a pay password. */
  tradePassEmpty?: boolean
  signUri?: string
}
