import type { ReactNode } from 'react'

/** Holds what belongs to the app and not to a page. On phones an open pop-up always lies above it. */
export const TopLayer = ({ children }: { children: ReactNode }) => children

/** Lays the top layer over the pop-ups that are open now, where the system allows it. */
export const raiseTopLayer = () => {}
