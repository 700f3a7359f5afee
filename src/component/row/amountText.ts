/** An amount, or the beginning of one: a lone minus, a number that ends in its point. */
const inTheMaking = /^-?\d*\.?\d*$/

/**
 * What a field holds of a typed or pasted text: one point and two decimals at most, no ",".
 * Nothing when the text is no amount and cannot become one.
 */
export function amountText(typed: string): string | null {
  const [whole = '', ...parts] = typed
    // Chinese keyboards write wide digits and points.
    .normalize('NFKC')
    .replace(/。/g, '.')
    .replace(/[\s,]/g, '')
    .replace(/-[^\d.]/g, '-')
    .split('.')
  const cents = parts.join('').slice(0, 2)
  // A point in front means "0.": dropped, it would make 50 of 0.50.
  const text = parts.length ? `${whole || '0'}.${cents}` : whole
  return inTheMaking.test(text) ? text : null
}
