import type { Id, Paged } from '../ApiReply'
import { get, post } from '../endpoint'
import type { Corporation, UserData } from '../UserData'

/** What the user learns of an own application to join a company. */
export interface JoinApplication {
  /** Storage key of the company's picture, or an empty text. */
  logo?: string
  fullName: string
  /** Why the company refused. */
  reason?: string
  /** The outcome, in the service's words. */
  resultTxt: string
  createTime?: number
}

type NewCorporation = Omit<Corporation, 'id'> & { userId?: Id }

/** Creating, joining, searching and switching companies. */
export const corpApi = {
  createCompany: post<UserData | null, NewCorporation>('/v1/corp'),
  applyJoinCompany: post<unknown, { name: string; userId?: Id; corpId: Id; remark: string }>('v1/pub/corp/join'),
  applyHistory: get<Paged<JoinApplication> | null, { pageNum: number; pageSize: number }>('/v1/corp/join/page'),
  loginWithCompany: get<UserData | null, { phone: string; corpId: Id }>('/v1/pub/login/corp'),
  searchCompany: get<Corporation[] | null, { name: string }>('/v1/pub/corp/list/light'),
  getJoinedCompany: get<Corporation[] | null>('/v1/corp/joined'),
  switchCompany: post<UserData | null>('/v1/personal/login/corp'), // ?phone= + phone + &corpId= + company id
}
