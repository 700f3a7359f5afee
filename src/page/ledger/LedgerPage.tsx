/*
 * Draws a ledger for whatever `Ledger` it is handed: a pie of the done and the open amount above a
 * ranked list, with a filter for direction and kind. The chosen direction and kind live in the
 * screen state beside the loaded sum and rows, and the loaders read them there. A filter change
 * therefore writes the state first and reloads after it. Figures of the kind just left are set
 * aside in `other`, so that switching back shows them at once while newer ones are fetched.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionTitle } from '@/component/base/SectionTitle'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { RankRow } from '@/page/report/RankRow'
import type { Direction } from '@/page/report/reportKinds'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import type { ApiReply, Paged } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { LedgerRow, LedgerSum } from '@/service/endpoints/ledgerApi'
import { LedgerFilterBar, LedgerFilterMenu, useLedgerFilter } from './LedgerFilter'
import type { LedgerKind } from './LedgerFilter'
import { LedgerPie } from './LedgerPie'
import { PartTabs } from './PartTabs'
import { newSummedList, useSummedList } from './useSummedList'
import type { SummedList } from './useSummedList'

/**
 * Both calls may answer with null data. For the sum that means null in the state, and the pie is
 * then left out.
 */
interface LedgerSource {
  sum(type: Direction): Promise<ApiReply<LedgerSum | null>>
  page(asked: { type: Direction; pageNum: number; pageSize: number }): Promise<ApiReply<Paged<LedgerRow> | null>>
}

export interface Ledger {
  title: string
  ranking: string
  sources: Record<LedgerKind, LedgerSource>
  /** What a tap on a row opens; nothing for rows that lead nowhere. */
  open(row: LedgerRow, shown: LedgerView, screen: Screen): (() => void) | undefined
}

export interface LedgerView {
  type: Direction
  kind: LedgerKind
  /** The list shows what is done, else what is not. */
  isDone: boolean
}

interface LedgerState extends SummedList<LedgerSum, LedgerRow> {
  type: Direction
  kind: LedgerKind
  /** What was loaded of the other kind, for the same direction. */
  other: Pick<LedgerState, 'sum' | 'dataList'> | null
}

const { Action_Pay, Ledger_Project_Settle } = Constants
const start: LedgerState = { ...newSummedList, type: Action_Pay, kind: Ledger_Project_Settle, other: null }

/** How much of what was agreed is settled or invoiced: all of it, and one by one. */
export function LedgerPage({ ledger }: { ledger: Ledger }) {
  const [{ type, kind, sum }, screen] = useScreen(start)
  // 0 shows the done amount in the rows, 1 the open one. Rows carry both amounts, so a change of
  // tab needs no loading, and a filter change leaves the tab as it is.
  const [part, setPart] = useState(0)
  // Looks the kind up at the moment of asking. The filter calls `reload` before a new render, when
  // the `kind` of the last render is still the old one.
  const source = () => ledger.sources[screen.state.kind]
  const { list, reload } = useSummedList(screen, {
    askSum: () => source().sum(screen.state.type),
    askPage: (paging) => source().page({ ...paging, type: screen.state.type }),
  })
  const filter = useLedgerFilter((type, kind) => {
    const { sum, dataList, other, ...shown } = screen.state
    // Nothing that was loaded for the other direction may stand under the new names.
    const turned = type !== shown.type
    // Going from settled to invoiced in one direction takes `other`, which is null the first time
    // and holds the earlier figures on the way back. The same kind again keeps what is on show.
    const held = turned ? null : kind === shown.kind ? { sum, dataList } : other
    // The figures on show are set aside just when the kind changes within one direction.
    const left = turned || kind === shown.kind ? null : { sum, dataList }
    // With nothing held, the sum becomes null and the rows an empty list, so the page waits
    // without old figures.
    const { sum: known = null, dataList: rows = [] } = held ?? {}
    // Has to come before `reload`, since `askSum` and `askPage` take direction and kind from this
    // state.
    screen.setState({ type, kind, sum: known, dataList: rows, other: left, showException: false })
    reload()
  })

  const isSettling = kind === Ledger_Project_Settle
  // The order matters: index 0 is the done part and 1 the open one, for the pie, the tabs and
  // `isDone` alike.
  const titles = isSettling ? (['已结算', '未结算'] as const) : (['已开票', '未开票'] as const)
  // Serves the sum and the single rows, as both have these two fields. A missing amount counts as
  // 0.
  const done = ({ clearing, receipted }: Pick<LedgerSum, 'clearing' | 'receipted'>) =>
    (isSettling ? clearing : receipted) ?? 0
  return (
    <Page title={ledger.title}>
      <LedgerFilterBar strip={filter.strip} menu={filter.menu} />
      <View style={styles.content}>
        <RefreshListView
          {...list}
          style={styles.list}
          headerView={() => (
            <>
              {sum && (
                <LedgerPie
                  total={sum.amount}
                  parts={[
                    [titles[0], done(sum)],
                    [titles[1], sum.difference],
                  ]}
                />
              )}
              <SectionTitle text={ledger.ranking} style={styles.title}>
                <PartTabs titles={titles} chosen={part} choose={setPart} />
              </SectionTitle>
            </>
          )}
          renderItem={(row, index) => (
            <RankRow
              index={index}
              name={row.shortName}
              amount={part ? row.difference : done(row)}
              open={ledger.open(row, { type, kind, isDone: part === 0 }, screen)}
            />
          )}
        />
        <LedgerFilterMenu {...filter} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  list: { paddingHorizontal: 12 },
  title: { height: 50, marginTop: 10, paddingLeft: 12, backgroundColor: 'white' },
})
