/**
 * Each fault that a library meets and forgives while the first script still runs makes the browser read that script
 * again, a megabyte: the app begins right behind it.
 */
export const afterScript = (begin: () => void) => queueMicrotask(begin)
