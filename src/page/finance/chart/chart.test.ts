/*
 * Checks the texts and tip places of the charts as plain functions, without rendering: the unit
 * chosen for a set of amounts, the labels of days and axis marks, and where a tip ends up.
 */
import { cashFlowUnit, markText, pointLabel, trendUnit } from './chartTexts'
import { besideDot, onCard, overBar } from './tipPlace'

// The largest size decides, whatever its sign. `trendUnit` changes at 10,000 itself, so 5 becomes
// 0.0005; `cashFlowUnit` keeps 100,000 and changes just above it. Amounts may also be text.
test.each([
  [trendUnit, [9999.99, -9999.99], '元', 9999.99],
  [trendUnit, [5, 10_000], '万元', 0.0005],
  [trendUnit, [5, -10_000], '万元', 0.0005],
  [trendUnit, [], '元', undefined],
  [cashFlowUnit, [250_000, 100_000], '万元', 25],
  [cashFlowUnit, [100_000, -100_000], '元', 100_000],
  [cashFlowUnit, ['100000.01', 5], '万元', 10.000001],
] as const)('%p draws %p in %s', (unitOf, amounts, unit, first) => {
  const found = unitOf(amounts)
  expect([found.unit, amounts.length ? found.plotted(amounts[0]) : undefined]).toEqual([unit, first])
})

test('days are named one by one, points of years by their months', () => {
  const day = new Date(2026, 1, 3).getTime()
  expect([0, 4, 5, 7, 8].map((type) => pointLabel(day, type))).toEqual(['02-03', '02-03', '26-02', '26-02', '02-03'])
})

test('marks of an axis keep their digits and no empty decimals', () => {
  expect([0, 0.25, 1.5, 1500, 120_000, -20].map(markText)).toEqual(['0', '0.25', '1.5', '1,500', '120,000', '-20'])
})

/**
 * Measured from the plot's corner, the card runs from -30 to 306, so a tip 100 wide can start at
 * 206 at the latest.
 */
const plot = { width: 300, height: 170, reach: { left: 30, top: 26, right: 6, bottom: 22 } }
const tip = { width: 100, height: 44 }

// Over a bar at 150, 80 the tip starts 35 to the left and ends 5 above: 80 - 44 - 5 = 31. Beside a
// dot it starts 5 to the right, or ends 15 to the left: 290 - 15 - 100 = 175.
test.each([
  ['over a bar', overBar, { x: 150, y: 80 }, { left: 115, top: 31 }],
  ['at the top edge', overBar, { x: 150, y: 10 }, { left: 115, top: 0 }],
  ['over the last bar, moved back onto the card', overBar, { x: 290, y: 80 }, { left: 206, top: 31 }],
  ['over the first bar, moved too', overBar, { x: 4, y: 80 }, { left: -30, top: 31 }],
  ['beside a dot', besideDot, { x: 100, y: 50 }, { left: 105, top: 50 }],
  ['to the left of the last dots', besideDot, { x: 290, y: 50 }, { left: 175, top: 50 }],
  ['above the lowest dots', besideDot, { x: 100, y: 160 }, { left: 105, top: 111 }],
  // Between both rules it would stand over the edge.
  ['beside a dot that is near the edge', besideDot, { x: 215, y: 50 }, { left: 206, top: 50 }],
] as const)('a tip stands %s', (_, rule, at, place) => {
  // Run in the same order as in the chart: the rule names a place, then `onCard` moves it inside
  // the card.
  expect(onCard(rule(at, tip, plot), tip, plot)).toEqual(place)
})
