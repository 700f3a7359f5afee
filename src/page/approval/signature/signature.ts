import type { Ref } from 'react'
import { bytesIn } from '@/platform/pictureSize'

/** A handwritten signature as a PNG picture. */
export interface Signature {
  /** In base64, without a "data:" prefix. */
  data: string
  /** In bytes. */
  size: number
}

export interface SignaturePadHandle {
  /** Answers nothing for an empty pad. */
  read(): Promise<Signature | null>
  clear(): void
}

export interface SignaturePadProps {
  ref?: Ref<SignaturePadHandle>
  /** Called at the beginning of each stroke. */
  began: () => void
}

export const signatureIn = (address: string): Signature => {
  const data = address.slice(address.indexOf(',') + 1)
  return { data, size: bytesIn(data) }
}
