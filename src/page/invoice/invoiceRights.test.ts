/*
 * Checks what `invoiceRights` grants for an approved invoice of 100 made by user 7, with each case
 * overriding some of those traits.
 */
import type { Receipt } from '@/service/receiptItem'
import { invoiceRights } from './invoiceRights'

const uses = (receipt: Partial<Receipt>, userId = 7) => {
  const may = invoiceRights(
    { status: 'ACCEPT', property: 'IN', creatorId: 7, total: 100, ...receipt } as Receipt,
    userId,
  )
  return may && [may.handedOn ? '已转交' : '去转交', may.transfer, may.expense, may.writeOff]
}

// With `authed` set and money left, creator 7 can only see to the transfer, while user 8 may still
// spend it. Once 100 of 100 is verified, user 8 is left with the transfer view too.
test.each([
  ['something left', {}, 7, ['去转交', true, true, true]],
  ['handed on by its creator', { authed: true }, 7, ['已转交', true, false, false]],
  ['received from its creator', { authed: true }, 8, ['去转交', false, true, true]],
  ['handed on and used up', { authed: true, verifiedAmount: 100 }, 8, ['已转交', true, false, false]],
  ['used beyond its total', { verifiedAmount: 100.01 }, 7, null],
  ['without a total', { total: undefined }, 7, null],
  ['for money that comes in', { property: 'OUT' }, 7, ['去转交', true, false, true]],
  ['not approved', { status: 'NO_NEED_AUDIT' }, 7, null],
])('what an invoice offers: %s', (_case, receipt, userId, expected) => {
  expect(uses(receipt, userId)).toEqual(expected)
})
