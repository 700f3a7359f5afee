import { shareText } from '@/component/base/share'

type Sum = number | null | undefined

/** The whole per cent that a sum is of another; 0 where there is nothing to compare. */
export const percentOf = (part: Sum, whole: Sum) =>
  part && whole && part > 0 && whole > 0 ? Math.floor(parseFloat(shareText(part, whole))) : 0
