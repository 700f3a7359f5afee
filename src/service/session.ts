/** The tokens and the user id of the running session: the one place that holds them. */
export const session = {
  accessToken: '',
  refreshToken: '',
  userId: '',
  /** WeChat's own token, from the latest visit to the card bag. */
  wx_access_token: '',
}

/** What a call has to know of the login that it belongs to. */
export const login = {
  /** Another one after every login and log-out, and in every company. Renewed tokens leave it as it is. */
  number: 0,
  /** New tokens are on their way: until then no call leaves. */
  renewal: undefined as Promise<void> | undefined,
}

export interface TokenPair {
  accessToken: string
  refreshToken: string
}

/** Begins a session; the calls of the one before are over. */
export function takeTokens(pair: TokenPair) {
  login.number += 1
  renewTokens(pair)
}

export function renewTokens(pair: TokenPair) {
  session.accessToken = pair.accessToken
  session.refreshToken = pair.refreshToken
}

export const dropTokens = () => takeTokens({ accessToken: '', refreshToken: '' })
