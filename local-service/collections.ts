import type { Company } from './companies'
import { kept, newId } from './memory'
import { refuse } from './refusal'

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
}

const all: { rows(company: Company): unknown }[] = []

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

  const rows = (company: Company) => {
    const present = byCompany.get(company.id)
    if (present) return present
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

  const find = (company: Company, id: unknown) => rows(company).find((row) => row.id === Number(id))

  const made: Collection<Kept> = {
    name,
    rows,
    find,
    get: (company, id) => find(company, id) ?? refuse('记录不存在或已删除'),
    add(company, row) {
      const added = withId(row)
      rows(company).unshift(added)
      return added
    },
    remove(company, id) {
      const row = made.get(company, id)
      rows(company).splice(rows(company).indexOf(row), 1)
    },
  }
  all.push(made)
  return made
}

/** Demo data of one kind may file rows of another: all of it is there before the first call. */
export function fillCollections(company: Company) {
  for (const each of all) each.rows(company)
}
