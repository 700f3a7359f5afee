/*
 * Runs amountText over a table of typed texts and what the field should hold; the rows with null
 * are texts that it refuses.
 */
import { amountText } from './amountText'

test.each([
  ['12.345', '12.34'],
  ['12.', '12.'],
  ['.', '0.'],
  ['..', '0.'],
  ['12。5', '12.5'],
  ['１２．5', '12.5'],
  ['1..2', '1.2'],
  ['1.2.34', '1.23'],
  ['.50', '0.50'],
  ['-', '-'],
  ['-a5', '-5'],
  ['1,234.5', '1234.5'],
  ['', ''],
  ['12a', null],
  ['1e5', null],
  ['5-', null],
])('the text %p leaves %p in the field', (typed, held) => {
  expect(amountText(typed)).toBe(held)
})
