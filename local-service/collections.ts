import type { Company } from './companies'
import { kept, newId } from './memory'
import { refuse } from './refusal'
import { remember, whenUndone } from './undo'

export interface Row {
  id: number
}

export type New<Kept extends Row> = Omit<Kept, 'id'> & Partial<Row>

export interface Collection<Kept extends Row> {
  name: string
  /** The company's own rows in the order in which lists show them: newest first. */
  rows(company: Company): Kept[]
  find(company: Company, id: unknown): Kept | undefined
  /** As `find`, but refuses when there is no such row. */
  get(company: Company, id: unknown): Kept
  /** Puts a new row in front of the others. */
  add(company: Company, row: New<Kept>): Kept
  remove(company: Company, id: unknown): void
  /** Says that a row is not what it was. The route table's rows say it by themselves. */
  changed(company: Company, row: Kept): void
  /** Hears of each row that is new, has changed or is gone, once its call is through. Demo data is none. */
  follow(heard: Follower<Kept>): void
}

type Change = 'new' | 'changed' | 'gone'
type Follower<Kept> = (company: Company, row: Kept, change: Change) => void

/** The call is over by now: nobody but us learns of a fault, and the others still hear. */
function inform(follower: () => void) {
  try {
    follower()
  } catch (fault) {
    console.error(fault)
  }
}

const all: { name: string; rows(company: Company): Row[] }[] = []

/** Companies in which something can happen by now. */
const running = kept<number, true>()

/** Ends the past that the demo data tells of: followers hear of all that happens from now on. */
export function beginNews(company: Company) {
  running.set(company.id, true)
}

/**
 * Rows of one kind, kept for each company apart. `demo` gives the first rows of a demo company, newest first;
 * with `everyCompany` a company that a user has just created starts with them as well.
 */
export function collection<Kept extends Row>(
  name: string,
  demo: (company: Company) => New<Kept>[] = () => [],
  { everyCompany = false } = {},
): Collection<Kept> {
  const byCompany = kept<number, Kept[]>()
  const filling = new Set<number>()

  const withId = (row: New<Kept>) => ({ ...row, id: row.id ?? newId() }) as Kept

  const fill = (company: Company) => {
    if (filling.has(company.id)) throw new Error(`The demo data of "${name}" needs itself`)
    filling.add(company.id)
    try {
      const first = company.demo || everyCompany ? demo(company).map(withId) : []
      byCompany.set(company.id, first)
      return first
    } finally {
      filling.delete(company.id)
    }
  }

  const rows = (company: Company) => {
    const present = byCompany.get(company.id) ?? fill(company)
    remember(present)
    return present
  }

  const followers: Follower<Kept>[] = []
  const news = new Map<Kept, { company: Company; change: Change }>()
  const spread = () => {
    const all = [...news]
    news.clear()
    for (const [row, { company, change }] of all)
      for (const heard of followers) inform(() => heard(company, row, change))
  }
  const tell = (company: Company, row: Kept, change: Change) => {
    if (company.demo && !running.has(company.id)) return
    if (!news.size) queueMicrotask(spread)
    if (!news.has(row)) whenUndone(() => news.delete(row))
    const isStillNew = change === 'changed' && news.get(row)?.change === 'new'
    news.set(row, { company, change: isStillNew ? 'new' : change })
  }

  const find = (company: Company, id: unknown) => rows(company).find((row) => row.id === Number(id))

  const made: Collection<Kept> = {
    name,
    rows,
    find,
    get: (company, id) => find(company, id) ?? refuse('记录不存在或已删除'),
    add(company, row) {
      const added = withId(row)
      rows(company).unshift(added)
      tell(company, added, 'new')
      return added
    },
    remove(company, id) {
      const row = made.get(company, id)
      rows(company).splice(rows(company).indexOf(row), 1)
      tell(company, row, 'gone')
    },
    changed: (company, row) => tell(company, row, 'changed'),
    follow(heard) {
      followers.push(heard)
    },
  }
  all.push(made)
  return made
}

/**
 * All there is of a company, by kind. Demo data of one kind may file rows of another: this is asked for before the
 * first call.
 */
export const allRecords = (company: Company) => new Map(all.map((each) => [each.name, each.rows(company)]))
