import { device } from '@/service/device'
import type { Attachment, PickedImage, StoredFile, UploadBody } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'

/** A stored file. An upload and a saved record name its key and its name differently: read them through this file. */
export type FileRecord = Partial<StoredFile & Attachment>

/** One file of an uploader or an image viewer. */
export interface UploadItem {
  /** The picture itself, when it was picked in this visit. */
  base64?: PickedImage | null
  response: FileRecord
  /** The picture from which an invoice was read. */
  isInvoice?: boolean
  /** Has no badge that removes it. */
  noDeleted?: boolean
}

export const storageKey = ({ resource, filePath }: FileRecord) => resource || filePath || ''
export const nameOf = ({ filename, fileName }: FileRecord) => filename || fileName || ''

type FileKind = 'doc' | 'xls' | 'pdf' | 'picture' | 'other'

/** Goes by the last ending of the name, as the phone does that opens the file: "报价单.doc.apk" is no document. */
export function fileKind(file: FileRecord): FileKind {
  const name = nameOf(file)
  const type = (name.includes('.') ? name : (file.fileType ?? '')).split('.').at(-1)
  const document = (['doc', 'xls', 'pdf'] as const).find((part) => type?.includes(part))
  return document ?? (Tool.isImageFileType(type) ? 'picture' : 'other')
}

/** Pictures without a name get a random one. */
export const pictureName = (name?: string | null) =>
  Tool.isEmptyString(name) ? `${Tool.randomstring(5)}.png` : String(name)

export const uploadBody = ({ data, filename, size }: Pick<PickedImage, 'data' | 'filename' | 'size'>): UploadBody => ({
  data,
  originalFilename: pictureName(filename),
  size,
})

/** A file as requests carry it, in forms whose files know no main picture. */
export function toDocument(file: FileRecord) {
  const fileName = nameOf(file)
  return { fileName, filePath: storageKey(file), fileType: fileName.slice(fileName.indexOf('.') + 1) }
}

/** A file as requests carry it. */
export const toAttachment = (file: FileRecord): Attachment => ({ ...toDocument(file), cover: file.cover === true })

/** What edits add to a file when they send their changes as one list. */
export const changeOf = ({ id, deleted }: FileRecord) => ({ id: id ?? null, deleted: deleted === true })

/** The files of a saved record, as uploaders and viewers take them. */
export const storedItems = (documents: readonly Attachment[] | null | undefined): UploadItem[] =>
  (documents ?? []).map((response) => ({ base64: null, response }))

/** The pictures among the files, and the place of the tapped file among them. */
export function picturesAt(items: readonly UploadItem[], tapped: number): [pictures: UploadItem[], index: number] {
  const isPicture = ({ response }: UploadItem) => fileKind(response) === 'picture'
  return [items.filter(isPicture), items.slice(0, tapped).filter(isPicture).length]
}

/** Asks the store for a picture no wider than the screen can show. */
export const previewSize = `image/resize,m_mfit,w_${Math.floor(device.width * 2)}`
