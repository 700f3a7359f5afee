import type { FastifyInstance } from 'fastify'
import type { Call } from './caller'
import type { Collection, New, Row } from './collections'

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

/** One row of the service's route table: what an operation does, and with which rows. */
export interface Route {
  method: Method
  /** `:id` stands for the id of a record. */
  path: string
  kind: 'page' | 'list' | 'read' | 'detail' | 'creation' | 'update' | 'action' | 'deletion' | 'special'
  collection?: string
  /** What is said with an empty list, in place of the words of a success. */
  none?: string
  /** Gives the reply's `data`. */
  answer(call: Call): unknown
}

export interface Area {
  name: string
  routes: Route[]
  /** Pages and addresses that are no operations: they stand directly under the host. */
  outside?(service: FastifyInstance): void
}

/** Which rows a list holds and how it shows them. An empty query value filters nothing. */
interface Listing<Kept> {
  /** Fields that have to equal the query value of their name. */
  equal?: (keyof Kept & string)[]
  /** The moment that has to lie between `startTime` and `endTime`. */
  time?: keyof Kept & string
  /** The query key of the search text and the fields in which it is looked for. */
  search?: [key: string, ...fields: (keyof Kept & string)[]]
  where?(row: Kept, call: Call): boolean
  show?(row: Kept, call: Call): unknown
}

export function page<Kept>(rows: readonly Kept[], { pageNum, pageSize }: Call['query']) {
  const size = Math.max(1, Number(pageSize) || 10)
  const from = (Math.max(1, Number(pageNum) || 1) - 1) * size
  return { list: rows.slice(from, from + size), total: rows.length }
}

/** A page of the rows, the newest first, each as `show` answers it. */
export function newestFirst<Kept extends { createTime: number }, Shown = Kept>(
  rows: readonly Kept[],
  query: Call['query'],
  show: (row: Kept) => Shown = (row) => row as unknown as Shown,
) {
  const { total, list } = page(
    [...rows].sort((one, other) => other.createTime - one.createTime),
    query,
  )
  return { total, list: list.map(show) }
}

export function inPeriod(time: unknown, { startTime, endTime }: Call['query']) {
  const moment = Number(time)
  return !(Number(startTime) > moment) && !(endTime && Number(endTime) < moment)
}

const has = (value: unknown, text: string) => String(value ?? '').includes(text)

function select<Kept extends Row>(rows: readonly Kept[], call: Call, how: Listing<Kept>): Kept[] {
  const { equal = [], time, search: [key = '', ...fields] = [], where } = how
  const sought = call.query[key]
  return rows.filter(
    (row) =>
      equal.every((field) => !call.query[field] || String(row[field]) === call.query[field]) &&
      (!time || inPeriod(row[time], call.query)) &&
      (!sought || fields.some((field) => has(row[field], sought))) &&
      (!where || where(row, call)),
  )
}

/** Rows page by page: `{ list, total }`. */
export const pages = <Kept extends Row>(path: string, from: Collection<Kept>, how: Listing<Kept> = {}): Route => ({
  method: 'GET',
  path,
  kind: 'page',
  collection: from.name,
  answer(call) {
    const { list, total } = page(select(from.rows(call.company), call, how), call.query)
    return { list: list.map((row) => (how.show ? how.show(row, call) : row)), total }
  },
})

/** All rows at once. */
export const lists = <Kept extends Row>(path: string, from: Collection<Kept>, how: Listing<Kept> = {}): Route => ({
  method: 'GET',
  path,
  kind: 'list',
  collection: from.name,
  answer: (call) => select(from.rows(call.company), call, how).map((row) => (how.show ? how.show(row, call) : row)),
})

/** Anything that is worked out for the caller. */
export const reads = (path: string, answer: (call: Call) => unknown): Route => ({
  method: 'GET',
  path,
  kind: 'read',
  answer,
})

/** The id of a record stands in the path, in the query or in the body. */
const idOf = ({ params, query, body }: Call) => params.id ?? query.id ?? (body as Partial<Row>).id

export const details = <Kept extends Row>(
  path: string,
  from: Pick<Collection<Kept>, 'name' | 'get'>,
  show: (row: Kept, call: Call) => unknown = (row) => row,
): Route => ({
  method: 'GET',
  path,
  kind: 'detail',
  collection: from.name,
  answer: (call) => show(from.get(call.company, idOf(call)), call),
})

/** Files a new record from what was sent. */
export const creates = <Kept extends Row, Sent>(
  path: string,
  into: Collection<Kept>,
  make: (sent: Sent, call: Call) => New<Kept>,
): Route => ({
  method: 'POST',
  path,
  kind: 'creation',
  collection: into.name,
  answer(call) {
    into.add(call.company, make(call.body as Sent, call))
  },
})

/** Changes a record; what was sent replaces the fields of the same name, unless `change` does it. */
export const updates = <Kept extends Row, Sent extends object>(
  path: string,
  of: Collection<Kept>,
  change: (row: Kept, sent: Sent, call: Call) => void = (row, sent) => Object.assign(row, sent, { id: row.id }),
): Route => ({
  method: 'PUT',
  path,
  kind: 'update',
  collection: of.name,
  answer(call) {
    const row = of.get(call.company, idOf(call))
    change(row, call.body as Sent, call)
    of.changed(call.company, row)
  },
})

/** Does something with one record; what `act` returns becomes the reply's `data`. */
export const acts = <Kept extends Row>(
  method: 'POST' | 'PUT' | 'DELETE',
  path: string,
  on: Collection<Kept>,
  act: (row: Kept, call: Call) => unknown,
): Route => ({
  method,
  path,
  kind: 'action',
  collection: on.name,
  answer(call) {
    const row = on.get(call.company, idOf(call))
    const answer = act(row, call)
    on.changed(call.company, row)
    return answer
  },
})

export const deletes = <Kept extends Row>(path: string, from: Collection<Kept>): Route => ({
  method: 'DELETE',
  path,
  kind: 'deletion',
  collection: from.name,
  answer: (call) => from.remove(call.company, idOf(call)),
})

/** An operation with rules of its own. */
export const answers = <Sent>(method: Method, path: string, answer: (call: Call<Sent>) => unknown): Route => ({
  method,
  path,
  kind: 'special',
  answer,
})
