/*
 * Checks how toggling a reader differs between an entry that has an id and one that was just
 * added, in the order a user would tap.
 */
import type { RestrictEntry } from '@/service/endpoints/contractApi'
import { liveEntries, names, toggle } from './restricts'

const finance = { id: 7, name: '财务部' }
const office = { id: 8, name: '总经办' }
const stored: RestrictEntry[] = [{ id: 1, org: '财务部', orgId: 7, target: 'ORG' }]

test('a stored reader who goes is told to the service, a new one leaves no trace', () => {
  const without = toggle(stored, finance, 'ORG')
  expect(without).toEqual([{ ...stored[0], deleted: true }])
  expect(names(without, finance)).toBe(false)

  // The deleted entry is not found again, so the same department is appended as a second entry
  // without an id.
  const again = toggle(without, finance, 'ORG')
  expect(again).toEqual([...without, { org: '财务部', orgId: 7, target: 'ORG' }])
  expect(liveEntries(again)).toHaveLength(1)

  expect(toggle(toggle(stored, office, 'ORG'), office, 'ORG')).toEqual(stored)
})
