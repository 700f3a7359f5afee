/*
 * Tells one person what is still open for them: agreed documents waiting for money, as a page to
 * print from, and two figures for a summary. Both answers use the same `waiting` list, so the
 * count agrees with the page's source.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import type { Area } from '../routes'
import { page, reads } from '../routes'
import type { Run } from '../runs'
import { presentApprover, runs, stateOf } from '../runs'
import { sheetOf } from '../sheets'
import { leftToRepay } from './repayments'

/**
 * A type without an entry is passed on under its own name.
 */
const kinds: Record<string, string | undefined> = { AUDIT_SCATTERED: 'SCATTERED', AUDIT_EXPENSE: 'EXPENSE' }

/**
 * A run whose sheet can't be found counts as not collecting and stays in the list.
 */
const collects = (company: Company, { objectId }: Run) => sheetOf(company, objectId)?.type === 'GAIN'

/** The caller's documents that were agreed to and wait for their money: the finance department prints them. */
const waiting = ({ company, user }: Call) =>
  runs
    .rows(company)
    .filter((run) => run.starterId === user.id && stateOf(run) === 'DEALING' && !collects(company, run))
    .sort((one, other) => other.startTime - one.startTime)

/** What still waits for one person. */
export const personalTodo: Area = {
  name: 'printing',
  routes: [
    reads('/v1/printtask/wait/page', (call) => {
      // The page is cut first, so approvers are looked up just for the rows shown.
      const { total, list } = page(waiting(call), call.query)
      return {
        total,
        list: list.map((run) => {
          const { objectId, type, title, amount, starter: emp, startTime } = run
          const currOperator = presentApprover(run)?.auditor ?? ''
          return {
            objectId,
            type: kinds[type] ?? type,
            title,
            amount,
            emp,
            currOperator,
            startTime,
            status: stateOf(run),
          }
        }),
      }
    }),
    reads('/v1/personal/todo/stat', (call) => ({ amount: leftToRepay(call), printCount: waiting(call).length })),
  ],
}
