import type { PictureName } from '@/assets/common'
import type { ActionType } from '@/service/ActionTypes'
import { refusalText } from '@/service/ApiReply'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { AppAction } from '@/store/actions'
import { appStore } from '@/store/createAppStore'
import type { ListNames, PagedFields } from '@/store/pagedSlice'
import { lists } from '@/store/pagedSlices'
import type { ListKey, NamesOf } from '@/store/pagedSlices'
import { listState } from '@/store/rootReducer'
import type { RowOf } from '@/store/rowTypes'
import { isFault } from './ask'
import { isUnseen, unseen } from './unseen'
import type { Screen } from './useScreen'

/** What the user is told in place of rows. */
export interface ListNotice {
  text?: string
  icon?: PictureName
  /** Offers "重新加载". */
  reload?: boolean
  /** Stands in place of the whole list, also of its head and of rows that it still holds. */
  covers?: boolean
  /** Empties the list. */
  drops?: boolean
}

export interface PageLoad<Row> {
  page: number
  /** The rows before this page; none for a first page. */
  held: Row[]
  into: PageTarget<Row>
  /** Rows come ten at a time; a list that is renewed unseen asks for as many pages as it holds at once. */
  ask(paging: { pageNum: number; pageSize: number }): Promise<ApiReply<Paged<Row> | null | undefined>>
  /** What a failure does to the rows on screen: they stay, they stay hidden behind the notice, or they go. */
  failure?: 'keeps' | 'covers' | 'drops'
  /** When there are no rows at all. The list itself then says "暂无数据"; a text of its own covers it. */
  empty?: ListNotice
  /** When the reply holds no list. */
  noList?: ListNotice
  /** Marks the new rows, or leaves some out. The footer counts them all. */
  take?(fresh: Row[]): Row[]
  then?(all: Row[]): void
  /** After a failure, and after a reply without a list. */
  otherwise?(): void
}

const pageSize = 10

/**
 * The frame of every list loader: asks for one page and shows the list with it. Of several requests for one list
 * the newest wins, in whatever order the replies come.
 */
export async function loadPage<Row>(load: PageLoad<Row>): Promise<void> {
  const { page, held, into, failure = 'keeps', empty = {} } = load
  const before = into.read()
  // A list that shows already that it is loading goes on so.
  const staysInSight = isUnseen() && !before.isRefresh && !before.loadingVisible
  const isNewest = into.begin(held.length === 0 && !staysInSight)

  const miss = (notice: ListNotice) => {
    if (staysInSight) return stay(into)
    const covers = notice.covers ?? false
    into.failed({ ...shownBy(notice, covers || held.length === 0), showFoot: 0 }, notice.drops ?? false)
    load.otherwise?.()
  }
  try {
    const pages = staysInSight ? Math.max(1, before.page - 1) : 1
    const { data } = await load.ask({ pageNum: page, pageSize: pages * pageSize })
    if (!isNewest()) return
    if (!data?.list) return miss({ text: '没有相关数据', ...load.noList })

    const isLast = data.list.length === 0 || data.list.length % pageSize > 0
    const fresh = load.take?.(data.list) ?? data.list
    const rows = staysInSight ? keepEqual(before.rows, fresh) : [...held, ...withoutRepeats(held, fresh)]
    const next = page + Math.max(1, Math.ceil(data.list.length / pageSize))
    // A page of which nothing is left cannot be scrolled to its end.
    if (!rows.length && !isLast) {
      const goOn = () => loadPage({ ...load, page: next })
      return await (staysInSight ? unseen(goOn) : goOn())
    }
    const notice = rows.length ? {} : { text: '暂无数据', ...empty }
    const covers = !rows.length && (empty.covers ?? empty.text !== undefined)
    into.loaded(rows, next, { ...shownBy(notice, covers), showFoot: isLast ? 1 : 0 })
    load.then?.(rows)
  } catch (reason) {
    const notice = noNet(reason)
    if (isNewest()) miss({ ...notice, covers: failure !== 'keeps', drops: failure === 'drops' })
  }
}

/** What was on its way is given up, and the list shows what it showed. */
function stay<Row>(into: PageTarget<Row>) {
  const { rows, page, showFoot, ...shown } = into.read()
  into.loaded(rows, page, { ...shown, showFoot: showFoot === 2 ? 0 : showFoot })
}

/** Rows that have not changed stay the same objects, and so stay ticked. */
function keepEqual<Row>(before: readonly Row[], fresh: readonly Row[]) {
  const known = new Map(before.map((row) => [JSON.stringify(row), row]))
  return fresh.map((row) => known.get(JSON.stringify(row)) ?? row)
}

