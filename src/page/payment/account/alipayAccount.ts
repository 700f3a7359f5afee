import { Tool } from '@/service/Tool'

/**
 * A typed Alipay account as it is kept, or undefined when money could not reach it: it is a phone number or an e-mail
 * address.
 */
export function alipayAccount(typed: string) {
  const phone = Tool.barePhone(typed)
  if (Tool.isPhoneNumber(phone)) return phone
  return Tool.isEmail(typed) ? typed : undefined
}
