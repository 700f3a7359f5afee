/**
 * Forgets the signed-in user: the stored record and every slice of the store. The store's owner puts the real
 * function here before the first screen, because services know no store.
 */
export const sessionEnd = {
  clear: (): void => {},
}
