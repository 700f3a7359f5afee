/** Push notifications to this device. `src/platform` puts the phone's half here; without one nothing happens. */
export const Push = {
  /** Binds the device to the user: the service then pushes to it. */
  setPushAlias: (_userId: number | string): void => {},
  deletePushAlias: (): void => {},
}
