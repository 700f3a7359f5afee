/** An amount, or the beginning of one: a lone minus, a number that ends in its point. */
const inTheMaking = /^-?\d*\.?\d*$/

/**
 * What a field holds of a typed or pasted text: one point and two decimals at most, no ",".
 * Nothing when the text is no amount and cannot become one.
 */
export function amountText(typed: string): string | null {
  const [whole = '', ...parts] = typed
    .replace(/[\s,]/g, '')
    .replace(/-[^\d.]/g, '-')
    .split('.')
  const cents = parts.join('').slice(0, 2)
  // A point alone in front goes. Before digits it means "0.": without it 0.50 would turn into 50.
  const started = whole || (cents && '0')
  const text = started && parts.length ? `${started}.${cents}` : started
  return inTheMaking.test(text) ? text : null
}
