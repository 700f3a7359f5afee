import type { ReactNode } from 'react'

/** Holds what belongs to the app and not to a page. On phones it lies over all that is drawn before it. */
export const TopLayer = ({ children }: { children: ReactNode }) => children

/** Lays the top layer over the pop-ups that are open now: only the browser needs it. */
export const raiseTopLayer = () => {}
