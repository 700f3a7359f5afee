/*
 * Lays out a ranking of any row type: the first row goes into a card over a picture, the rest into
 * a refreshable list. Both read the same list data, so the card and the rows change together. The
 * caller's two functions supply what a row shows and what a tap on it opens.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/report'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import type { RefreshListInput } from '@/screen/lists'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { RankRow } from './RankRow'

interface RankingPageProps<Row> {
  title: string
  list: RefreshListInput<Row>
  /** What a place shows. */
  placeOf(row: Row): { name: string | undefined; amount: number | undefined }
  open(row: Row): void
}

/** A whole ranking: the first place on a picture, the others below it. */
export function RankingPage<Row>({ title, list, placeOf, open }: RankingPageProps<Row>) {
  const { width } = useWindowDimensions()
  // An exception hides the first place even when earlier rows are still in the data.
  const first = list.showException ? undefined : list.data[0]
  // Stays undefined for an empty list, which leaves out the whole head. A missing amount is shown
  // there as 0.
  const winner = first && placeOf(first)
  return (
    <Page title={title} white={!first}>
      {winner && (
        <View style={styles.head}>
          <Picture name="ranking_top" width={width} height={110} style={styles.picture} />
          <PressRow style={styles.card} onPress={() => open(first)}>
            <Picture name="pay_first" width={38} />
            <Text style={styles.name} numberOfLines={1}>
              {winner.name}
            </Text>
            <FitText style={styles.amount}>{toThousands(winner.amount ?? 0)}</FitText>
          </PressRow>
        </View>
      )}
      <RefreshListView
        {...list}
        style={styles.list}
        renderItem={(row, index) =>
          index ? (
            <View style={[styles.row, index === 1 && styles.upper, index === list.data.length - 1 && styles.lower]}>
              <RankRow index={index} {...placeOf(row)} open={() => open(row)} />
            </View>
          ) : null
        }
      />
    </Page>
  )
}

/**
 * The row at index 0 is rendered as null, so the visible rows begin at index 1. With three rows in
 * the data, index 1 takes the upper corners and index 2 the lower ones; with two rows, index 1
 * takes both.
 */
const styles = StyleSheet.create({
  head: { paddingBottom: 10 },
  picture: { position: 'absolute' },
  card: { ...card, marginTop: 18, alignItems: 'center', gap: 4, padding: 16 },
  list: { paddingHorizontal: 12 },
  // Together the rows look like one card.
  row: { overflow: 'hidden' },
  upper: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  lower: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  name: { fontSize: 15, lineHeight: 21, color: Color.slateText },
  amount: { ...bold, alignSelf: 'stretch', fontSize: 26, lineHeight: 36, textAlign: 'center', color: Color.themeColor },
})
