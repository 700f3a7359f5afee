import type { ReactElement, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { SearchInput } from '@/component/row/SearchInput'
import { useOwnList } from '@/screen/lists'
import type { ListScreen } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { EventName } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import { RefreshListView } from './RefreshListView'

export type SearchScreen<Row> = ListScreen<Row, 'dataList'>

interface KeywordSearchPageProps<Row> {
  /** Loads one page of what the keyword finds into the page's state. */
  load: (page: number, held: Row[], keyword: string, screen: SearchScreen<Row>) => Thunk
  /** `reload` asks for the keyword once more. */
  renderItem: (row: Row, screen: SearchScreen<Row>, reload: () => void) => ReactElement
  /** The events after which the keyword is looked for anew. */
  reloadOn?: readonly EventName[]
  bottom?: (rows: Row[], screen: SearchScreen<Row>) => ReactNode
}

/** A page that finds the rows of a list by a keyword alone, while it is typed. */
export function KeywordSearchPage<Row>({ load, renderItem, reloadOn, bottom }: KeywordSearchPageProps<Row>) {
  const [{ keyword, dataList, showException, isRefresh }, screen] = useScreen({
    ...newList,
    loadingVisible: false,
    dataList: [] as Row[],
    keyword: '',
  })
  const { list, reload, clear } = useOwnList<Row, 'dataList'>(screen as SearchScreen<Row>, 'dataList', {
    first: false,
    load(page, held) {
      const { keyword } = screen.state
      return keyword ? load(page, held, keyword, screen as SearchScreen<Row>) : () => {}
    },
    reloadOn,
  })
  const search = (keyword: string) => {
    screen.setState({ keyword })
    if (keyword) reload()
    else clear()
  }
  const hasFound = dataList.length > 0 || showException || isRefresh
  return (
    <Page white title="搜索" bottom={bottom?.(dataList, screen as SearchScreen<Row>)}>
      <SearchInput autoFocus onChangeText={search} onClearText={() => search('')} />
      {keyword && hasFound ? (
        <RefreshListView {...list} renderItem={(row) => renderItem(row, screen as SearchScreen<Row>, reload)} />
      ) : (
        <EmptyView style={styles.none} />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  none: { flex: 1 },
})
