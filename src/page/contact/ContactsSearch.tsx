/*
 * Searches contacts as the user types, with the text and the sections found in one screen state. A
 * change of text is stored first; then the list is reloaded or, when the text is empty, cleared
 * and given the notice for no result. A press opens the details page, where the row's source tells
 * colleagues ('ROSTER') from counterparties.
 */
import { PersonRow } from '@/component/list/PersonRow'
import { RefreshIndexedList } from '@/component/list/RefreshIndexedList'
import { Page } from '@/component/page/Page'
import { SearchInput } from '@/component/row/SearchInput'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContactSection, FoundContact } from '@/service/endpoints/contactsApi'
import { newList } from '@/store/pagedSlice'
import { loadSections } from './ContactsActions'

const nobody = {
  showException: true,
  exceptionInfo: '暂无联系人信息',
  exceptionIcon: 'no_data',
  showReload: false,
} as const

const start = {
  ...newList,
  ...nobody,
  loadingVisible: false,
  isRefresh: false,
  text: '',
  dataListData: [] as ContactSection<FoundContact>[],
}

/** Finds colleagues and counterparties by name or phone while the text is typed. */
export function ContactsSearch() {
  const [, screen] = useScreen<typeof start>(start)
  const { list, reload, clear } = useOwnList(screen, 'dataListData', {
    first: false,
    // The text is read when the load runs. A refresh notice can arrive while the field is empty;
    // the load then yields an action that does nothing, and no request is sent.
    load: () =>
      screen.state.text ? loadSections(screen, () => Api.SearchContacts({ params: screen.state.text })) : () => {},
    reloadOn: ['Notify_Refresh_ContactsList'],
  })
  const search = (text: string) => {
    // The load takes its text from the state, so this has to come before reload.
    screen.setState({ text })
    if (text) return reload()
    clear()
    screen.setState(nobody)
  }
  // The row key joins source and id, so a colleague and a counterparty with the same id stay
  // apart: source 'ROSTER' and id 5 give 'ROSTER5'.
  return (
    <Page title="搜索联系人">
      <SearchInput autoFocus onChangeText={search} onClearText={() => search('')} />
      <RefreshIndexedList
        {...list}
        // The text asks for itself: there is nothing to pull down for.
        onRefresh={undefined}
        rowHeight={70}
        keyOf={({ source, id }) => `${source}${id}`}
        renderRow={(row) => (
          <PersonRow
            person={row}
            corners={6}
            onPress={() => screen.navigation.push('ContactsDetails', { id: row.id, isPerson: row.source === 'ROSTER' })}
          />
        )}
      />
    </Page>
  )
}
