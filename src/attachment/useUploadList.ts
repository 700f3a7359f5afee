import { useRef, useState } from 'react'
import type { UploadItem } from './files'
import { changed } from './uploadList'
import type { UploadList } from './uploadList'

/** What a form asks its uploader when it submits. */
export interface UploadedFiles {
  getFiles(): UploadItem[]
  /** Uploaded in this visit. */
  getAddFile(): UploadItem[]
  /** Files of the saved record that were removed. */
  getDeleteFile(): UploadItem[]
  /** Both of them. */
  getModifyFile(): UploadItem[]
}

/** The files of one uploader. Replies that arrive together each change the list that the one before has left. */
export function useUploadList(start: () => UploadList) {
  const [list, draw] = useState(start)
  const latest = useRef(list)
  const [steady] = useState(() => ({
    change(make: (list: UploadList) => UploadList) {
      latest.current = make(latest.current)
      draw(latest.current)
    },
    reads: {
      getFiles: () => [...latest.current.files],
      getAddFile: () => [...latest.current.added],
      getDeleteFile: () => [...latest.current.deleted],
      getModifyFile: () => changed(latest.current),
    } satisfies UploadedFiles,
  }))
  return { list, ...steady }
}
