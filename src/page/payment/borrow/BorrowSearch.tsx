/*
 * Searches borrowings on each change of the text and lists what was found. The text and the
 * results share one screen state, and each search reads the text from there. Repayment events and
 * the detail page repeat the search with the current text.
 */
import { FlatList } from 'react-native'
import { Page } from '@/component/page/Page'
import { SearchInput } from '@/component/row/SearchInput'
import { ask, noErrors } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { BorrowRecord } from '@/service/endpoints/borrowApi'
import { BorrowRecordRow } from './BorrowRecordRow'

function search(screen: Screen<{ text: string; found: BorrowRecord[] }>) {
  // Taken before the request starts, so that a later search makes this one outdated.
  const isLast = overtake(screen)
  void ask(() => Api.borrowSearch({ params: screen.state.text }), {
    ...noErrors,
    hud: false,
    done(found) {
      // Answers may arrive out of order: a slow one for "1" must not replace the one for "12". A
      // missing result empties the list.
      if (isLast()) screen.setState({ found: found ?? [] })
    },
  })
}

/** Finds borrowings while the text is typed. */
export function BorrowSearch() {
  const [{ found }, screen] = useScreen({ text: '', found: [] as BorrowRecord[] }, (page) => {
    const searchAgain = () => search(page)
    page.listen('Repayment_New', searchAgain)
    page.listen('Repayment_Status_Changed', searchAgain)
  })
  // The text has to be stored first, since search reads it from the state. Clearing the field
  // searches as well, with an empty text.
  const change = (text: string) => {
    screen.setState({ text })
    search(screen)
  }
  const open = ({ id }: BorrowRecord) =>
    screen.navigation.push('BillDetailPage', { id, routeName: 'BorrowSearch', refreshList: () => search(screen) })
  return (
    <Page white title="搜索">
      <SearchInput autoFocus placeholder="请输入单据相关信息" onChangeText={change} onClearText={() => change('')} />
      <FlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <BorrowRecordRow itemData={item} itemDetail={open} />}
      />
    </Page>
  )
}
