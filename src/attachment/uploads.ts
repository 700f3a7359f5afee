import { ask } from '@/screen/ask'
import type { PickedImage, StoredFile } from '@/service/endpoints/fileApi'
import { fileStore } from './fileStore'

const trouble = '网络出错'

/** Uploads all pictures at once. Each arrives by itself: a refused one tells why and keeps none of the others back. */
export const uploadEach = (
  pictures: readonly PickedImage[],
  arrived: (picture: PickedImage, file: StoredFile) => void,
  fault: string = trouble,
) =>
  Promise.all(
    pictures.map((picture) =>
      ask(() => fileStore.company.uploadOne(picture), {
        hud: false,
        needsData: fault,
        failed: fault,
        fault,
        done: (file) => arrived(picture, file),
      }),
    ),
  )

/** Uploads the pictures in one request: all of them arrive, or none. */
export const uploadTogether = (
  pictures: PickedImage[],
  arrived: (files: { picture: PickedImage; file: StoredFile }[]) => void,
  fault: string = trouble,
) =>
  ask(() => fileStore.company.uploadMany(pictures), {
    hud: false,
    failed: fault,
    fault,
    done: (files: StoredFile[] | null) =>
      arrived((files ?? []).flatMap((file, index) => (pictures[index] ? { picture: pictures[index], file } : []))),
  })
