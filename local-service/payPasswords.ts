import { kept } from './memory'
import type { Employee } from './people'
import { refuse } from './refusal'

/** By person; apart from the records that lists show. */
const passwords = kept<number, string>()

export const hasPayPassword = ({ id }: Employee) => passwords.has(id)

export function setPayPassword({ id }: Employee, password = '') {
  if (!/^\d{6}$/.test(password)) refuse('支付密码为6位数字')
  passwords.set(id, password)
}

/** Refuses a payment whose password is wrong. */
export function checkPayPassword({ id }: Employee, password: unknown) {
  if (!passwords.has(id)) refuse('请先设置支付密码')
  if (passwords.get(id) !== String(password)) refuse('支付密码错误')
}
