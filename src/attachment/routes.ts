import type { Attachment, PickedImage, StoredFile } from '@/service/endpoints/fileApi'
import type { FileRecord, UploadItem } from './files'
import type { PrivateArea } from './fileStore'

/** A form hands its files over and gets them back when the user leaves the page. */
export interface UploadParams {
  hasUpLoadFiles: UploadItem[]
  getHasUploadFiles: (items: UploadItem[]) => void
}

/** An edit keeps apart what was added and what was removed since its record was loaded. */
export interface EditUploadParams {
  hasUpLoadFiles: UploadItem[]
  addFile: FileRecord[]
  deleteFile: FileRecord[]
  getHasUploadFiles: (items: UploadItem[], addFile: FileRecord[], deleteFile: FileRecord[]) => void
}

export interface BatchUploadParams {
  hasUpLoadFiles: StoredFile[]
  /** The pictures of these files, in the same order. */
  base64Files: PickedImage[]
  getHasUploadFiles: (files: FileRecord[], pictures: PickedImage[]) => void
}

export interface AttachmentRoutes {
  NewUploadFile: UploadParams
  EditPayUploadFile: UploadParams
  NewContractUploadFile: UploadParams
  EditUploadFile: EditUploadParams
  EidtContractUploadFile: EditUploadParams
  UploadFile: BatchUploadParams
  DocumentFileViewer: { fileData: FileRecord; area?: PrivateArea }
  DocumentFileList: { documents: Attachment[] }
  OfficeWebView: { fileUrl?: string; fileName?: string }
  AndroidOfficeFileDetail: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends AttachmentRoutes {}
}
