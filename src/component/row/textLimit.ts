import { Tool } from '@/service/Tool'

/** Whether the text has to be refused, which the user is told. One that was too long before can be shortened. */
export function tooLong(
  text: string,
  held: string,
  maxNum?: number,
  toast: (text: string) => void = Tool.showToast,
): boolean {
  if (!maxNum || text.length <= maxNum || text.length < held.length) return false
  tellLimit(maxNum, toast)
  return true
}

export const tellLimit = (maxNum: number, toast: (text: string) => void = Tool.showToast) =>
  toast(`最多输入${maxNum}个字`)
