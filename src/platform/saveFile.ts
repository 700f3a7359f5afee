import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Asset } from 'expo-media-library'
import { shareAsync } from 'expo-sharing'
import { Tool } from '@/service/Tool'
import { pictureNameAt, safeFileName } from './fileName'
import { openedFiles } from './openedFiles'
import { operatingSystem } from './operatingSystem'

/** Puts a picture into the album. Its address may hold the picture itself. */
export async function savePicture(address: string) {
  const file = new File(Paths.cache, pictureNameAt(address))
  if (address.startsWith('data:')) file.write(address.slice(address.indexOf(',') + 1), { encoding: 'base64' })
  else await File.downloadFileAsync(address, file, { idempotent: true })
  try {
    // The album takes a file for what its ending says, and pictures of cameras are stored as JPEGs that are called PNG.
    if (isJpeg(file)) file.rename(`${Tool.randomstring(8)}.jpg`)
    await Asset.create(file.uri)
  } finally {
    file.delete()
  }
}

function isJpeg(file: File) {
  const handle = file.open()
  const [first] = handle.readBytes(1)
  handle.close()
  return first === 0xff
}

/** Downloads a file and opens it. */
export async function downloadFile(address: string, name?: string) {
  const folder = new Directory(Paths.cache, openedFiles)
  folder.create({ idempotent: true })
  const file = new File(folder, safeFileName(name))
  await File.downloadFileAsync(address, file, { idempotent: true })
  if (operatingSystem() === 'ios') return shareAsync(file.uri)
  const mayRead = 1
  // Android knows no kind of a file whose name has Chinese letters.
  const { type } = new File(folder, `file${file.extension}`)
  const view = { data: file.contentUri, type, flags: mayRead }
  // Where no app opens such files, it can at least be kept or sent on.
  await startActivityAsync('android.intent.action.VIEW', view).catch(() => shareAsync(file.uri))
}
