import { Tool } from '@/service/Tool'

/** Of each type, for a counterparty and for the user. */
export const mostAccounts = 5

export const maskedCard = (number: string) => (number.length > 4 ? `****${number.slice(-4)}` : number)

/** On the card of a counterparty: the middle of the first eleven digits in a row. */
export const maskedAlipay = (account: string) => account.replace(/(\d{3})\d{4}(\d{4})/, '$1****$2')

/** In the list of the user's own accounts, which shortens mail addresses too. */
export function maskedOwnAlipay(account: string) {
  if (Tool.isPhoneNumber(account)) return `${account.slice(0, 3)}*****${account.slice(-2)}`
  if (!Tool.isEmail(account)) return account
  const at = account.indexOf('@')
  return `${account.slice(0, Math.max(0, at - 4))}****${account.slice(at)}`
}
