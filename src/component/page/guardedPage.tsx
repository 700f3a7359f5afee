import { useIsFocused } from '@react-navigation/native'
import { createContext } from 'react'
import type { ReactElement } from 'react'
import { PressGuard } from '@/platform/pressGuard'

/** Whether the page around it is the one that the user sees. What belongs to no page always shows. */
export const InSight = createContext(true)

/** Whether a pop-up lies over what is around it. Never in the browser, where pop-ups hold the keys themselves. */
export const Covered = createContext(false)

/** The `screenLayout` of every navigator: no press for a page that opens, that another covers or that comes back. */
export const guardedPage = ({ children }: { children: ReactElement }) => <GuardedPage>{children}</GuardedPage>

function GuardedPage({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused()
  return (
    <InSight value={isFocused}>
      {children}
      <PressGuard key={String(isFocused)} />
    </InSight>
  )
}
