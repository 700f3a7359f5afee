import { refuse } from './refusal'

/** The number of an amount that was typed; nothing for an empty one. */
export function numberFrom(typed: unknown): number | null {
  if (typed === null || typed === undefined || typed === '') return null
  const value = Number(typed)
  return Number.isFinite(value) ? value : refuse('金额格式有误')
}
