/** Phones turn pages by touch alone; see the browser half. */
export function useDeskTurning(_turn: (step: 1 | -1) => void) {}
