/*
 * Pins down the text of a share, also for negative, zero and null amounts.
 */
import { shareText } from './share'

test.each([
  [290, 1000, '29.00%'],
  [283.5, 1000, '28.35%'],
  [1, 3, '33.33%'],
  [-100, 1000, '-10.00%'],
  [0, 1000, '0.00%'],
  [5, 0, '0.00%'],
  [null, 1000, '0.00%'],
])('%s of %s is %s', (amount, total, text) => expect(shareText(amount, total)).toBe(text))
