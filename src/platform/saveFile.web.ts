import { pictureNameAt, safeFileName } from './fileName'

/** Browser half: the file goes where the browser keeps its downloads. */
export async function downloadFile(address: string, name?: string) {
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`)
  const content = URL.createObjectURL(await reply.blob())
  Object.assign(document.createElement('a'), { href: content, download: safeFileName(name) }).click()
  setTimeout(() => URL.revokeObjectURL(content), 60_000)
}

export const savePicture = (address: string) => downloadFile(address, pictureNameAt(address))
