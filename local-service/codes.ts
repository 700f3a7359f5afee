import { randomInt } from 'node:crypto'
import { kept } from './memory'
import { refuse } from './refusal'

const minutes = 10
const sent = kept<string, { code: string; expires: number }>()
const listeners: ((phone: string, code: string) => void)[] = []

/** Where codes become visible, as there is no phone that they could reach. */
export function onCode(listener: (phone: string, code: string) => void) {
  listeners.push(listener)
}

export function sendCode(phone: unknown) {
  if (typeof phone !== 'string' || !/^1\d{10}$/.test(phone)) return refuse('手机号不合法')
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  sent.set(phone, { code, expires: Date.now() + minutes * 60_000 })
  for (const listener of listeners) listener(phone, code)
}

export const lastCode = (phone: string) => sent.get(phone)?.code ?? null

/** Refuses a wrong code. A code that let somebody in is used up; one that was only looked at is not. */
export function checkCode(phone: string, code: unknown, { keep = false } = {}) {
  const last = sent.get(phone)
  if (!last || last.code !== String(code) || last.expires < Date.now()) refuse('验证码错误')
  if (!keep) sent.delete(phone)
}
