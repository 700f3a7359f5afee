/*
 * Runs the phone's compression with a mocked manipulator and checks the result, the new size and
 * the removal of both files.
 */
import { shrinkPicture } from './shrinkPicture'

const mockRemoved = jest.fn()
const mockWork = jest.fn()
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({
    delete() {
      // Noted before the throw: the second file must still be tried after the first fails, and the
      // result must still arrive.
      mockRemoved(uri)
      throw new Error('gone')
    },
  })),
}))
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: () => mockWork() as object },
  SaveFormat: {},
}))

test('no copy of a picture stays on the phone', async () => {
  const saveAsync = async () => ({ uri: 'file:///small.jpg', base64: 'AAAA', width: 3, height: 4 })
  const work = { resize: jest.fn(), release: jest.fn(), renderAsync: async () => ({ saveAsync, release: jest.fn() }) }
  mockWork.mockReturnValue(work)
  const picked = { uri: 'file:///ImagePicker/1.jpg', width: 6000, height: 8000 }
  expect(await shrinkPicture(picked, 0.5)).toEqual({ data: 'AAAA', size: 3, width: 3, height: 4 })
  // 4096 / 8000 = 0.512, and 6000 * 0.512 = 3072.
  expect(work.resize).toHaveBeenCalledWith({ width: 3072, height: 4096 })
  expect(mockRemoved.mock.calls).toEqual([['file:///ImagePicker/1.jpg'], ['file:///small.jpg']])
})
