/*
 * Pins down the rules for what is left of an entry, when its money can be repaid and when it still
 * takes invoices. Each table row changes one thing about a document or entry that would otherwise
 * qualify, so a failure points at a single rule.
 */
import type { TradeInstance, TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { isRepayable, restOf, takesInvoices } from './entry'

/**
 * Meets every condition on the document for a repayment by user 7.
 */
const paid = { status: 'ACCEPT', needRepayment: true, creatorId: 7, order: { status: 'SUCCESS' } } as TradeInstance
/**
 * Leaves 100.3 - (60.1 + 20) = 20.2, an amount that plain floating point subtraction would miss.
 */
const entry: TradeInstanceItem = { id: 1, amount: 100.3, verifiedAmount: 60.1, verifyingAmount: 20 }

test('the rest of an entry is exact', () => {
  expect(restOf(entry)).toBe(20.2)
  expect(restOf({ id: 1, amount: 5 })).toBe(5)
})

test.each<[string, Partial<TradeInstance>, Partial<TradeInstanceItem>, boolean]>([
  ['the own money that was paid out', {}, {}, true],
  ['somebody else’s', { creatorId: 8 }, {}, false],
  ['money that nobody expects back', { needRepayment: false }, {}, false],
  ['money that is still to be paid', { order: { ...paid.order!, status: 'DEALING' } }, {}, false],
  [
    'an entry that was closed while another one was paid',
    {
      items: [{ id: 2 }, entry],
      order: {
        ...paid.order!,
        items: [
          { id: 8, status: 'SUCCESS' },
          { id: 9, status: 'CLOSED' },
        ],
      },
    },
    {},
    false,
  ],
  ['an entry that is written off', {}, { verified: true }, false],
  ['an entry of which the last repayment is on its way', {}, { verifyingAmount: 40.2 }, false],
])('repays %s', (_what, document, item, answer) => {
  // The overrides are spread last and win. In the closed case the entry stands second in the
  // document, so the second order item, the closed one, decides.
  expect(isRepayable({ ...paid, ...document }, { ...entry, ...item }, 7)).toBe(answer)
})

// With 40.2 on the way, 60.1 + 40.2 uses up the full 100.3 and nothing is left to write off.
test.each([
  ['ACCEPT', 20, 'SUCCESS', true],
  ['NO_NEED_AUDIT', 20, 'DEALING', true],
  ['ACCEPT', 40.2, 'SUCCESS', false],
  ['REJECT', 20, undefined, false],
  ['ACCEPT', 20, 'CLOSED', false],
] as const)(
  'an entry of a document in %s with %s on the way and an order in %s takes invoices: %s',
  (status, verifyingAmount, ordered, answer) => {
    // Without an order status the document has no order at all.
    const order = ordered && { ...paid.order!, status: ordered }
    expect(takesInvoices({ ...paid, status, order }, { ...entry, verifyingAmount })).toBe(answer)
  },
)