/** What others file meanwhile pushes the last rows of a page down: they come again at the top of the next one. */
function withoutRepeats<Row>(held: readonly Row[], fresh: Row[]) {
  const known = new Set(held.map((row) => JSON.stringify(row)))
  const isRepeat = (row: Row) => (row as { id?: Id }).id !== undefined && known.has(JSON.stringify(row))
  const firstNew = fresh.findIndex((row) => !isRepeat(row))
  // A page without anything new is shown as it came: whoever skips it asks for ever when it comes again and again.
  return fresh.slice(Math.max(0, firstNew))
}

/** What stands in place of content that failed to come: the service's words, when it refused. */
export function noNet(failure: unknown): ListNotice {
  const text = isFault(failure) ? undefined : refusalText(failure)
  return { text: text ?? Constants.No_net, icon: 'no_net', reload: true }
}

type Shown = Pick<PagedFields, 'showException' | 'exceptionInfo' | 'exceptionIcon' | 'showReload' | 'showFoot'>

/** The state of a list in which this notice stands in place of the rows. */
export const shownBy = ({ text = '', icon = 'no_data', reload = false }: ListNotice, showException = true) => ({
  showException,
  exceptionInfo: text,
  exceptionIcon: icon,
  showReload: reload,
})

/** Where a loaded page goes: a list of the store, or the state of the page that shows it. */
export interface PageTarget<Row> {
  /** What the list shows now. `page` is the next one. */
  read(): PagedFields & { rows: Row[] }
  /** Tells the list that a load begins. The answer says later whether that load is still the newest. */
  begin(isRefresh: boolean): () => boolean
  loaded(rows: Row[], page: number, shown: Shown): void
  failed(shown: Shown, drops: boolean): void
}

const newest = new WeakMap<object, Record<string, object>>()

/**
 * Makes every load of this list that is still under way an old one, and answers later whether the new one is still the
 * newest. A page that loads several things by themselves names each.
 */
export function overtake(owner: object, matter = 'list') {
  const turn = {}
  newest.set(owner, { ...newest.get(owner), [matter]: turn })
  return () => newest.get(owner)?.[matter] === turn
}

type KeyOfStem<Stem> = { [Key in ListKey]: NamesOf<Key>['stem'] extends Stem ? Key : never }[ListKey]

/** The list of the store whose load actions begin with the stem; some remember the filters that they are asked with. */
export function slicePage<Stem extends NamesOf<ListKey>['stem']>(
  stem: Stem,
  filters?: object,
): PageTarget<RowOf<KeyOfStem<Stem>>> {
  const all = Object.entries(lists) as unknown as [ListKey, ListNames][]
  const [key, names] = all.find(([, those]) => those.stem === stem)!
  const { list, error = 'Error', emptiedByError = false } = names
  const { dispatch, getState } = appStore()
  const write = (ending: string, fields: object) =>
    dispatch({ ...fields, type: `${stem}${ending}` as ActionType } as AppAction)
  const user = () => getState().userReducer.userData?.id

  const rows = () => (listState(getState(), key) as unknown as Record<string, RowOf<KeyOfStem<Stem>>[]>)[list]!

  return {
    read: () => ({ ...listState(getState(), key), rows: rows() }),
    begin(isRefresh) {
      const asker = user()
      const isNewest = overtake(names)
      write('Start', { isRefresh, ...(filters && { filters }) })
      // What one user asked for must not reach the list of the next.
      return () => isNewest() && (asker === undefined || asker === user())
    },
    loaded: (rows, page, shown) => write('Suc', { ...shown, page, [list]: rows }),
    failed(shown, drops) {
      // Some lists are emptied by a failure that doesn't carry their rows.
      const left = drops ? [] : emptiedByError && rows()
      write(error, { ...shown, ...(left && { [list]: left }) })
    },
  }
}

/** A page that holds the rows in a field of its own state, beside the fields of `newList`. */
export type ListScreen<Row, Field extends string> = Screen<PagedFields & { pageNum?: number } & Record<Field, Row[]>>

/** The next page of such a list; some pages count in `pageNum`. */
export const nextPage = (state: { page: number; pageNum?: number }) => state.pageNum ?? state.page

export function ownPage<Row, Field extends string>(screen: ListScreen<Row, Field>, field: Field): PageTarget<Row> {
  const write = (patch: object) => screen.setState(patch)
  const answered = { isRefresh: false, loadingVisible: false }
  return {
    read: () => ({ ...screen.state, page: nextPage(screen.state), rows: screen.state[field] }),
    begin(isRefresh) {
      // The page has one set of paging fields, so its lists, where it has several, overtake each other.
      const isNewest = overtake(screen)
      write({ isRefresh })
      return () => isNewest() && !screen.isGone
    },
    loaded(rows, page, shown) {
      const counter = screen.state.pageNum === undefined ? 'page' : 'pageNum'
      write({ ...shown, ...answered, [counter]: page, [field]: rows })
    },
    failed: (shown, drops) => write({ ...shown, ...answered, ...(drops && { [field]: [] }) }),
  }
}
