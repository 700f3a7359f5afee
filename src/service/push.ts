/** Push notifications to this device. `src/platform` puts the phone's half here; without one nothing happens. */
export const Push = {
  /** Binds the device to the user: the service then pushes to it. */
  setPushAlias: (_userId: number | string): void => {},
  deletePushAlias: (): void => {},
  /** The number on the app's icon; iOS only. */
  setBadge: (_count: number): void => {},
  /** From now on this page answers notifications: what they are about opens from it. */
  addPageListener: (_page: object): void => {},
}
