import type { Id } from '../ApiReply'
import { get, post } from '../endpoint'

/** A picture as the device hands it over. */
export interface PickedImage {
  /** Its bytes in base64, without a "data:" prefix. */
  data: string
  filename: string
  size: number
  width: number
  height: number
  /** The picture from which an invoice was read. */
  isInvoice?: boolean
}

/** One picture on its way to the store; `data` is base64 without a "data:" prefix. */
export interface UploadBody {
  data: string
  originalFilename: string
  size: number
}

/** A stored file, as the upload answers. */
export interface StoredFile {
  /** The storage key. */
  resource: string
  filename?: string
  fileName?: string
  fileType?: string
  cover?: boolean
  deleted?: boolean
}

/** A file of a saved record. */
export interface Attachment {
  fileName?: string
  /** The storage key. */
  filePath: string
  fileType?: string
  cover?: boolean
  id?: Id | null
  deleted?: boolean
}

/** The file store: uploads in base64, and the addresses of stored files. */
export const fileApi = {
  uploadPublicFile: post<{ resource: string; path: string }, UploadBody>('/oss/base64'),
  uploadSecretFile: post<StoredFile, UploadBody>('/oss/corp/base64'),
  uploadSecretFiles: post<StoredFile[], UploadBody[]>('/oss/corp/base64/batch'),
  getPublicFile: get<string, { resource: string }>('/oss'),
  getSecretFile: get<string, { resource: string; 'x-oss-process'?: string }>('/oss/corp'),
  getBatchFileUrl: post<string[], string[]>('/oss/corp/batch'), // optional ?x-oss-process=image/resize,m_mfit,w_ + width
  getSecrectFileWithProcess: get('/oss/corp/process'),
  uploadLoanSecretFiles: post<StoredFile[], UploadBody[]>('/oss/user/loan/base64/batch'),
  getLoanSecretFiles: post<string[], string[]>('/oss/user/loan/batch'), // optional ?x-oss-process=image/resize,m_mfit,w_ + width
}
