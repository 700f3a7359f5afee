/*
 * Tests which list PictureViewer ends up showing when answers come late, fail or are already
 * there, and how PublicImageViewer deals with a refusal. The pages are replaced by one line of
 * text with the addresses and the start, so a test reads the outcome from the screen. `load`
 * leaves its promises open in `answers`, and the test settles them in the order it wants.
 */
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import type { ComponentType } from 'react'
import { PopupHost } from '@/component/popup/popupLayer'
import { Api } from '@/service/Api'
import { Tool } from '@/service/Tool'
import type { PicturePagesProps } from './PicturePages'
import { PictureViewer } from './PictureViewer'
import type { ImageViewerHandle } from './PictureViewer'
import { PublicImageViewer } from './PublicImageViewer'
import type { PublicImageViewerHandle } from './PublicImageViewer'

jest.mock('./PicturePages', () => {
  // Jest lifts this mock above the imports, so the factory fetches `Text` for itself.
  const { Text } = jest.requireActual<{ Text: ComponentType<{ children: string }> }>('@/component/base/Text')
  return {
    PicturePages: ({ pictures, start }: PicturePagesProps) => (
      <Text>{`${pictures.map(({ address }) => address).join()} from ${start}`}</Text>
    ),
  }
})

/**
 * One entry for each call of `load`, in order: `answers[1]` belongs to the second call.
 */
const answers: { answer: (addresses: string[]) => void; fail: () => void }[] = []
const load = jest.fn(
  (_keys: string[]) => new Promise<string[]>((answer, fail) => void answers.push({ answer, fail: () => fail() })),
)
const stored = (resource: string) => ({ response: { resource } })
/**
 * Runs the change, then waits 20 ms of real time inside `act`, so that promise chains and short
 * timers finish before the next check.
 */
const settled = (change?: () => void) =>
  act(async () => {
    change?.()
    await new Promise((done) => setTimeout(done, 20))
  })

test('only the list asked for last is shown; a list counts as loaded once its addresses are there', async () => {
  const viewer = createRef<ImageViewerHandle>()
  render(<PictureViewer ref={viewer} load={load} />, { wrapper: PopupHost })
  const show = (keys: string[], index: number) => settled(() => viewer.current?.showViewer(keys.map(stored), index))

  await show(['a'], 0)
  await show(['b', 'c'], 1)
  await settled(() => answers[1].answer(['/b', '/c']))
  // The answer for "a" comes last but belongs to turn 1 while the newest is 2, so it is dropped.
  await settled(() => answers[0].answer(['/a']))
  expect(screen.getByText('/b,/c from 1')).toBeOnTheScreen()
  await settled(() => viewer.current?.hideViewer())
  await show(['b', 'c'], 0)
  expect(screen.getByText('/b,/c from 0')).toBeOnTheScreen()
  // The keys "b,c" match the list already loaded: the second showing only changes the start, and
  // `load` stays at two calls.
  expect(load).toHaveBeenCalledTimes(2)
  await settled(() => viewer.current?.hideViewer())

  await show(['d'], 0)
  await settled(() => answers[2].fail())
  expect(screen.queryByText(/from/)).toBeNull()
  // The failure left "d" unmarked as loaded, so the same list is asked for again, as the fourth
  // call.
  await show(['d'], 0)
  await settled(() => answers[3].answer(['/d']))
  expect(screen.getByText('/d from 0')).toBeOnTheScreen()
})

test('a picture just taken is shown from its own bytes', async () => {
  const viewer = createRef<ImageViewerHandle>()
  // This `load` answers with the keys themselves: "b" shows as its own address, while "a" gives
  // way to its bytes.
  render(<PictureViewer ref={viewer} load={(keys) => Promise.resolve(keys)} />, { wrapper: PopupHost })
  const base64 = { data: 'AAAA', filename: 'a.png', size: 3, width: 1, height: 1 }
  await settled(() => viewer.current?.showViewer([{ ...stored('a'), base64 }, stored('b')], 0))
  expect(screen.getByText('data:image/png;base64,AAAA,b from 0')).toBeOnTheScreen()
})

test('a public picture that is refused stays closed and says why', async () => {
  const toast = jest.spyOn(Tool, 'showToast').mockImplementation(() => {})
  const asked = jest.spyOn(Api, 'getPublicFile').mockRejectedValueOnce({ code: 500, msg: '文件不存在' })
  const viewer = createRef<PublicImageViewerHandle>()
  render(<PublicImageViewer ref={viewer} />, { wrapper: PopupHost })
  // The index 1 is ignored, as only the first key is used. The refused request yields no address
  // for that one key, so the popup is not opened.
  await settled(() => viewer.current?.showViewer(['signature.png', 'other.png'], 1))
  expect([toast.mock.calls, screen.queryByText(/from/)]).toEqual([[['文件不存在']], null])
  await settled(() => viewer.current?.showViewer([]))
  expect(screen.queryByText(/from/)).toBeNull()
  asked.mockResolvedValueOnce({ code: 200, data: '/signature' })
  await settled(() => viewer.current?.showViewer(['signature.png']))
  expect(screen.getByText('/signature from 0')).toBeOnTheScreen()
})
