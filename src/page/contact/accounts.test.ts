/*
 * Checks the shortened forms of card numbers and Alipay accounts, including values too short to be
 * masked.
 */
import { maskedAlipay, maskedCard, maskedOwnAlipay } from './accounts'

test.each([
  ['6222021202010045673', '****5673'],
  ['1234', '1234'],
])('a card %s shows as %s', (number, shown) => expect(maskedCard(number)).toBe(shown))

// The eleven-digit mask also hits the start of a longer number: 12345678901234 becomes
// 123****8901234. Ten digits stay whole, and a mail name of four letters disappears completely.
test.each([
  ['13800000001', '138****0001', '138*****01'],
  ['12345678901234', '123****8901234', '12345678901234'],
  ['1234567890', '1234567890', '1234567890'],
  ['abcd@pay.example', 'abcd@pay.example', '****@pay.example'],
  ['finance@pay.example', 'finance@pay.example', 'fin****@pay.example'],
])('an Alipay account %s shows as %s on a card, as %s among the own ones', (account, onCard, own) => {
  expect(maskedAlipay(account)).toBe(onCard)
  expect(maskedOwnAlipay(account)).toBe(own)
})
