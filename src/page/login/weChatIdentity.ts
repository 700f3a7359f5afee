import { Constants } from '@/service/Constants/Constants'

interface WeChatIdentity {
  openid: string
  unionid: string
}

/** Who WeChat says the user is: Android hands its answer over as JSON text, iOS as a record. */
export function weChatIdentity(answer: unknown): WeChatIdentity | undefined {
  const { openid, unionid } = ((typeof answer === 'string' ? parsed(answer) : answer) ?? {}) as Partial<WeChatIdentity>
  return openid && unionid ? { openid, unionid } : undefined
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

const lifetime = 10 * 60_000
let since = 0

/** An identity without an account waits for the phone that its owner logs in with next. */
export function keepWeChatIdentity({ openid, unionid }: WeChatIdentity) {
  since = Date.now()
  Object.assign(Constants, { WeChatOpenId: openid, WeChatUnionid: unionid })
}

/** Else somebody else's phone would be bound to it. */
export const forgetWeChatIdentity = () => keepWeChatIdentity({ openid: '', unionid: '' })

export function waitingWeChatIdentity(): WeChatIdentity {
  if (Date.now() - since > lifetime) forgetWeChatIdentity()
  return { openid: Constants.WeChatOpenId, unionid: Constants.WeChatUnionid }
}
