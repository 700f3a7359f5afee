/** The tokens and the user id of the running session: the one place that holds them. */
export const session = { accessToken: '', refreshToken: '', userId: '' }

export interface TokenPair {
  accessToken: string
  refreshToken: string
}

export function takeTokens(pair: TokenPair) {
  session.accessToken = pair.accessToken
  session.refreshToken = pair.refreshToken
}

export const dropTokens = () => takeTokens({ accessToken: '', refreshToken: '' })
