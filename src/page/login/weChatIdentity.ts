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
