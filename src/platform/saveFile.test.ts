import { startActivityAsync } from 'expo-intent-launcher'
import { Asset } from 'expo-media-library'
import { downloadFile, savePicture } from './saveFile'

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => {}) }))
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() } }))
jest.mock('expo-sharing', () => ({}))
jest.mock('expo-file-system', () => {
  const file = (_folder: object, name: string) => {
    const extension = name.slice(name.lastIndexOf('.'))
    // As Android's `MimeTypeMap` answers.
    const type = /^[\w.()%-]+$/.test(name) ? `type of ${extension}` : null
    let content = [0]
    return {
      extension,
      type,
      uri: name,
      contentUri: `content://${name}`,
      write(base64: string) {
        content = [...Buffer.from(base64, 'base64')]
      },
      open: () => ({ readBytes: (count: number) => content.slice(0, count), close() {} }),
      rename(newName: string) {
        // `savePicture` hands this `uri` to the album after renaming, which is where the second
        // test reads the name.
        this.uri = newName
      },
      delete() {},
    }
  }
  return {
    File: Object.assign(jest.fn(file), { downloadFileAsync: async () => {} }),
    Directory: jest.fn(() => ({ create() {} })),
    Paths: {},
  }
})

test('a file with a Chinese name opens as what it is', async () => {
  await downloadFile('https://files.example/1', '报价单 2.docx')
  // The file's own type is null because of its name. The expected one comes from a second `File`
  // that has the same ending and a plain name.
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.VIEW', {
    data: 'content://报价单 2.docx',
    type: 'type of .docx',
    flags: 1,
  })
})

// Both addresses claim to be PNGs, so only the content can make the difference.
test.each([
  ['a JPEG', '/9j/4AAQ', /^\w{8}\.jpg$/],
  ['a PNG', 'iVBORw0K', /^\w{5}\.png$/],
])('%s goes into the album as one', async (_kind, content, name) => {
  await savePicture(`data:image/png;base64,${content}`)
  expect(Asset.create).toHaveBeenLastCalledWith(expect.stringMatching(name))
})
