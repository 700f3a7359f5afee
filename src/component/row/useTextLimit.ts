import { useState } from 'react'
import { Tool } from '@/service/Tool'
import { mayBePinyin, typedInto } from './typing'

export interface TextLimit {
  /** The most characters that the input takes. One that was too long before can be shortened. */
  maxNum?: number
}

export const tellLimit = (maxNum: number) => Tool.showToast(`最多输入${maxNum}个字`)

/**
 * Refuses what is too long for the input. Pinyin above the limit is shown until it is characters, or the input is left.
 */
export function useTextLimit(held: string, { maxNum = Infinity }: TextLimit) {
  const [pinyin, setPinyin] = useState<string>()
  return {
    pinyin,
    /** What becomes of the text of the input; nothing when it stays as it is. */
    fit(text: string) {
      const isTooLong = text.length > maxNum && text.length >= held.length
      const waits = isTooLong && mayBePinyin(held, text)
      setPinyin(waits ? text : undefined)
      if (!isTooLong) return text
      if (waits) return undefined
      tellLimit(maxNum)
      if (pinyin === undefined) return undefined
      const [before, piece, behind] = typedInto(held, text)
      return before + piece.slice(0, Math.max(0, maxNum - before.length - behind.length)) + behind
    },
    leave() {
      if (pinyin === undefined) return
      setPinyin(undefined)
      tellLimit(maxNum)
    },
  }
}
