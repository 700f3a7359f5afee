import { get } from '../endpoint'

/** A notice of the company to its staff. */
export interface Bulletin {
  id: number
  title: string
  createTime: number
  createEmp?: string
  /** HTML. */
  content: string
}

/** Notices, the service rule and the to-do counts. */
export const noticeApi = {
  getNoticeList: get('/v1/bulletin'),
  noticeDetail: get('/v1/bulletin/'), // id
  serviceRule: get('/gateway/m/cfg/protocol'),
  getPersonalTodo: get('/v1/personal/todo/stat'),
}
