import type { ReactNode } from 'react'
import { Page } from '@/component/page/Page'
import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import { confirmLeave, passes } from '@/screen/forms'
import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import type { ApiReply, Paged } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { ImportRow } from './ImportRow'
import type { ImportFacts } from './ImportRow'
import type { ImportParams } from './routes'

interface Importable {
  id: number
  /** The payment or the claim that has taken it. */
  dealingId?: unknown
  expenseId?: unknown
}

interface ImportListProps<Row> {
  title: string
  ask(paging: { pageNum: number; pageSize: 10 }): Promise<ApiReply<Paged<Row> | null>>
  facts(row: Row): ImportFacts
  /** One row is taken at most; without it this is said, or nothing is handed over. */
  single?: string | true
  /** Leaving loses nothing that is worth a question. */
  leavesAtOnce?: boolean
  /** Opens a row that is pressed beside its box; otherwise that ticks it too. */
  open?(row: Row, screen: Pick<Screen, 'navigation' | 'dispatch'>): void
}

/** Ticks what no document has taken yet, and hands it to the form that imports it. */
export function ImportList<Row extends Importable>({
  title,
  ask,
  facts,
  single,
  leavesAtOnce,
  open,
}: ImportListProps<Row>) {
  const [{ rows, ticked }, screen] = useScreen(({ detailIdList = [] }: ImportParams<Row>) => ({
    ...newList,
    rows: [] as Row[],
    ticked: detailIdList.map(String),
  }))
  const load =
    (page: number, held: Row[]): Thunk =>
    (dispatch) =>
      loadPage({
        ...{ page, held, ask, into: ownPage<Row, 'rows'>(screen, 'rows') },
        take: (fresh) => fresh.filter((row) => Tool.isEmptyString(row.dealingId) && Tool.isEmptyString(row.expenseId)),
        then(all) {
          // What the form has chosen before must be in the list, or the import would lose it.
          const isMissing = screen.state.ticked.some((id) => !all.some((row) => String(row.id) === id))
          // And a page of nothing but used rows moves no end that could ask for the next one.
          if ((isMissing || all.length === held.length) && screen.state.showFoot === 0)
            dispatch(load(screen.state.page, all))
        },
      })
  const { list } = useOwnList<Row, 'rows'>(screen, 'rows', { load })
  const isTicked = ({ id }: Row) => ticked.includes(String(id))
  const tick = ({ id }: Row) => {
    const others = ticked.filter((each) => each !== String(id))
    if (single) screen.setState({ ticked: [String(id)] })
    else screen.setState({ ticked: others.length < ticked.length ? others : [...ticked, String(id)] })
  }
  const hasAll = rows.every(isTicked)
  const tickAll = () => screen.setState({ ticked: hasAll ? [] : rows.map(({ id }) => String(id)) })
  const importThem = () => {
    const chosen = rows.filter(isTicked)
    if (typeof single === 'string' && !passes([[!chosen.length, single]])) return
    screen.params.selectDetail(chosen)
    screen.navigation.goBack()
  }
  let bottom: ReactNode
  if (rows.length)
    bottom = <TickBar hasAll={hasAll} tickAll={single ? undefined : tickAll} main={['导入', importThem]} />
  return (
    <Page
      title={title}
      white={leavesAtOnce}
      back={leavesAtOnce ? undefined : () => confirmLeave(screen.navigation.goBack)}
      bottom={bottom}
    >
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <ImportRow
            facts={facts(row)}
            ticked={isTicked(row)}
            tick={() => tick(row)}
            open={() => (open ? open(row, screen) : tick(row))}
          />
        )}
      />
    </Page>
  )
}
