import type { Id } from './ApiReply'
import { Constants } from './Constants/Constants'
import { device } from './device'
import { log } from './log'
import type { TokenPair } from './session'
import { keep, keptRecord, recordText } from './storage'
import type { UserData } from './UserData'

const tokenKey = 'session_tokens'

interface KeptTokens extends TokenPair {
  /** Whose they are: the two records are written one after the other. */
  userId: Id
}

/**
 * The login that the next start goes on with. Phones keep its tokens in their protected storage, which no backup
 * takes along; without them the rest is no login.
 */
export const keptLogin = {
  async read(): Promise<UserData | undefined> {
    const user = await keptRecord<UserData>(Constants.Key_UserData)
    if (!user || !device.tokens) return user
    const tokens = await keptRecord<KeptTokens>(tokenKey, device.tokens)
    if (tokens?.userId !== user.id) return undefined
    const { accessToken, refreshToken } = tokens
    return { ...user, token: { accessToken, refreshToken } }
  },

  /** Both writes begin at once: a log-out right behind them has the last word. */
  async write({ token, ...user }: UserData) {
    const { tokens, storage } = device
    const secret = token && { ...token, userId: user.id }
    await Promise.all([
      storage.set(Constants.Key_UserData, recordText(tokens ? user : { ...user, token })),
      secret && tokens?.set(tokenKey, recordText(secret)),
    ])
  },

  /** Writes in the background. */
  keep(user: UserData) {
    // The failure's own text may quote the record.
    keptLogin.write(user).catch(() => log('保存失败：', Constants.Key_UserData))
  },

  forget() {
    keep(Constants.Key_UserData, '')
    device.tokens?.remove(tokenKey).catch(() => log('删除失败：', tokenKey))
  },
}
