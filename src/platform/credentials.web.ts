import { memoryStore } from '@/service/device'
import type { KeyValueStore } from '@/service/device'

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  content: ArrayBuffer
}

const secretKey = '\0key'

const answered = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((done, failed) => {
    request.onsuccess = () => done(request.result)
    request.onerror = () => failed(request.error)
  })

async function openBox() {
  const opening = indexedDB.open('credentials', 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore('sealed')
  const database = await answered(opening)
  const box = (mode: IDBTransactionMode) => database.transaction('sealed', mode).objectStore('sealed')
  // The browser keeps the key but never gives it out: what is stored can be read in this browser alone.
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  const known = box('readwrite')
  // Another tab may open the box at the same moment: the first key stays.
  const held = await answered<CryptoKey | undefined>(known.get(secretKey))
  if (!held) await answered(known.add(fresh, secretKey))
  return { box, key: held ?? fresh }
}

let opened: ReturnType<typeof openBox> | undefined
const open = () => (opened ??= openBox())

const sealedStore: KeyValueStore = {
  async get(name) {
    const { box, key } = await open()
    const sealed = await answered<Sealed | undefined>(box('readonly').get(name))
    if (!sealed) return null
    const content = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.content)
    return new TextDecoder().decode(content)
  },
  async set(name, value) {
    const { box, key } = await open()
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const content = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value))
    await answered(box('readwrite').put({ iv, content } satisfies Sealed, name))
  },
  async remove(name) {
    const { box } = await open()
    await answered(box('readwrite').delete(name))
  },
}

/** Without a secure connection browsers offer no encryption: then a password is kept for this visit only. */
export const credentials = globalThis.crypto?.subtle ? sealedStore : memoryStore()

/** Nobody backs up what a browser keeps: the tokens stay with the rest of the login. */
export const tokens = undefined
