/**
 * Calls `begin` at once, before `afterScript` itself returns.
 */
export const afterScript = (begin: () => void) => begin()
