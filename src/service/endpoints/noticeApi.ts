import type { Id, Paged } from '../ApiReply'
import { get } from '../endpoint'

/** A notice of the company to its staff. */
export interface Bulletin {
  id: Id
  title: string
  createTime: number
  createEmp?: string
  /** HTML. */
  content: string
}

/** What still waits for the user. */
export interface PersonalTodo {
  /** Left to be repaid, in yuan. */
  amount?: number | null
  /** Documents that can be printed. */
  printCount?: number | null
}

/** Notices, the service rule and the to-do counts. */
export const noticeApi = {
  getNoticeList: get<Paged<Bulletin> | null>('/v1/bulletin'),
  noticeDetail: get<Bulletin | null>('/v1/bulletin/'), // id
  serviceRule: get<string | null>('/gateway/m/cfg/protocol'),
  getPersonalTodo: get<PersonalTodo | null>('/v1/personal/todo/stat'),
}
