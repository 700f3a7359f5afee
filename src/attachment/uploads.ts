import { ask } from '@/screen/ask'
import type { PickedImage, StoredFile } from '@/service/endpoints/fileApi'
import { fileStore } from './fileStore'
import type { PrivateArea } from './fileStore'

const trouble = '网络出错'

/** On a slow line the last of many pictures would run out of time while the first ones take up the line. */
const atOnce = 2

/**
 * Uploads a few pictures at a time. Each arrives by itself: a refused one tells why and keeps none of the others back.
 */
export const uploadEach = (
  pictures: readonly PickedImage[],
  arrived: (picture: PickedImage, file: StoredFile) => void,
  fault: string = trouble,
) => {
  const waiting = [...pictures]
  const uploadNext = async (): Promise<void> => {
    const picture = waiting.shift()
    if (!picture) return
    await ask(() => fileStore.company.uploadOne(picture), {
      hud: false,
      needsData: fault,
      failed: fault,
      fault,
      done: (file) => arrived(picture, file),
    })
    return uploadNext()
  }
  return Promise.all(Array.from({ length: atOnce }, uploadNext))
}

type Arrived = (files: { picture: PickedImage; file: StoredFile }[]) => void

/** Uploads the pictures in one request: all of them arrive, or none. */
export const uploadTogether = (pictures: PickedImage[], area: PrivateArea, arrived: Arrived, fault: string = trouble) =>
  ask(() => fileStore[area].uploadMany(pictures), {
    hud: false,
    failed: fault,
    fault,
    done: (files: StoredFile[] | null) =>
      arrived((files ?? []).flatMap((file, index) => (pictures[index] ? { picture: pictures[index], file } : []))),
  })

/** A request with many pictures would run out of time on a slow line, and all of them would be lost. */
const inOneRequest = 3

/** Uploads the pictures in their order, a few in each request: what a lost one held keeps none of the others back. */
export const uploadInOrder = async (pictures: PickedImage[], area: PrivateArea, arrived: Arrived) => {
  for (let first = 0; first < pictures.length; first += inOneRequest)
    await uploadTogether(pictures.slice(first, first + inOneRequest), area, arrived)
}
