import { memo } from 'react'
import type { ReactNode } from 'react'

interface StillProps {
  /** The content is drawn again only when one of these has changed. */
  on: readonly unknown[]
  /** Beside `on` it may only use what never changes: handles and refs. */
  draw: () => ReactNode
}

/** One of many heavy cards on a page: typing into one of them leaves the others as they are. */
export const Still = memo(
  ({ draw }: StillProps) => draw(),
  (before, now) => now.on.every((value, index) => Object.is(value, before.on[index])),
)
