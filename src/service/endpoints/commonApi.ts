import { get } from '../endpoint'
import type { TokenPair } from '../session'

/** Token refresh, regions, banks and their branches, service phone, version, organization tree. */
export const commonApi = {
  refreshToken: get<TokenPair>('/v1/pub/token/'), // refresh token
  getProvinceCity: get('/v1/dictionary/province'),
  getBankList: get('/v1/dictionary/bank'),
  getSubBankList: get('/v1/dictionary/bank/'), // bank id + /branch/ + city id
  getServiceTel: get('/gateway/m/cfg/tel'),
  getLastVersion: get('/gateway/m/cfg/version'),
  getOrganization: get('/v1/organization/tree'),
}
