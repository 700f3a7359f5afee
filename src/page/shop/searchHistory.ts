import type { ShopCategory } from '@/service/endpoints/shopApi'

const most = 20

/**
 * The categories that were chosen so far with one more: a known one keeps its place, a full history takes no new one.
 */
export function remembered(history: readonly ShopCategory[], chosen: ShopCategory): ShopCategory[] {
  const isKnown = history.some(({ id }) => id === chosen.id)
  if (isKnown) return history.map((each) => (each.id === chosen.id ? chosen : each))
  return history.length < most ? [...history, chosen] : [...history]
}
