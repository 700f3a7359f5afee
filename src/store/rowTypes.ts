import type { JoinApplication } from '@/service/endpoints/corpApi'
import type { NotifyMessage } from '@/service/endpoints/messageApi'

/**
 * The row record of each list in the store. An area names its own here, and from then on every reader and
 * writer of that list is checked against it:
 *
 *   writeOffReducer: WriteOffRow
 */
export interface RowTypes {
  companyApplyReducer: JoinApplication
  messageReducer: NotifyMessage
}

/** A row whose area has not described it yet: it can be held and handed on, not read. */
export type RowOf<Key extends string> = Key extends keyof RowTypes ? RowTypes[Key] : object

/** The counts of unread reminders, as the latest live event gave them. */
export interface MessageCounts {
  count: number
  sub: { title: string; count: number }[]
}

/** What a few lists carry beside their rows. */
interface Counters {
  mineApprovalReducer: { mineApprovalCount: number }
  messageReducer: { unreadCount: number; messageCounts: MessageCounts | null }
  shopProductListReducer: { cartProductCount: number }
  employeeListReducer: { empApplyNum: number }
  employeeAppliedListReducer: { empApplyNum?: number }
}
export type CountersOf<Key extends string> = Key extends keyof Counters ? Counters[Key] : unknown
