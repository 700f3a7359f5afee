import type { Company } from './companies'

/** Until it is decided the amount is held, then it is used, or free again. */
export type Stand = 'held' | 'used' | 'free'

/** What a record takes of another one: of a document's entry, an order or an invoice. */
export interface Taking {
  from: number
  amount: number
  stand: Stand
}

const takers: ((company: Company) => Taking[])[] = []

/** From now on these records count wherever it is asked what is left of something. */
export function takes(taker: (company: Company) => Taking[]) {
  takers.push(taker)
}

const cents = (amount: number | undefined) => Math.round((amount ?? 0) * 100)

/** Works out what was taken of every record at once, for lists of many. */
export function takings(company: Company) {
  const all = new Map<number, Taking[]>()
  for (const taking of takers.flatMap((taker) => taker(company))) {
    const known = all.get(taking.from)
    if (known) known.push(taking)
    else all.set(taking.from, [taking])
  }
  /** What was taken of a record's amount and what is left; `before` is what demo data starts with. */
  return ({ id, amount }: { id: number; amount?: number }, before = 0) => {
    const sum = (stand: Stand) =>
      (all.get(id) ?? []).reduce((total, each) => total + (each.stand === stand ? cents(each.amount) : 0), 0)
    const [held, used] = [sum('held'), sum('used') + cents(before)]
    return { held: held / 100, used: used / 100, left: Math.max(0, cents(amount) - held - used) / 100 }
  }
}

export const takenOf = (company: Company, record: { id: number; amount?: number }, before?: number) =>
  takings(company)(record, before)
