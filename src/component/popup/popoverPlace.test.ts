/*
 * Checks `popoverPlace` with plain numbers: under the button, above it, at the window's edge and
 * without room on either side.
 */
import { popoverPlace } from './popoverPlace'

const phone = { width: 375, height: 812 }
const menu = { width: 120, height: 360 }
const button = (x: number, y: number) => ({ x, y, width: 60, height: 30 })

// In the first case left is 300 + 60 - 120 = 240, top is 100 + 30 + 8 = 138, and the arrow stands
// at the button's middle, 330 - 240 = 90.
test.each([
  ['opens under its button, flush with its end', button(300, 100), { left: 240, top: 138, isAbove: false, arrow: 90 }],
  ['opens above it near the lower edge', button(300, 700), { left: 240, top: 332, isAbove: true, arrow: 90 }],
  ['stays in the window at the left edge', button(0, 100), { left: 8, top: 138, isAbove: false, arrow: 22 }],
])('a menu %s', (_, at, place) => expect(popoverPlace(at, menu, phone)).toEqual(place))

// Above would start at -218, so the menu stays below, and is pushed up to the margin of 8.
test('without room on either side it covers its button rather than leave the window', () => {
  const { top, isAbove } = popoverPlace(button(300, 150), menu, { width: 812, height: 375 })
  expect({ top, isAbove }).toEqual({ top: 8, isAbove: false })
})
