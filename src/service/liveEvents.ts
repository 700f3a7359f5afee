/** The channel on which the service tells of changes as they happen. The app puts its client here at start. */
export const MQTTClient = {
  /** Ends an open connection and connects as this user. */
  connectUpdate: (_userId: number, _accessToken: string): void => {},
  close: (): void => {},
}
