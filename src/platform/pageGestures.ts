/** What only a browser needs for pages that are turned by swiping: see its half. */
export function useDeskTurning(_turn: (step: 1 | -1) => void) {}
export function ignoreRelease() {}
