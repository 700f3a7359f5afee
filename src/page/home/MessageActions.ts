import { ask } from '@/screen/ask'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { MessageGroup, NotifyMessage } from '@/service/endpoints/messageApi'
import { log } from '@/service/log'
import { Push } from '@/service/push'
import { Tool } from '@/service/Tool'
import type { FooterAction } from '@/store/actions'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { MessageCounts } from '@/store/rowTypes'

const { No_net } = Constants

/** Loads what a page shows of the newest messages. A failure leaves what it shows. */
const intoMessageData =
  <Data>(call: () => Promise<ApiReply<Data | null>>) =>
  (screen: Pick<Screen<{ messageData: Data }>, 'setState'>): Thunk =>
  () =>
    ask(call, {
      hud: false,
      failed: No_net,
      done(messageData) {
        if (messageData) screen.setState({ messageData })
      },
    })

export const getHomeMessage = intoMessageData(() => Api.getHomeMessage())
export const getMessageNewest = intoMessageData(() => Api.getMessageNewest())

const none = { text: '暂无数据' }
const messages = <Row>(page: number, held: Row[], screen: ListScreen<Row, 'messageList'>) => ({
  page,
  held,
  into: ownPage(screen, 'messageList'),
  failure: 'drops' as const,
  empty: none,
  noList: { ...none, drops: true },
})

/** One page of the messages of a group. */
export const getMessageList =
  (
    categoryDid: MessageGroup['categoryDid'],
    page: number,
    held: NotifyMessage[],
    screen: ListScreen<NotifyMessage, 'messageList'>,
  ): Thunk =>
  () =>
    loadPage({
      ...messages(page, held, screen),
      ask: (paging) => Api.getMessageList({ ...paging, categoryDid }),
    })

/** The groups of service reminders, all at once. */
export const getMessageGroup =
  (held: MessageGroup[], page: number, screen: ListScreen<MessageGroup, 'messageList'>): Thunk =>
  () =>
    loadPage({
      ...messages(page, held, screen),
      ask: async () => {
        const reply = await Api.getMessageGroup()
        return { ...reply, data: reply.data && { list: reply.data } }
      },
    })

export const setMessageListFooter = (showFoot: FootState): FooterAction<'messageReducer'> => ({
  type: 'SetMessageListFooter',
  showFoot,
})

/** Keeps the messages as the list shows them now. */
export const updateMessageList =
  (messageList: NotifyMessage[]): Thunk =>
  (dispatch) => {
    void dispatch(getUnReadMessageCount())
    dispatch({ type: 'UpdateMessageList', messageList })
  }

/** Opening a message marks it as read at the service. */
export const readMessage =
  (id: NotifyMessage['id']): Thunk =>
  (dispatch) =>
    Api.getMessageDetial(undefined, id).then(
      () => dispatch(getUnReadMessageCount()),
      (failure: unknown) => log('消息标记已读失败: ', failure),
    )

/** Counts the unread messages, for the app's icon too. A failure leaves the old count. */
export const getUnReadMessageCount = (): Thunk => (dispatch) =>
  Api.getUnReadCount().then(
    ({ data }) => {
      const unreadCount = Number(data ?? -1)
      if (unreadCount < 0) return
      Push.setBadge(unreadCount)
      dispatch({ type: 'SetMessageUnReadCount', unreadCount })
    },
    () => {},
  )

type EditedList = Pick<Screen<{ isEidt: boolean; messageList: NotifyMessage[] }>, 'setState'>

/** Deletes messages; `remaining` is the list without them. */
export const deleteMessage =
  (ids: NotifyMessage['id'][], remaining: NotifyMessage[], screen: EditedList): Thunk =>
  (dispatch) =>
    ask(() => Api.deleteMessage(ids), {
      failed: No_net,
      fault: No_net,
      done() {
        Tool.showToast('已删除')
        dispatch(updateMessageList(remaining))
        screen.setState({ isEidt: false, messageList: remaining })
      },
    })

/** The unread reminders of each group, as a live event told them. */
export const setMessageCount = (messageCounts: MessageCounts | null) =>
  ({ type: 'SetMessageCount', messageCounts }) as const
