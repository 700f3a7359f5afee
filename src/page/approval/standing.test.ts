/*
 * Checks which rights a person has in an approval run, and who may edit a document that came back.
 * The helpers build a run from a status and the ids of its coming approvers, and turn the answer
 * of standing() into one text, so that a row of the table compares all rights at once.
 */
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { mayEdit, standing } from './standing'

const [me, first, second] = [7, 8, 9]
/**
 * The first id in nodes is the approver whose turn it is.
 */
const run = (status: string, nodes: number[], starterId?: number) =>
  ({ status, starterId, futureAudits: nodes.map((auditorId) => ({ audit: 'AUDIT', auditorId })) }) as ApprovalProcess

const mayAs = (given: ApprovalProcess | null, userId?: number | string) => {
  const { isOpen, mayDecide, mayWithdraw } = standing(given, userId)
  // Rights that are false drop out: a starter who waits for another gives "open,withdraw", and no
  // rights give an empty text.
  return [isOpen && 'open', mayDecide && 'decide', mayWithdraw && 'withdraw'].filter(Boolean).join()
}

test.each([
  ['the starter', run('AUDIT', [first, second], me), 'open,withdraw'],
  ['the present approver', run('AUDIT', [me, second], first), 'open,decide'],
  ['the starter who approves next', run('AUDIT', [me, second], me), 'open,decide'],
  ['a later approver', run('AUDIT', [first, me], second), 'open'],
  ['the starter of a run without nodes', run('AUDIT', [], me), ''],
  ...['REJECT', 'WITHDRAW', 'TERMINATE'].flatMap((ending): [string, ApprovalProcess, string][] => [
    [`the starter after ${ending}`, run(ending, [first], me), ''],
    [`the next approver after ${ending}`, run(ending, [me], first), ''],
  ]),
  ['anybody without a run', null, ''],
])('%s may do what the run allows', (_, given, expected) => {
  expect(mayAs(given, me)).toBe(expected)
  // The id as a text, "7" for 7, has to give the same rights.
  expect(mayAs(given, String(me))).toBe(expected)
})

test('somebody unknown is nobody', () => {
  // Approver and user both lack an id here. Two missing ids don't match, so the run is open but
  // offers this user nothing.
  expect(mayAs(run('AUDIT', [undefined as unknown as number]), undefined)).toBe('open')
  expect(mayEdit(run('REJECT', []), undefined, undefined)).toBe(false)
})

test('only the creator edits, and only what was rejected or withdrawn', () => {
  const states = ['AUDIT', 'ACCEPT', 'REJECT', 'WITHDRAW', 'TERMINATE', 'NO_NEED_AUDIT']
  const editable = (userId: number) => states.filter((status) => mayEdit(run(status, [first]), me, userId))
  expect([editable(me), editable(first)]).toEqual([['REJECT', 'WITHDRAW'], []])
  expect(mayEdit(null, me, me)).toBe(false)
})
