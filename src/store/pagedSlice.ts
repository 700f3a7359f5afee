import type { PictureName } from '@/assets/common'
import { ActionTypes } from '@/service/ActionTypes'
import type { ActionType } from '@/service/ActionTypes'
import { log } from '@/service/log'

/** 0: more rows may follow, 1: the last page has come, 2: a next page is on its way. */
export type FootState = 0 | 1 | 2

/** What a paged list shows beside its rows. */
export interface PagedFields {
  /** The next page to ask for. */
  page: number
  showFoot: FootState
  /** The loading cover, until the first answer. */
  loadingVisible: boolean
  /** The exception view stands in place of the rows. */
  showException: boolean
  showReload: boolean
  /** A load that starts from no rows is under way. */
  isRefresh: boolean
  exceptionInfo: string
  exceptionIcon: PictureName | null
}

/** A list before its first load. A page that holds its rows itself starts from it too. */
export const newList: PagedFields = {
  page: 1,
  showFoot: 0,
  loadingVisible: true,
  showException: false,
  showReload: false,
  isRefresh: true,
  exceptionInfo: '',
  exceptionIcon: null,
}

type Fields = Record<string, unknown>

/** What one list of the store is called, and where it differs from the others. */
export interface ListNames {
  /** The field of its rows. */
  list: string
  /** A load action is the stem followed by Start, Suc or Error. */
  stem: string
  /** The action that changes its footer. */
  footer: ActionType
  /** The action that replaces its rows. */
  update?: ActionType
  /** The ending of the failure action, else Error. */
  error?: 'Err'
  /** A failed load empties the list, whatever it brings. */
  emptiedByError?: true
  /** Fields beside the list: the action that sets each, and where it starts. */
  counters?: { readonly [Action in ActionType]?: Fields }
  /** Several pages and events load this list: it remembers the `filters` that it was last asked with. */
  filtered?: true
  notedOnReset?: true
}

/** What a load takes from its answer beside the rows. */
const shown = ['showException', 'exceptionInfo', 'exceptionIcon', 'showReload', 'showFoot']
const answered = { isRefresh: false, loadingVisible: false }

export const noteReset = () => log('清空数据啦啦啦啦')

const pick = (action: Fields, ...names: string[]) => Object.fromEntries(names.map((name) => [name, action[name]]))

/** Makes the reducer of one paged list. */
export function pagedSlice<State>(names: ListNames) {
  const { list, stem, footer, update, error = 'Error', emptiedByError, counters = {}, filtered, notedOnReset } = names
  const start: Fields = Object.assign({ [list]: [] }, newList, filtered && { filters: {} }, ...Object.values(counters))

  const changes: Record<string, (action: Fields) => Fields> = {
    [`${stem}Start`]: (action) => pick(action, 'isRefresh', ...(filtered && action.filters ? ['filters'] : [])),
    [`${stem}Suc`]: (action) => ({ ...pick(action, list, 'page', ...shown), ...answered }),
    [`${stem}${error}`]: (action) => ({
      ...pick(action, ...shown),
      ...answered,
      ...(emptiedByError && { [list]: [] }),
      ...(action[list] ? pick(action, list) : {}),
    }),
    [footer]: (action) => pick(action, 'showFoot'),
  }
  if (update) changes[update] = (action) => pick(action, list)
  for (const [type, fields] of Object.entries(counters))
    changes[type] = (action) => pick(action, ...Object.keys(fields))

  const reduce = (slice: Fields = start, action: Fields & { type: string }) => {
    if (action.type === ActionTypes.Reset) {
      if (notedOnReset) noteReset()
      return start
    }
    const change = changes[action.type]
    return change ? { ...slice, ...change(action) } : slice
  }
  return reduce as unknown as (slice: State | undefined, action: { type: string }) => State
}
