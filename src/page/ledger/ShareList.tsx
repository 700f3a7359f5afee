/*
 * Loads a total with its parts and a paged ranking, and shows the first as a pie above the second.
 * The caller supplies both requests, the naming of a part and the look of a row. The pie's parts
 * arrive in one answer with the total, apart from the pages of the list, so the two may differ in
 * length.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { card } from '@/component/base/card'
import { shareText } from '@/component/base/share'
import { PieCard } from '@/component/chart/PieCard'
import { emptyPie, pieSlices } from '@/component/chart/pieSlices'
import { RefreshListView } from '@/component/list/RefreshListView'
import { useScreen } from '@/screen/useScreen'
import type { ApiReply, Paged } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { toThousands } from '@/service/money'
import { newSummedList, useSummedList } from './useSummedList'
import type { SummedList } from './useSummedList'

/**
 * The least a row must have for the pie. A missing amount counts as 0 in its share.
 */
interface Part {
  amount?: number
}

interface Shares<Row> {
  total: number
  list?: Row[]
}

interface ShareListProps<Row extends Part> {
  askShares(): Promise<ApiReply<Shares<Row> | null>>
  askPage(paging: { pageNum: number; pageSize: number }): Promise<ApiReply<Paged<Row> | null>>
  /**
   * A part without a name gets an empty one in the pie's entries.
   */
  nameOf(row: Row): string | undefined
  /** The share of an amount of 0. */
  nothing?: string
  /** Over the rows. */
  heading: ReactNode
  renderItem(row: Row, index: number): ReactElement
}

/** A total with its parts, and under it a ranking of them. */
export function ShareList<Row extends Part>({ askShares, askPage, nameOf, nothing, ...look }: ShareListProps<Row>) {
  // The sum is null until its answer arrives. The list then has just the heading on top, without a
  // pie.
  const [{ sum }, screen] = useScreen<SummedList<Shares<Row>, Row>>(newSummedList)
  // The pie's request goes in as the sum, so a reload from page 1 asks for both, while further
  // pages leave the pie alone.
  const { list } = useSummedList(screen, { askSum: askShares, askPage })
  const { width } = useWindowDimensions()
  // Without a total or a list there are no parts, and the empty pie is drawn. A total of 0 thus
  // also drops parts such as 50 and -50, so no share is reckoned against 0. With a total of 200, a
  // part of 150 is measured as 150 of 200.
  const parts = (sum?.total && sum.list) || []
  return (
    <RefreshListView
      {...list}
      style={styles.list}
      headerView={() => (
        <>
          {sum && (
            <View style={styles.card}>
              <PieCard
                slices={
                  parts.length
                    ? pieSlices(parts.map(({ amount }) => amount))
                    : emptyPie(Constants.Report_ColorArray[0]!)
                }
                total={toThousands(sum.total)}
                height={Math.min(width, 480) - 60}
                entries={parts.map((part) => ({
                  name: nameOf(part) ?? '',
                  share: shareText(Math.abs(part.amount ?? 0), sum.total, nothing),
                }))}
              />
            </View>
          )}
          {look.heading}
        </>
      )}
      renderItem={look.renderItem}
    />
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 12 },
  card: { ...card, marginHorizontal: 0 },
})
