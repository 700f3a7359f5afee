/*
 * Checks the font size for one and two lines, with and without enlarged texts.
 */
import { fittingFontSize } from './FitText'

// In '4,307,462.63', nine digits at 0.6 and three marks at 0.3 make 6.3. A room of 127 less 1
// gives 126 / 6.3 = 20.
test.each([
  ['with room to spare', ['1,234.00', 200, 20], 20],
  ['enlarged by the system', ['1,234.00', 200, 20, 1.6], 32],
  ['enlarged, in a place that is too narrow', ['4,307,462.63', 127, 20, 1.6], 20],
  ['too long in any case', ['4,307,462.63', 64, 20], 10],
  ['with capitals, which are wide', ['91330106MA2B1K3X4T', 118, 16], 10],
  ['one line while the name is no smaller than asked for', ['押金保证金', 81, 15, 1.6, 2], 16],
  ['two lines, which have no room for enlarged signs', ['工程材料采购付款', 81, 15, 1.6, 2], 15],
  ['two lines, also too long', ['工程材料采购及运输费用付款', 81, 15, 1.6, 2], 81 / 7],
] as const)('the size of a text %s', (_case, [text, room, size, scale, lines], expected) => {
  expect(fittingFontSize(text, room, size, scale, lines)).toBeCloseTo(expected)
})
