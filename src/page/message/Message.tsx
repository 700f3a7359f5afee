/*
 * Lists messages page by page, opens them and lets the user delete several at once. `useOwnList`
 * loads the rows into the screen's state and loads again on `notify.update`. `isEidt` switches the
 * meaning of a press: a row is opened in one mode and ticked in the other, where pulling to
 * refresh and loading further pages are off too. Opening marks the row as viewed here at once,
 * without waiting for a reply.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { deleteMessage, getMessageList, getUnReadMessageCount } from '@/page/home/MessageActions'
import { ask } from '@/screen/ask'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { NotifyMessage } from '@/service/endpoints/messageApi'
import { newList } from '@/store/pagedSlice'
import { MessageJump } from './MessageJump'
import { NewsCard } from './NewsCard'
import type { MessageRoutes } from './routes'

const start = { ...newList, messageList: [] as NotifyMessage[], isEidt: false }

/** The messages of one kind, or all of them. They can be deleted. */
export function Message() {
  const [{ isEidt }, screen] = useScreen<typeof start, MessageRoutes['Message']>(start)
  const { categoryDid = '', updateMessageCount } = screen.params ?? {}
  const { list, rows, reload } = useOwnList<NotifyMessage, 'messageList'>(screen, 'messageList', {
    load: (page, held) => getMessageList(categoryDid, page, held, screen),
    reloadOn: ['notify.update'],
  })
  const ticks = useTicks<NotifyMessage>(({ id }) => id)
  const { navigation, dispatch } = screen

  // The callback is optional, since the page can be opened without parameters.
  const back = () => {
    navigation.goBack()
    updateMessageCount?.()
  }
  const switchMode = () => {
    // Ticks are dropped on the way in and out, so an earlier selection can't end up in a later
    // deletion.
    ticks.set([])
    screen.setState({ isEidt: !isEidt })
  }
  const remove = async (chosen: NotifyMessage[]) => {
    // `includes` compares by identity: `chosen` must hold the row objects of the list, not copies
    // with the same ids.
    const left = rows.filter((row) => !chosen.includes(row))
    const ids = chosen.map(({ id }) => id).reverse()
    // The messages behind have moved up: the next page would leave some out.
    if ((await dispatch(deleteMessage(ids, left, screen))) === 'done') reload()
  }
  // Copies the matching row and keeps the others as they are. It reads `screen.state` rather than
  // the rendered rows, so the change builds on the current list.
  const view = (message: NotifyMessage) =>
    screen.setState({
      messageList: screen.state.messageList.map((row) => (row.id === message.id ? { ...row, viewed: true } : row)),
    })
  const open = (item: NotifyMessage) => {
    view(item)
    navigation.push('MessageDetail', { item })
  }
  // Fetches the full message before deciding where to go. If it leads on, `MessageJump` takes
  // over; otherwise, or if no message came, the detail page opens with the row already held.
  const jump = (item: NotifyMessage) => {
    view(item)
    void dispatch(() =>
      ask(() => Api.getMessageDetial(undefined, item.id), {
        done(message) {
          if (message && MessageJump.leadsOn(message))
            MessageJump.approvalDetail(message, { dispatch, navigation, reload })
          else navigation.push('MessageDetail', { item })
          // Asked for after the detail has come, whichever page opens.
          void dispatch(getUnReadMessageCount())
        },
      }),
    )
  }

  return (
    <Page
      title="消息中心"
      back={back}
      right={rows.length > 0 && <NavBarButton rightFunc={switchMode}>{isEidt ? '完成' : '编辑'}</NavBarButton>}
      bottom={
        isEidt && (
          <TickBar rows={rows} ticks={ticks} none="请选择要删除的消息" main={['删除', (all) => void remove(all)]} />
        )
      }
    >
      <RefreshListView
        {...list}
        {...(isEidt && { onRefresh: undefined, onEndReached: undefined })}
        renderItem={(item) => (
          <NewsCard
            {...item}
            text={item.content}
            unread={!item.viewed}
            ticked={isEidt ? ticks.isTicked(item) : undefined}
            onPress={() => (isEidt ? ticks.tick(item) : open(item))}
            more={() => jump(item)}
          />
        )}
      />
    </Page>
  )
}
