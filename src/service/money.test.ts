/*
 * Pins down the money helpers: exact decimal arithmetic, cutting against rounding, and the
 * spelling in capital numerals. Inputs come as numbers, texts or nothing, as the app receives
 * them.
 */
import { add, digitUppercase, mul, sub, toDecimal2, toThousands } from './money'

test('no cent up to 1000 is lost, as a number, a text or a calculated share', () => {
  const wrong: string[] = []
  for (let cents = 0; cents <= 100_000; cents++) {
    const text = `${Math.floor(cents / 100)}.${String(cents % 100).padStart(2, '0')}`
    // The third form divides and multiplies again to bring in binary noise, which must not push
    // the cut down by a cent.
    const seen = [toDecimal2(cents / 100), toDecimal2(text), toDecimal2((cents / 100_000) * 1000)]
    // Removing one comma is enough, as the largest amount is 1,000.00.
    if (seen.some((amount) => amount !== text) || toThousands(text).replace(',', '') !== text) wrong.push(text)
  }
  expect(wrong).toEqual([])
})

test('sums, differences and products are exact decimals', () => {
  expect(add(0.1, 0.2)).toBe(0.3)
  expect([10.01, 10.01, 10.01].reduce(add, 0)).toBe(30.03)
  expect(`${sub(100.1, '100')}元`).toBe('0.1元')
  expect(sub(1, 2.5)).toBe(-1.5)
  expect(mul(19.99, 3)).toBe(59.97)
  expect(mul('0.1', '0.2')).toBe(0.02)
  expect(add('1,234.5', undefined)).toBe(1234.5)
  expect(mul(null, 5)).toBe(0)
  // `toBe` tells -0 from 0, so this fails if the sign of the product survives.
  expect(mul(0, -5)).toBe(0)
  expect(sub('abc', '')).toBe(0)
})

// Cutting goes towards minus infinity, so -0.004 becomes -0.01. Rounding sends halves upwards:
// 0.125 gives 0.13 but -0.125 gives -0.12.
test.each([
  [1.239, '1.23', '1.24'],
  [-1.231, '-1.24', '-1.23'],
  ['1,234.567', '1234.56', '1,234.57'],
  [2.675, '2.67', '2.68'],
  [0.125, '0.12', '0.13'],
  [-0.125, '-0.13', '-0.12'],
  [-0.004, '-0.01', '0.00'],
  [-0, '0.00', '0.00'],
  ['12.', '12.00', '12.00'],
  [-1234567.8, '-1234567.80', '-1,234,567.80'],
  ['abc', '', ''],
  [' ', '', ''],
  [0 / 0, '', ''],
  [1 / 0, '', ''],
  [undefined, '', ''],
])('%p is %p cut and %p rounded', (amount, cut, rounded) => {
  expect([toDecimal2(amount), toThousands(amount)]).toEqual([cut, rounded])
})

test.each([
  [0, '零元整'],
  ['10', '壹拾元整'],
  [1005.3, '壹仟零伍元叁角'],
  [1.05, '壹元零伍分'],
  [0.05, '伍分'],
  [0.5, '伍角'],
  [-23.45, '负贰拾叁元肆角伍分'],
  [10_010, '壹万零壹拾元整'],
  [100_500, '壹拾万零伍佰元整'],
  [20_003_000, '贰仟万叁仟元整'],
  [100_000_000, '壹亿元整'],
  [1_000_200_000_000, '壹万零贰亿元整'],
  ['abc', ''],
  [undefined, ''],
])('%p in capital numerals is %p', (amount, text) => {
  expect(digitUppercase(amount)).toBe(text)
})
