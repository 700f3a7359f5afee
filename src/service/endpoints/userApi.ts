import type { Id } from '../ApiReply'
import { get, post, put } from '../endpoint'
import type { PersonalInfo, UserData } from '../UserData'
import type { HiddenDetails } from './contactsApi'

/** One of the company's own accounts, which it pays from and collects on. */
export interface CashAccount {
  id: Id
  name: string
}

export interface NoDisturb {
  switchOn: boolean
  /** Hours and minutes: "06:00". */
  startTime: string
  endTime: string
}

export interface FollowedContract {
  id: Id
  name?: string
  /** The name of its category. */
  label?: string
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
  id: Id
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

/** The visitor account and company-code logins, the profile, pay password and payment accounts. */
export const userApi = {
  touristAccount: get('/gateway/m/cfg/visitor'),
  loginWithPassword: post<UserData | null>('/gateway/m/login'),
  loginWithMessageAuth: post<UserData | null>('/gateway/m/login/verify'),
  getSmsCode: get('/gateway/m/login/captcha'),
  serviceProtocol: get('/gateway/m/protocol'),
  getUserInfo: get<PersonalInfo>('/v1/personal/info/v2'),
  modifyAvatar: put<unknown, { value: string }>('/v1/personal/avatar', 'query'),
  updateIdentifyNo: put('/v1/personal/identity', 'query'),
  updateEmail: put('/v1/personal/email', 'query'),
  updateQQ: put('/v1/personal/qq', 'query'),
  updateWechat: put('/v1/personal/wechat', 'query'),
  modifyPassword: put('/v1/personal/password'),
  getFollowData: get<FollowData | null>('/v1/personal/follow'),
  getNoDisturb: get<NoDisturb | null>('/v1/personal/setting/nodisturb'),
  setNoDisturb: post('/v1/personal/setting/nodisturb'),
  userTrace: post('/v1/trace/visit'),
  getPayAccountList: get<CashAccount[] | null>('/v1/cashaccount/v2'),
  getCashAccountList: get<CashAccount[] | null>('/v1/cashaccount/v2'),
  setPayPassword: post('/v1/employee/tradepassword'), // ?tradePassword= + pay password
  resetPayPassword: put('/v1/employee/tradepassword'), // ?captcha= + SMS code + &tradePassword= + pay password
  getPayPasswordSmsCode: get('/v1/pub/captcha'),
  hidePersonInfo: put<null, HiddenDetails>('/v1/personal/hide'),
}
