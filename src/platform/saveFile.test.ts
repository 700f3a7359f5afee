import { startActivityAsync } from 'expo-intent-launcher'
import { downloadFile } from './saveFile'

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => {}) }))
jest.mock('expo-media-library', () => ({}))
jest.mock('expo-sharing', () => ({}))
jest.mock('expo-file-system', () => {
  const file = (_folder: object, name: string) => {
    const extension = name.slice(name.lastIndexOf('.'))
    // As Android's `MimeTypeMap` answers.
    const type = /^[\w.()%-]+$/.test(name) ? `type of ${extension}` : null
    return { extension, type, contentUri: `content://${name}` }
  }
  return {
    File: Object.assign(jest.fn(file), { downloadFileAsync: async () => {} }),
    Directory: jest.fn(() => ({ create() {} })),
    Paths: {},
  }
})

test('a file with a Chinese name opens as what it is', async () => {
  await downloadFile('https://files.example/1', '报价单 2.docx')
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.VIEW', {
    data: 'content://报价单 2.docx',
    type: 'type of .docx',
    flags: 1,
  })
})
