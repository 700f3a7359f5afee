/*
 * Checks how many pictures are taken, in which order and under which names, and how sizes are
 * worked out. With the picker and the shrinking mocked, the first two tests exercise the loop and
 * the naming in `pickPictures`; the last calls the arithmetic directly.
 */
import { launchImageLibraryAsync } from 'expo-image-picker'
import { Tool } from '@/service/Tool'
import { pickPictures } from './pickPictures'
import { bytesIn, fittingSize } from './pictureSize'
import { shrinkPicture } from './shrinkPicture'

jest.mock('@/service/log')
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }))
jest.mock('./shrinkPicture', () => ({
  shrinkPicture: jest.fn(async () => ({ data: '', size: 1, width: 1, height: 1 })),
}))

test('nine pictures are taken, in their order, also where the picker gives more', async () => {
  const toast = jest.spyOn(Tool, 'showToast')
  // One more than the limit, so that the tenth is cut off and the toast appears. The first digit
  // of each name shows the order.
  const assets = Array.from({ length: 10 }, (_, index) => ({ fileName: `${index}.png`, uri: '', width: 1, height: 1 }))
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets })
  const wish = { from: 'album', several: true, cropping: false, quality: 0.5, busy: () => {} } as const
  const pictures = await pickPictures(wish)
  expect(pictures.map(({ filename }) => filename[0]).join('')).toBe('012345678')
  expect(shrinkPicture).toHaveBeenCalledWith(assets[0], 0.5)
  expect(toast).toHaveBeenCalledWith('最多上传9张图片')
})

test('on a phone whoever asked waits from the opening of the album on, and a HEIC picture becomes a JPEG by name too', async () => {
  const busy = jest.fn()
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    // Checked inside the picker: `busy` runs again once the pictures are there, so a check
    // afterwards would miss a late start.
    expect(busy).toHaveBeenCalled()
    return { canceled: false, assets: [{ fileName: 'IMG_1.HEIC', uri: '', width: 1, height: 1 }] }
  })
  jest.mocked(shrinkPicture).mockResolvedValue({ data: '/9j/4AAQ', size: 6, width: 1, height: 1 })
  const [picture] = await pickPictures({ from: 'album', several: true, cropping: false, quality: 0.5, busy })
  expect(picture?.filename).toBe('IMG_1.jpg')
})

test('a picture is brought to 4096 at most and weighed by its bytes', () => {
  // The longer side gives the scale: 4096 / 8192 = 0.5, so 6000 becomes 3000.
  expect(fittingSize({ width: 6000, height: 8192 })).toEqual({ width: 3000, height: 4096 })
  expect(fittingSize({ width: 4096, height: 10 })).toEqual({ width: 4096, height: 10 })
  // One byte makes four letters, two of them padding: 4 * 3 / 4 - 2 = 1.
  expect([1, 2, 3, 4].map((length) => bytesIn(Buffer.alloc(length).toString('base64')))).toEqual([1, 2, 3, 4])
})
