import type { Id } from '../ApiReply'
import { get } from '../endpoint'
import type { TokenPair } from '../session'

export interface Province {
  id: Id
  province: string
  cities: City[]
}

export interface City {
  id: Id
  city: string
}

export interface Bank {
  id: Id
  bank: string
}

export interface SubBank {
  /** Nothing for a branch whose name was typed. */
  id?: Id
  bankBranch: string
}

/** A unit of the company's organization. */
export interface OrgNode {
  id: Id
  name: string
  children?: OrgNode[] | null
}

/** Token refresh, regions, banks and their branches, service phone, version, organization tree. */
export const commonApi = {
  refreshToken: get<TokenPair>('/v1/pub/token/'), // refresh token
  getProvinceCity: get<Province[] | null>('/v1/dictionary/province'),
  getBankList: get<Bank[] | null>('/v1/dictionary/bank'),
  getSubBankList: get<SubBank[] | null>('/v1/dictionary/bank/'), // bank id + /branch/ + city id
  getServiceTel: get<string | null>('/gateway/m/cfg/tel'),
  getLastVersion: get<{ code?: number | string } | null>('/gateway/m/cfg/version'),
  getOrganization: get<OrgNode[] | null>('/v1/organization/tree'),
}
