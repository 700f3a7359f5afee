/*
 * Checks the uploader of company documents against a mocked `Api`: the limit applies to a pick as
 * a whole, `getModifyFile` returns kept, new and removed files together, and a large pick goes out
 * in several requests. The tests drive the component through its ref, as a form does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Api } from '@/service/Api'
import { Tool } from '@/service/Tool'
import type { AttachmentUploaderHandle } from './AttachmentUploader'
import { BillAttachmentUploader } from './BillAttachmentUploader'
import { changeOf, nameOf } from './files'

jest.mock('@/service/log')
jest.mock('@/service/Api', () => ({ Api: { uploadSecretFiles: jest.fn(), getBatchFileUrl: async () => ({}) } }))

test('a pick is taken or refused as a whole, and an edit sends every file shown', async () => {
  const toast = jest.spyOn(Tool, 'showToast')
  const uploader = createRef<AttachmentUploaderHandle>()
  const count = jest.fn()
  const documents = ['x', 'y'].map((id) => ({ id, filePath: id, fileName: id, fileType: 'zip' }))
  render(<BillAttachmentUploader ref={uploader} title="附件" documents={documents} getFileCount={count} maxCount={4} />)
  const pick = (...names: string[]) =>
    act(async () =>
      uploader.current?.selectFile(names.map((filename) => ({ data: 'd', filename, size: 1, width: 1, height: 1 }))),
    )

  // Two stored files and three new ones make 5, above the limit of 4, so nothing is sent, not even
  // the two that would fit.
  await pick('a', 'b', 'c')
  expect(Api.uploadSecretFiles).not.toHaveBeenCalled()
  expect(toast).toHaveBeenLastCalledWith('最多上传4张图片')

  const files = ['a', 'b'].map((name) => ({ resource: name, filename: name }))
  jest.mocked(Api.uploadSecretFiles).mockResolvedValue({ code: 200, data: files })
  // 2 + 2 = 4 meets the limit exactly and passes.
  await pick('a', 'b')
  fireEvent.press(screen.getByLabelText('删除x'))
  // The count is 4 after the upload and 3 after the removal; neither the first render nor the
  // refused pick reports one.
  expect(count.mock.calls).toEqual([[4], [3]])
  const sent = uploader.current?.getModifyFile().map(({ response }) => [nameOf(response), changeOf(response)])
  expect(sent).toEqual([
    ['y', { id: 'y', deleted: false }],
    ['a', { id: null, deleted: false }],
    ['b', { id: null, deleted: false }],
    ['x', { id: 'x', deleted: true }],
  ])
})

test('many pictures go out a few at a time in their order, and a lost request keeps none of the others back', async () => {
  const uploader = createRef<AttachmentUploaderHandle>()
  render(<BillAttachmentUploader ref={uploader} title="附件" />)
  // The reset drops the calls and the fixed answer of the test before, which would spoil the count
  // of 3 below.
  const sent = jest.mocked(Api.uploadSecretFiles).mockReset()
  sent.mockImplementation(async (bodies) => {
    const names = bodies.map(({ originalFilename }) => originalFilename)
    if (names.includes('5')) throw new Error('lost')
    return { code: 200, data: names.map((name) => ({ resource: name, filename: name })) }
  })
  const pictures = [...'123456789'].map((filename) => ({ data: 'd', filename, size: 1, width: 1, height: 1 }))
  await act(async () => uploader.current?.selectFile(pictures))
  const names = uploader.current?.getFiles().map(({ response }) => nameOf(response))
  // Nine pictures make three calls, and 4, 5 and 6 are missing together: a lost request takes its
  // whole group of three with it.
  expect([sent.mock.calls.length, names?.join('')]).toEqual([3, '123789'])
})
