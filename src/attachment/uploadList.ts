import { storageKey } from './files'
import type { UploadItem } from './files'

/** The files of a form while it is open. No record of the form is ever written into: changed files are copies. */
export interface UploadList {
  /** What is shown, in that order. */
  readonly files: readonly UploadItem[]
  /** Uploaded for this form and still there, in the order in which they arrived. */
  readonly added: readonly UploadItem[]
  /** Files of the saved record that were removed. */
  readonly deleted: readonly UploadItem[]
}

export const emptyList: UploadList = { files: [], added: [], deleted: [] }

/** What an edit sends when its changes are one list. */
export const changed = ({ added, deleted }: UploadList) => [...added, ...deleted]

/** Puts files of a saved record in front. */
export const setStored = (list: UploadList, stored: readonly UploadItem[]): UploadList => ({
  ...list,
  files: [...stored, ...list.files],
})

/** Takes a file just uploaded, at the end unless a place is given. */
export const insert = (list: UploadList, item: UploadItem, index = list.files.length): UploadList => ({
  ...list,
  files: [...list.files.slice(0, index), item, ...list.files.slice(index)],
  added: [...list.added, item],
})

/** An uploaded file is simply dropped; one of the saved record is remembered as deleted. */
export function remove({ files, added, deleted }: UploadList, index: number): UploadList {
  const item = files[index]
  const key = storageKey(item.response)
  return {
    files: files.filter((file) => file !== item),
    added: added.filter(({ response }) => storageKey(response) !== key),
    deleted: item.response.id ? [...deleted, { ...item, response: { ...item.response, deleted: true } }] : deleted,
  }
}

/** Makes one file the record's main picture. */
export function cover({ files, added, deleted }: UploadList, index: number): UploadList {
  const marked = new Map(
    files.map((file, at) => [file, { ...file, response: { ...file.response, cover: at === index } }]),
  )
  return { files: [...marked.values()], added: added.map((file) => marked.get(file) ?? file), deleted }
}

/**
 * Takes a file just uploaded into a list with a main picture. The picture of an invoice replaces the one that was
 * there. When no file was the main picture before, the first one is now.
 */
export function place(list: UploadList, item: UploadItem): UploadList {
  const covered = list.files.some(({ response }) => response.cover)
  const old = item.isInvoice ? list.files.findLastIndex(({ isInvoice }) => isInvoice) : -1
  const placed = old < 0 ? insert(list, item) : insert(remove(list, old), item, old)
  return covered ? placed : cover(placed, 0)
}
