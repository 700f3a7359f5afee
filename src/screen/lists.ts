import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { PictureName } from '@/assets/common'
import { deviceEvents } from '@/service/events'
import type { EventName } from '@/service/events'
import type { AppAction, FooterAction } from '@/store/actions'
import type { AppStore, Dispatch, RootState, Thunk } from '@/store/createAppStore'
import type { FootState, PagedFields } from '@/store/pagedSlice'
import { lists } from '@/store/pagedSlices'
import type { ListKey } from '@/store/pagedSlices'
import { listState } from '@/store/rootReducer'
import type { RowOf } from '@/store/rowTypes'
import { nextPage, overtake } from './loadPage'
import type { ListScreen } from './loadPage'
import { isUnseen } from './unseen'
import { useLatest } from './useLatest'

/** What a list shows and calls: the list hooks give it whole. */
export interface RefreshListInput<Row> {
  data: readonly Row[]
  isRefresh?: boolean
  onRefresh?: () => void
  /** The rows left come within half of the visible height. */
  onEndReached?: () => void
  /** 0: more may follow, 1: the list is complete, 2: a page is on its way. */
  showFoot?: number
  loadingVisible?: boolean
  showException?: boolean
  exceptionInfo?: string
  exceptionIcon?: PictureName | null
  showReload?: boolean
  reload?: () => void
  /** How often the list has started over: each time it shows its first rows. */
  starts?: number
}

export interface ListHow<Row> {
  /** The action that loads one page behind the rows held. */
  load(page: number, held: Row[]): Thunk
  /** What is asked when the page opens, where it differs from `load(1, [])`; `false` asks nothing. */
  first?: false | (() => Thunk)
  /** The events that start the list over. */
  reloadOn?: readonly EventName[]
}

interface PagedList<Row> {
  rows: Row[]
  /** Starts the list over: from the top, with the first page. Inside `unseen` the rows and their place stay. */
  reload(): void
  /** Shows the first rows. */
  toTop(): void
  /** For `<RefreshListView {...list} />`. */
  list: RefreshListInput<Row>
}

/** Where the rows lie, and how the hook reaches them. */
interface Source<Row> {
  dispatch: Dispatch
  /** The latest state, also between two drawings. */
  read(): { state: PagedFields & { pageNum?: number }; rows: Row[] }
  /** Sets the footer to 2. */
  wait(): void
}

/** A list of the store: its rows outlive the page. */
export function useSliceList<Key extends ListKey>(
  slice: Key,
  how: ListHow<RowOf<Key>> & { footer(showFoot: FootState): FooterAction<Key> },
): PagedList<RowOf<Key>> {
  const { dispatch, getState } = useStore() as AppStore
  useSelector((root: RootState) => listState(root, slice))
  return usePages(how, {
    dispatch,
    read() {
      const state = listState(getState(), slice)
      return { state, rows: (state as Record<string, unknown>)[lists[slice].list] as RowOf<Key>[] }
    },
    wait: () => dispatch(how.footer(2) as AppAction),
  })
}

/** A list that the page holds itself, in a field of its state, beside the fields of `newList`. */
export function useOwnList<Row, Field extends string>(
  screen: ListScreen<Row, Field>,
  field: Field,
  how: ListHow<Row>,
): PagedList<Row> & { clear(): void } {
  const write = (patch: object) => screen.setState(patch)
  const pages = usePages(how, {
    dispatch: screen.dispatch,
    read: () => ({ state: screen.state, rows: screen.state[field] }),
    wait: () => write({ showFoot: 2 }),
  })
  /** Empties the list, and what is still under way no longer fills it: the end of a search. */
  const clear = () => {
    overtake(screen)
    write({ [field]: [], isRefresh: false })
  }
  return { ...pages, clear }
}

function usePages<Row>(how: ListHow<Row>, source: Source<Row>): PagedList<Row> {
  // The functions are handed to other pages and outlive many drawings: they always use the latest.
  const latest = useLatest({ how, source })
  const [starts, setStarts] = useState(0)
  const [{ toTop, reload, more }] = useState(() => {
    let failed = { page: 0, at: 0 }
    const toTop = () => setStarts((count) => count + 1)
    return {
      toTop,
      reload() {
        const { how, source } = latest.current
        failed = { page: 0, at: 0 }
        if (!isUnseen()) toTop()
        source.dispatch(how.load(1, []))
      },
      async more() {
        const { how, source } = latest.current
        const { state, rows } = source.read()
        const page = nextPage(state)
        if (state.isRefresh || state.showFoot !== 0) return
        // A list that stands at its end reports it again the moment its next page has failed.
        if (page === failed.page && Date.now() - failed.at < 1000) return
        // Also when that report comes before the failure is noted below.
        failed = { page, at: Infinity }
        source.wait()
        await source.dispatch(how.load(page, rows))
        failed = { page, at: Date.now() }
      },
    }
  })

  useEffect(() => {
    const { first = () => how.load(1, []), reloadOn = [] } = how
    if (first) source.dispatch(first())
    const endings = reloadOn.map((event) => deviceEvents.listen(event, reload))
    return () => endings.forEach((end) => end())
    // The list opens once, with what it was given then.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])

  const { state, rows } = source.read()
  const { isRefresh, showFoot, loadingVisible, showException, exceptionInfo, exceptionIcon, showReload } = state
  const shown = { isRefresh, showFoot, loadingVisible, showException, exceptionInfo, exceptionIcon, showReload }
  return { rows, reload, toTop, list: { ...shown, data: rows, starts, reload, onRefresh: reload, onEndReached: more } }
}
