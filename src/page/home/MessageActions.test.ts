/*
 * Runs the message actions against a real store, with the Api methods replaced by spies and a
 * small object standing in for the screen. Each step queues a reply, awaits the action and then
 * looks at the page, the store or both.
 */
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { createAppStore } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { deleteMessage, getMessageList, getUnReadMessageCount } from './MessageActions'

jest.mock('@/service/log')

type Messages = Parameters<typeof getMessageList>[2]
const messages = (count: number) => Array.from({ length: count }, (_, id) => ({ id, title: '待您审批' })) as Messages

function listPage() {
  const page = {
    state: { ...newList, messageList: [] as Messages },
    isGone: false,
    // Every patch replaces the state object, so callers must read page.state afresh instead of
    // keeping a reference to it.
    setState(patch: object) {
      page.state = { ...page.state, ...patch }
    },
  }
  return page
}

test('messages come page by page, and a failed page takes all of them off the screen', async () => {
  const { dispatch } = createAppStore()
  const page = listPage()
  const ask = jest.spyOn(Api, 'getMessageList')
  // Page number and held messages are read at each call, so every call continues from what the
  // previous one left.
  const next = () =>
    dispatch(
      getMessageList(
        2,
        page.state.page,
        page.state.messageList,
        page as unknown as Parameters<typeof getMessageList>[3],
      ),
    )

  // A full page of 10 leaves showFoot at 0 and moves the page on from 1 to 2.
  ask.mockResolvedValueOnce({ code: 200, data: { list: messages(10) } })
  await next()
  expect(ask).toHaveBeenLastCalledWith({ pageNum: 1, pageSize: 10, categoryDid: 2 })
  expect(page.state).toMatchObject({ page: 2, showFoot: 0, showException: false })
  // Only 3 of 10 came, so this was the last page: showFoot turns 1, and the list holds 10 + 3 =
  // 13.
  ask.mockResolvedValueOnce({ code: 200, data: { list: messages(3) } })
  await next()
  expect(page.state).toMatchObject({ page: 3, showFoot: 1 })
  expect(page.state.messageList).toHaveLength(13)

  ask.mockRejectedValueOnce(new TransportFailure('unreachable'))
  await next()
  expect(page.state).toMatchObject({ messageList: [], showFoot: 0, showException: true, showReload: true })
})

test('deleted messages leave the list, the store and the count of unread ones', async () => {
  const { dispatch, getState } = createAppStore()
  const page = listPage()
  const count = jest.spyOn(Api, 'getUnReadCount').mockResolvedValue({ code: 200, data: 4 })
  await dispatch(getUnReadMessageCount())
  // A negative count is ignored by the action, so the 4 stored just before must survive.
  count.mockResolvedValueOnce({ code: 200, data: -1 })
  await dispatch(getUnReadMessageCount())
  expect(getState().messageReducer.unreadCount).toBe(4)

  // Queued for the recount that the deletion sets off through updateMessageList; later calls would
  // get 4 again.
  count.mockResolvedValueOnce({ code: 200, data: 0 })
  const trash = jest.spyOn(Api, 'deleteMessage').mockResolvedValue({ code: 200, data: null })
  // Drops id 0 and keeps ids 1 and 2, matching the ids passed to deleteMessage.
  const [, ...remaining] = messages(3)
  await dispatch(deleteMessage([0], remaining, page))
  expect(trash).toHaveBeenCalledWith([0])
  expect(page.state).toMatchObject({ isEidt: false, messageList: remaining })
  expect(getState().messageReducer).toMatchObject({ unreadCount: 0, messageList: remaining })
})
