import type { Id, Paged } from '../ApiReply'
import { get, post } from '../endpoint'

/** One entry of the message centre. */
export interface NotifyMessage {
  id: Id
  title: string
  content: string
  createTime: number
  /** False until it was opened. */
  viewed: boolean
  category: string
  /** Where the message leads: "scene", "orderId", "reportId", "processId". */
  parameters?: { key: string; value: string }[]
}

/** The service reminders of one kind. */
export interface MessageGroup {
  title: string
  categoryDid: Id
  /** The newest of them; a group without one is not listed. */
  empNotify?: Pick<NotifyMessage, 'createTime' | 'content'>
}

interface MessagePage {
  pageNum: number
  pageSize: number
  categoryDid: Id
}

/** The message centre. */
export const messageApi = {
  getMessageList: get<Paged<NotifyMessage> | null, MessagePage>('/v1/notify'),
  getMessageDetial: get<NotifyMessage | null>('/v1/notify/'), // id
  getUnReadCount: get<number | null>('/v1/notify/unread'),
  deleteMessage: post<unknown, NotifyMessage['id'][]>('/v1/notify/trash'),
  allReadMessage: get('/v1/notify/viewed/all'),
  getMessageFrom: get<{ objectId: Id; type: string } | null>('/v1/notify/'), // id + /audit
  getHomeMessage: get<NotifyMessage[] | null>('/v1/personal/home/notify'),
  getMessageNewest: get<MessageGroup | null>('/v1/notify/newest'),
  getMessageGroup: get<MessageGroup[] | null>('/v1/notify/group'),
}
