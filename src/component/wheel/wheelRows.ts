import type { ReactNode, Ref } from 'react'

export const rowHeight = 44

/** The row in the middle of the wheel when it is scrolled that far. */
export const rowAt = (offset: number, count: number) => inside(Math.round(offset / rowHeight), count)

export const inside = (row: number, count: number) => Math.max(0, Math.min(row, count - 1))

const pageSize = 15
export const pageAt = (row: number) => Math.floor(row / pageSize)

/** The rows that are drawn: all of a short list, else the page in the middle and its neighbours. */
export function drawnRows(page: number, count: number): { first: number; end: number } {
  if (count <= 4 * pageSize) return { first: 0, end: count }
  return { first: Math.max(0, (page - 1) * pageSize), end: Math.min(count, (page + 2) * pageSize) }
}

/** The scrolling part of a wheel: it always comes to rest on a row. */
export interface WheelTrackProps {
  ref: Ref<WheelTrackHandle>
  rows: number
  startRow: number
  height: number
  scrolled(offset: number): void
  /** A finger is on the wheel, or has left it. */
  held(held: boolean): void
  children: ReactNode
}

export interface WheelTrackHandle {
  scrollTo(row: number, animated: boolean): void
}
