import { useRef } from 'react'
import type { ReactNode } from 'react'
import { CheckListPopup } from '@/component/popup/CheckListPopup'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'

interface Choice {
  name: string
  showImg: true
  check: boolean
  take: () => void
}

/** Offers records in a list, ticks the one that is held, and hands on the one that is picked. */
export type Choose = <Row>(
  rows: readonly Row[],
  how: { title?: string; text(row: Row): string; isHeld(row: Row): boolean; take(row: Row): void },
) => void

/** One list for all choices of a form. */
export function useChoice(): readonly [choose: Choose, popup: ReactNode] {
  const list = useRef<CheckListPopupHandle<Choice>>(null)
  const choose: Choose = (rows, { title = '', text, isHeld, take }) =>
    list.current?.show(
      rows.map((row) => ({ name: text(row), showImg: true, check: isHeld(row), take: () => take(row) })),
      title,
    )
  return [choose, <CheckListPopup key="choice" ref={list} selectProgress={({ take }) => take()} />]
}
