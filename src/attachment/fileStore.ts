import { Api } from '@/service/Api'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { uploadBody } from './files'

type Picture = Pick<PickedImage, 'data' | 'filename' | 'size'>

const resized = (size?: string) => (size ? `?x-oss-process=${size}` : '')

/**
 * The three areas in which the service keeps files. Records hold storage keys only; an address ends after a while, so
 * ask for it anew each time a file is shown. `size` is `previewSize`, or left out for the file as it is.
 */
export const fileStore = {
  /** Seen by the signed-in company only: all attachments. */
  company: {
    uploadOne: (picture: Picture) => Api.uploadSecretFile(uploadBody(picture)),
    uploadMany: (pictures: Picture[]) => Api.uploadSecretFiles(pictures.map(uploadBody)),
    address: (key: string, size?: string) => Api.getSecretFile({ resource: key, 'x-oss-process': size }),
    addresses: (keys: string[], size?: string) => Api.getBatchFileUrl(keys, resized(size)),
  },
  /** Faces and signatures. */
  public: {
    uploadOne: (picture: Picture) => Api.uploadPublicFile(uploadBody(picture)),
    address: (key: string) => Api.getPublicFile({ resource: key }),
  },
  /** The papers of loan applications. */
  loan: {
    uploadMany: (pictures: Picture[]) => Api.uploadLoanSecretFiles(pictures.map(uploadBody)),
    address: (key: string) =>
      Api.getLoanSecretFiles([key]).then((reply) => ({ ...reply, data: reply.data?.[0] ?? '' })),
    addresses: (keys: string[], size?: string) => Api.getLoanSecretFiles(keys, resized(size)),
  },
}

/** The areas whose files only those see to whom they belong. */
export type PrivateArea = 'company' | 'loan'
