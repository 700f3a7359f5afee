import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { Page } from '@/component/page/Page'
import { confirmLeave } from '@/screen/forms'
import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import type { Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { isUsed } from './importFacts'
import { ImportRow } from './ImportRow'
import type { ImportFacts } from './ImportRow'
import type { ImportParams } from './routes'

interface Importable {
  id: Id
  /** The payment or the claim that has taken it. */
  dealingId?: unknown
  expenseId?: unknown
}

interface ImportListProps<Row> {
  title: string
  white?: boolean
  ask(paging: { pageNum: number; pageSize: 10 }): Promise<ApiReply<Paged<Row> | null>>
  facts(row: Row): ImportFacts
  /** One row is taken at most; without it this is said, or nothing is handed over. */
  single?: string | true
  /** Leaving loses nothing that is worth a question. */
  leavesAtOnce?: boolean
  /** Opens a row that is pressed beside its box; otherwise that ticks it too. */
  open?(row: Row, screen: Pick<Screen, 'navigation' | 'dispatch'>, reload: () => void): void
}

const start = { ...newList, rows: [] }

/** Ticks what no document has taken yet, and hands it to the form that imports it. */
export function ImportList<Row extends Importable>({
  title,
  white,
  ask,
  facts,
  single,
  leavesAtOnce,
  open,
}: ImportListProps<Row>) {
  const [{ rows }, screen] = useScreen<typeof start & { rows: Row[] }, ImportParams<Row>>(start)
  const wanted = (screen.params.detailIdList ?? []).map(String)
  const elsewhere = (screen.params.heldIds ?? []).map(String)
  const ticks = useTicks<Row>(({ id }) => String(id), wanted)
  const load =
    (page: number, held: Row[]): Thunk =>
    (dispatch) =>
      loadPage({
        page,
        held,
        ask,
        into: ownPage<Row, 'rows'>(screen, 'rows'),
        take: (fresh) => fresh.filter((row) => !isUsed(row) && !elsewhere.includes(String(row.id))),
        then(all) {
          // What the form has chosen before must be in the list, or the import would lose it.
          const isMissing = wanted.some((id) => !all.some((row) => String(row.id) === id))
          // And a page of nothing but used rows moves no end that could ask for the next one.
          if ((isMissing || all.length === held.length) && screen.state.showFoot === 0)
            dispatch(load(screen.state.page, all))
        },
      })
  const { list, reload } = useOwnList<Row, 'rows'>(screen, 'rows', { load })
  const tick = (row: Row) => (single ? ticks.set([row]) : ticks.tick(row))
  const importThem = (chosen: Row[]) => {
    screen.params.selectDetail(chosen)
    screen.navigation.goBack()
  }
  return (
    <Page
      title={title}
      white={white}
      back={leavesAtOnce ? undefined : () => confirmLeave(screen.navigation.goBack)}
      bottom={
        rows.length > 0 && (
          <TickBar
            rows={rows}
            ticks={ticks}
            single={!!single}
            none={single === true ? undefined : single}
            main={['导入', importThem]}
          />
        )
      }
    >
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <ImportRow
            facts={facts(row)}
            ticked={ticks.isTicked(row)}
            tick={() => tick(row)}
            open={() => (open ? open(row, screen, reload) : tick(row))}
          />
        )}
      />
    </Page>
  )
}
