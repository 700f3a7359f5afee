import { PersonRow } from '@/component/list/PersonRow'
import { RefreshIndexedList } from '@/component/list/RefreshIndexedList'
import { Page } from '@/component/page/Page'
import { PinyinSearchBar } from '@/component/row/PinyinSearchBar'
import type { PinyinSearchBarHandle } from '@/component/row/PinyinSearchBar'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContactSection, RosterEntry } from '@/service/endpoints/contactsApi'
import { login } from '@/service/session'
import { newList } from '@/store/pagedSlice'
import { loadSections } from './ContactsActions'
import type { ContactRoutes } from './routes'

interface Parts {
  search: PinyinSearchBarHandle
}
const start = { ...newList, dataListData: [] as ContactSection[], found: [] as ContactSection[] }

/** The roster that came last, and to which login: the search finds people in it until a newer one comes. */
let known = { to: 0, sections: [] as ContactSection[] }

/** All colleagues, found by name or pinyin. Forms pick one here. */
export function RosterListPage() {
  const [{ found }, screen] = useScreen<typeof start, ContactRoutes['RosterListPage'], Parts>(start, (page) => {
    if (known.to === login.number) page.search.initPinyinData(known.sections)
  })
  const { list } = useOwnList(screen, 'dataListData', {
    load: () =>
      loadSections(
        screen,
        () => Api.GetRosterList(),
        undefined,
        (all) => {
          known = { to: login.number, sections: all }
          screen.setState({ found: all })
          screen.search.initPinyinData(all)
        },
      ),
  })
  const open = (data: RosterEntry) => {
    const selectContact = screen.params?.selectContact
    if (!selectContact) return screen.navigation.push('RosterDetail', { data })
    selectContact(data)
    screen.navigation.goBack()
  }
  const findsNobody = list.data.length > 0 && !found.length
  return (
    <Page title="花名册">
      <PinyinSearchBar ref={screen.part('search')} resultData={(found) => screen.setState({ found })} />
      <RefreshIndexedList
        {...list}
        // Whom the search finds came with an earlier answer: a failed one must not hide them.
        {...(found.length > 0 && { showException: false })}
        {...(findsNobody && { showException: true, exceptionInfo: '暂无联系人信息', exceptionIcon: 'no_data' })}
        data={found}
        renderRow={(person) => <PersonRow person={person} hidden="用户已隐藏" onPress={() => open(person)} />}
      />
    </Page>
  )
}
