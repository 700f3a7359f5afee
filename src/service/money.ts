import BigNumber from 'bignumber.js'

/** Money or a factor as it reaches the app: a number or a text, or nothing. A text may hold ",". */
export type Amount = number | string | null | undefined

const zero = new BigNumber(0)

function read(amount: Amount): BigNumber | null {
  const value = new BigNumber(String(amount ?? '').replace(/,/g, ''))
  if (!value.isFinite()) return null
  // A share such as 29 / 100 * 100 comes as 28.999999999999996: the last binary digits are noise, not money.
  return typeof amount === 'number' && (value.dp() ?? 0) > 2 ? value.sd(15) : value
}

/** Nothing and what is no number count as 0. */
const operand = (amount: Amount) => read(amount) ?? zero
/** Never -0. */
const result = (value: BigNumber) => value.toNumber() || 0

export const add = (a: Amount, b: Amount) => result(operand(a).plus(operand(b)))
export const sub = (a: Amount, b: Amount) => result(operand(a).minus(operand(b)))
export const mul = (a: Amount, b: Amount) => result(operand(a).times(operand(b)))

const withoutEmptySign = (text: string) => (text === '-0.00' ? '0.00' : text)

/** "1234.56": cut, not rounded, and downwards also below zero. Empty for what is no number. */
export function toDecimal2(amount: Amount): string {
  return withoutEmptySign(read(amount)?.toFixed(2, BigNumber.ROUND_FLOOR) ?? '')
}

/** As `toDecimal2`, but empty for 0 too. */
export const moneyOrNothing = (amount: Amount) => (read(amount)?.isZero() ? '' : toDecimal2(amount))

/** "1,234.57": rounded, halves upwards. Empty for what is no number. */
export function toThousands(amount: Amount): string {
  return withoutEmptySign(read(amount)?.toFormat(2, BigNumber.ROUND_HALF_CEIL) ?? '')
}

const capitals = [...'零壹贰叁肆伍陆柒捌玖']
/** Each unit with the number of digits that stand after it. */
const units = [
  ['亿', 8],
  ['万', 4],
  ['仟', 3],
  ['佰', 2],
  ['拾', 1],
] as const

/** Spells a whole number; leading zeros say nothing. */
function spell(digits: string): string {
  const number = digits.replace(/^0+/, '')
  const unit = units.find(([, after]) => number.length > after)
  if (!unit) return number && capitals[Number(number)]
  const [name, after] = unit
  const rest = number.slice(-after)
  const gap = rest.startsWith('0') && Number(rest) > 0 ? '零' : ''
  return spell(number.slice(0, -after)) + name + gap + spell(rest)
}

/** The amount in capital numerals, as on invoices and cheques: "壹仟零伍元叁角". Empty for what is no number. */
export function digitUppercase(amount: Amount): string {
  const text = toThousands(amount)
  if (!text) return ''
  const sign = text.startsWith('-') ? '负' : ''
  const [yuan, cents] = text.replace(/[-,]/g, '').split('.')
  const [jiao, fen] = [...cents].map(Number)
  const whole = spell(yuan)
  if (!jiao && !fen) return `${sign}${whole || '零'}元整`
  const tenths = jiao ? `${capitals[jiao]}角` : whole && '零'
  return sign + (whole && `${whole}元`) + tenths + (fen ? `${capitals[fen]}分` : '')
}
