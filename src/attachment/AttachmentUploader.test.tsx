/*
 * Renders the uploader with a faked `fetch` and checks the cover, the toasts and `getFiles` while
 * uploads arrive out of order, fail, or outlive the page. `pick` mounts the uploader and starts
 * the uploads; `answer` then settles one of them by its file name. The flag `covered` follows the
 * HUD events and is shared by all tests here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import { AttachmentUploader } from './AttachmentUploader'
import type { AttachmentUploaderHandle } from './AttachmentUploader'
import { nameOf } from './files'

jest.mock('@/service/log')

const toast = jest.spyOn(Tool, 'showToast')
const showMenu = jest.fn()
let covered = false
deviceEvents.listen('Hud_Show_Listen', () => {
  covered = true
})
deviceEvents.listen('Hud_Hide_Listen', () => {
  covered = false
})

/** Answers the uploads one by one, in any order. */
const answers = new Map<string, (reply: object) => void>()
globalThis.fetch = jest.fn((_address, request) => {
  const { originalFilename } = JSON.parse(String(request?.body)) as { originalFilename: string }
  // The promise stays open until `answer` calls the stored function, which lets a test choose the
  // order of arrival.
  return new Promise<Response>((answer) =>
    answers.set(originalFilename, (reply) => answer(new Response(JSON.stringify(reply)))),
  )
})
const answer = (name: string, reply: object = { code: 200, data: { resource: name, filename: name } }) =>
  act(async () => {
    answers.get(name)?.(reply)
    // Reading the response and changing the list take further promise turns; the short wait lets
    // them finish inside `act`.
    await new Promise((done) => setTimeout(done, 10))
  })

async function pick(...names: string[]) {
  const uploader = createRef<AttachmentUploaderHandle>()
  const view = render(<AttachmentUploader ref={uploader} showSelectFileMenu={showMenu} maxCount={2} />)
  const pictures = names.map((filename) => ({ data: 'x', filename, size: 1, width: 1, height: 1 }))
  await act(async () => uploader.current?.selectFile(pictures))
  return { ...view, files: () => uploader.current?.getFiles().map(({ response }) => nameOf(response)) }
}

test('the page stays covered until the last picture of a pick is through; a refused one keeps no other back', async () => {
  const { files } = await pick('a', 'b', 'c')
  await answer('b')
  expect([covered, files()]).toEqual([true, ['b']])
  await answer('c', { code: 500, msg: '空间不足' })
  expect([covered, toast.mock.calls]).toEqual([true, [['空间不足']]])
  await answer('a')
  // `a` was picked first but arrived last, and so stands last: the list follows arrival.
  expect([covered, files()]).toEqual([false, ['b', 'a']])

  // Two files fill the `maxCount` of 2, so this press gives the toast; once `a` is removed, the
  // same press opens the menu.
  fireEvent.press(screen.getByLabelText('添加附件'))
  expect(toast).toHaveBeenLastCalledWith('最多上传2张图片')
  fireEvent.press(screen.getByLabelText('删除a'))
  fireEvent.press(screen.getByLabelText('添加附件'))
  expect(showMenu).toHaveBeenCalledTimes(1)
})

test('a picture lost on its way is told', async () => {
  jest.mocked(fetch).mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const { files } = await pick('a')
  expect([covered, files(), toast.mock.lastCall]).toEqual([false, [], ['网络出错']])
})

test('leaving the page uncovers the one behind it', async () => {
  const { unmount } = await pick('a')
  expect(covered).toBe(true)
  // The upload of `a` is still open here, so it is the unmount that lifts the cover, not an
  // answer.
  unmount()
  expect(covered).toBe(false)
  Tool.showHud()
  await answer('a')
  expect(covered).toBe(false)
})
