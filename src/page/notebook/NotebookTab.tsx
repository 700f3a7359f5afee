/*
 * Shows the paged rows of one slice with ticks, and below them a bar that acts on the ticked rows
 * or, without rows, a single wide button. The caller supplies loader, footer action, row facts and
 * button actions; useSliceList turns the first two into list props, rows and `reload`. The
 * callbacks get `reload`, so that a screen opened from here can start the list over. Ticks are
 * held by id, apart from the slice.
 */
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import type { Button } from '@/component/base/ButtonPair'
import { foot } from '@/component/base/card'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import type { TickButton } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { useSliceList } from '@/screen/lists'
import type { Id } from '@/service/ApiReply'
import type { Thunk } from '@/store/createAppStore'
import type { RowOf } from '@/store/rowTypes'
import { isUsed } from './importFacts'
import { ImportRow } from './ImportRow'
import type { ImportFacts } from './ImportRow'

type Slice = 'mineFeedReducer' | 'shopOrderReducer' | 'travelOrderReducer'

/**
 * The slice name decides the row type through RowOf, so loader, facts and button callbacks of one
 * tab have to agree on it.
 */
interface NotebookTabProps<Key extends Slice, Row = RowOf<Key>> {
  slice: Key
  load: (page: number, held: Row[]) => Thunk
  /**
   * Taken from the signature of useSliceList for this slice, so the two can't drift apart.
   */
  footer: Parameters<typeof useSliceList<Key>>[1]['footer']
  facts: (row: Row) => ImportFacts
  /** `reload` starts the list over, here and below. */
  open: (row: Row, reload: () => void) => void
  /** One row is taken at most. */
  single?: boolean
  /** What the ticked rows are taken for. */
  main: (reload: () => void) => TickButton<Row>
  other?: (reload: () => void) => TickButton<Row>
  /** Stands in place of the bar without rows. */
  none: (reload: () => void) => Button
}

/** What the user has noted or ordered, to be carried into documents. What one has taken can't be ticked. */
export function NotebookTab<Key extends Slice>({
  slice,
  load,
  footer,
  facts,
  open,
  single,
  main,
  other,
  none,
}: NotebookTabProps<Key>) {
  // The ticks are kept by `id`, which the compiler can't find in a generic RowOf<Key>; hence the
  // casts to this type below.
  type Row = RowOf<Key> & { id: Id }
  const ticks = useTicks<Row>(({ id }) => id)
  const { list, rows, reload } = useSliceList(slice, {
    load(page, held) {
      // No held rows means a fresh start, so the old ticks go; otherwise a row that was used in
      // the meantime could stay ticked. Loading a further page passes the held rows and keeps the
      // ticks.
      if (!held.length) ticks.set([])
      return load(page, held)
    },
    footer,
  })
  // The bar is offered the same rows that can be ticked: of 5 rows with 2 that carry an
  // `expenseId`, it gets 3. The choice between bar and wide button still counts all 5.
  const free = (rows as Row[]).filter((row) => !isUsed(row))
  const [title, press] = none(reload)
  return (
    <View style={styles.tab}>
      <RefreshListView
        {...list}
        renderItem={(each) => {
          const row = each as Row
          return (
            <ImportRow
              facts={facts(row)}
              ticked={ticks.isTicked(row)}
              barred={isUsed(row)}
              tick={() => (single ? ticks.set([row]) : ticks.tick(row))}
              open={() => open(row, reload)}
            />
          )
        }}
      />
      <View style={[styles.foot, { paddingBottom: useBottomSpace() }]}>
        {rows.length > 0 ? (
          <TickBar
            rows={free}
            ticks={ticks}
            single={single}
            main={main(reload)}
            other={other?.(reload)}
            none="请选择订单"
          />
        ) : (
          <WideButton title={title} onPress={press} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  foot,
})
