/*
 * Checks that copies and new invoice items can be changed without touching their source.
 */
import { Constants } from './Constants/Constants'
import { deepCopy } from './deepCopy'
import { newReceiptItem } from './receiptItem'

test('a copy shares no list and no record, but the functions and dates in it', () => {
  const picked = () => {}
  const when = new Date(0)
  const original = { rows: [{ tags: ['a'], none: null }], picked, when }
  const copy = deepCopy(original)
  // One push goes into a nested list and the next into the outer one, so a copy of the top level
  // alone would fail.
  copy.rows[0].tags.push('b')
  copy.rows.push({ tags: [], none: null })
  expect(original).toEqual({ rows: [{ tags: ['a'], none: null }], picked, when })
  expect([copy.picked, copy.when]).toEqual([picked, when])
})

test('a hand-entered invoice starts with what its type needs and shares nothing', () => {
  const flight = newReceiptItem('AIR').receipt
  expect(flight).toMatchObject({ type: 'AIR', property: 'IN', seatRank: '经济舱', billingDate: null })
  // A precision of -4 allows a difference of less than 5000 milliseconds.
  expect(flight.useDate).toBeCloseTo(Date.now(), -4)
  const fixed = newReceiptItem('QUOTA').receipt
  expect(fixed.billingDate).toBeCloseTo(Date.now(), -4)
  expect(fixed).not.toHaveProperty('useDate')
  fixed.items?.push({ name: '纸' })
  // Neither the next item nor the template in `Constants` may have received the pushed entry.
  expect([newReceiptItem('QUOTA').receipt.items, Constants.ReceiptItem.receipt.items]).toEqual([[], []])
})
