import { useState } from 'react'
import { partsOf } from './useScreen'
import type { Binds, Screen } from './useScreen'

/** One record of a list in a page's state, as the rows of a form take it in place of the page. */
export type RecordScreen<Row extends object, Parts extends object = object> = Screen<Row> & Parts & Binds<Parts>

/**
 * Gives each record of a list in the page's state a handle of its own, by its key. What is chosen, bound or answered
 * late through the handle belongs to that record, wherever it stands by then; once it has left the list, it changes
 * nothing.
 */
export function recordScreens<
  Field extends string,
  Row extends { readonly key: number },
  Parts extends object = object,
>(screen: Screen<Record<Field, Row[]>>, field: Field) {
  const handles = new Map<number, RecordScreen<Row, Parts>>()

  const make = (key: number): RecordScreen<Row, Parts> => {
    const find = () => screen.state[field].find((row) => row.key === key)
    let latest = find()
    const own = {
      get state() {
        latest = find() ?? latest
        return latest
      },
      setState(patch: Partial<Row>) {
        const rows = screen.state[field].map((row) => (row.key === key ? { ...row, ...patch } : row))
        screen.setState({ [field]: rows } as Record<Field, Row[]>)
      },
      get isGone() {
        return screen.isGone || !find()
      },
    }
    const handle = Object.create(screen, Object.getOwnPropertyDescriptors(own))
    return Object.assign(handle, { part: partsOf<Parts>(handle) })
  }
  return (key: number) => {
    const handle = handles.get(key) ?? make(key)
    handles.set(key, handle)
    return handle
  }
}

/** The handles of a page's records: the same ones as long as the page is there. */
export function useRecordScreens<
  Field extends string,
  Row extends { readonly key: number },
  Parts extends object = object,
>(screen: Screen<Record<Field, Row[]>>, field: Field) {
  const [at] = useState(() => recordScreens<Field, Row, Parts>(screen, field))
  return at
}
