/*
 * Filters rows that are already in memory as the user types, and gives the picked one back to the
 * opener. Nothing is asked of the service. The typed text is the sole state; the rows on show are
 * worked out from it at each render, which is why the late arrival of the pinyin needs a render of
 * its own.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { Text } from '@/component/base/Text'
import { PickList } from '@/component/list/PickList'
import { Page } from '@/component/page/Page'
import { addPinyin, matchesNameOrPinyin } from '@/component/row/pinyin'
import { SearchInput } from '@/component/row/SearchInput'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

interface LocalSearchProps<Row> {
  title: string
  rows: readonly Row[]
  select?: (row: Row) => void
}

/** Picks one of the records that the opener holds. They are found by name, and by the pinyin of the short name. */
export function LocalSearch<Row extends { id: Id; name: string; shortName: string }>({
  title,
  rows,
  select,
}: LocalSearchProps<Row>) {
  // The empty `setState` changes no value; it makes the page render, and so filter, again once the
  // pinyin is ready.
  const [{ text }, screen] = useScreen({ text: '' }, ({ setState }) => {
    // What has been typed by then is looked up once more.
    void addPinyin(rows, 'shortName').then(() => setState({}))
  })
  // Without a text all rows are shown, in the opener's order.
  const found = Tool.isEmptyString(text) ? rows : rows.filter((row) => matchesNameOrPinyin(row, text))
  const pick = (row: Row) => {
    // The opener gets the row before the page closes.
    select?.(row)
    screen.navigation.goBack()
  }
  return (
    <Page title={title} white>
      <SearchInput
        onChangeText={(text) => screen.setState({ text })}
        onClearText={() => screen.setState({ text: '' })}
      />
      <PickList
        rows={found}
        text={({ shortName }) => shortName}
        textColor={Color.rowText}
        pick={pick}
        empty={nothing}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, paddingBottom: 80 },
  text: { fontSize: 16, color: Color.paleText },
})

/**
 * One element shared by all renders. It reads `styles` as the module loads, so it must stay below
 * them.
 */
const nothing = (
  <View style={styles.nothing}>
    <Picture name="no_data" width={150} />
    <Text style={styles.text}>无搜索结果</Text>
  </View>
)
