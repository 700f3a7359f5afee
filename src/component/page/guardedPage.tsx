import { useIsFocused } from '@react-navigation/native'
import type { ReactElement } from 'react'
import { PressGuard } from '@/platform/pressGuard'

/** The `screenLayout` of every navigator: no press for a page that opens, that another covers or that comes back. */
export const guardedPage = ({ children }: { children: ReactElement }) => (
  <>
    {children}
    <FocusGuard />
  </>
)

const FocusGuard = () => <PressGuard key={String(useIsFocused())} />
