/** The tokens and the user id of the running session: the one place that holds them. */
export const session = {
  accessToken: '',
  refreshToken: '',
  userId: '',
  /** WeChat's own token, from the latest visit to the card bag. */
  wx_access_token: '',
}

export interface TokenPair {
  accessToken: string
  refreshToken: string
}

export function takeTokens(pair: TokenPair) {
  session.accessToken = pair.accessToken
  session.refreshToken = pair.refreshToken
}

export const dropTokens = () => takeTokens({ accessToken: '', refreshToken: '' })
