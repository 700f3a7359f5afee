/*
 * Tests the photo sheet from the press on a row to what `selectFile` receives, with the picker,
 * the camera permission, the alert and the log mocked. `take` sets the mocked answers, mounts and
 * opens a sheet and presses one row; the tests then look at the calls and at whether the sheet is
 * still open. They cover the size limit, the names given to pictures, the single-picture mode,
 * leaving early and a refused camera.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { requestCameraPermissionsAsync } from 'expo-image-picker'
import { createRef } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { PopupHost } from '@/component/popup/popupLayer'
import { pickPictures } from '@/platform/pickPictures'
import { systemAlert } from '@/platform/systemAlert'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import { PhotoPickerSheet } from './PhotoPickerSheet'

jest.mock('@/service/log')
jest.mock('@/platform/systemAlert')
jest.mock('@/platform/pickPictures')
jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: jest.fn() }))

const selectFile = jest.fn()
const toast = jest.spyOn(Tool, 'showToast')
const picture = (size: number, filename = 'a.jpg'): PickedImage => ({ data: '', filename, size, width: 1, height: 1 })
const named = (name: unknown) => expect.objectContaining({ filename: name }) as unknown
/**
 * Five random letters or digits and ".png": the name for a picture that brings none of its own, or
 * comes from the camera.
 */
const random: unknown = expect.stringMatching(/^[0-9A-Za-z]{5}\.png$/)

async function take(row: string, pictures: PickedImage[], { granted = true, noMultiple = false } = {}) {
  jest.mocked(requestCameraPermissionsAsync).mockResolvedValue({ granted } as never)
  jest.mocked(pickPictures).mockResolvedValue(pictures)
  const sheet = createRef<PopupHandle>()
  render(<PhotoPickerSheet ref={sheet} selectFile={selectFile} noMultiple={noMultiple} />, { wrapper: PopupHost })
  act(() => sheet.current?.show())
  fireEvent.press(screen.getByText(row))
  // The empty act lets the awaited permission and picker promises settle before the test looks at
  // the result.
  await act(async () => {})
}
/**
 * The cancel row stands in the sheet even while pictures are being read, so its presence tells
 * whether the sheet is open.
 */
const isOpen = () => screen.queryByText('取消') !== null

// Clears the recorded calls only. Mocked answers outlive a test, which is why `take` sets them
// each time.
afterEach(() => jest.clearAllMocks())

test('a picture of the largest size passes, one byte more drops the whole pick', async () => {
  await take('从相册中选取', [picture(10_485_760), picture(5, ' ')])
  expect(selectFile).toHaveBeenCalledWith([named('a.jpg'), named(random)])
  expect(isOpen()).toBe(false)
  selectFile.mockClear()
  // The limit is 10,485,760 bytes and the check is "greater than". Here the second picture is one
  // over, so the small one beside it is dropped too.
  await take('从相册中选取', [picture(5), picture(10_485_761)])
  expect(selectFile).not.toHaveBeenCalled()
  expect(toast).toHaveBeenCalledWith('图片大小超过限制')
})

test('a picture of a rare kind gets a name under which everybody can open it', async () => {
  await take('从相册中选取', [picture(5, 'a.webp'), picture(5, 'a.JPG')])
  expect(selectFile).toHaveBeenCalledWith([named('a.webp.png'), named('a.JPG')])
})

test('a single picture comes by itself from the album, and in a list from the camera under a name of its own', async () => {
  await take('从相册中选取', [picture(5)], { noMultiple: true })
  expect(selectFile).toHaveBeenLastCalledWith(named('a.jpg'))
  await take('拍照', [picture(5)], { noMultiple: true })
  expect(selectFile).toHaveBeenLastCalledWith([named(random)])
})

test('who leaves while large pictures are still being read gets none of them', async () => {
  // An empty pick leaves the sheet mounted and open, ready for a second press with a slower
  // picker.
  await take('从相册中选取', [])
  let read = (_pictures: PickedImage[]) => {}
  jest.mocked(pickPictures).mockReturnValue(
    new Promise((done) => {
      read = done
    }),
  )
  fireEvent.press(screen.getByText('从相册中选取'))
  await act(async () => {})
  // Cancelling raises the sheet's counter from 0 to 1. The pick remembered 0, so its pictures are
  // dropped when they come at last.
  fireEvent.press(screen.getByText('取消'))
  await act(async () => read([picture(5)]))
  expect(selectFile).not.toHaveBeenCalled()
})

test('a cancelled picker and a refused camera hand over nothing and leave the sheet open', async () => {
  await take('拍照', [])
  expect(isOpen()).toBe(true)
  // The mocked picker would give a picture here, so nothing handed over means that the refusal
  // came first.
  await take('拍照', [picture(5)], { granted: false })
  expect(isOpen()).toBe(true)
  expect(systemAlert).toHaveBeenCalledWith('', '没有权限无法正常工作，前往设置打开相机权限', expect.anything())
  expect(selectFile).not.toHaveBeenCalled()
})

test('the album needs no right to the camera', async () => {
  await take('从相册中选取', [picture(5)], { granted: false })
  expect(requestCameraPermissionsAsync).not.toHaveBeenCalled()
  expect(selectFile).toHaveBeenCalled()
})
