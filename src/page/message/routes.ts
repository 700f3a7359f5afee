import type { MessageGroup, NotifyMessage } from '@/service/endpoints/messageApi'
import type { Bulletin } from '@/service/endpoints/noticeApi'

export interface MessageRoutes {
  /** `refreshCount`: the user comes back, and has read some. */
  MessageService: { refreshCount?: () => void } | undefined
  /** The messages of one group, else all of them. */
  Message: { categoryDid?: MessageGroup['categoryDid']; updateMessageCount?: () => void } | undefined
  MessageDetail: { item: Pick<NotifyMessage, 'id'>; refreshList?: () => void }
  Notice: undefined
  NoticeDetail: { item: Pick<Bulletin, 'id'> }
  WaitingPrintList: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends MessageRoutes {}
}
