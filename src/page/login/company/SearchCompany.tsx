/*
 * Looks companies up while the user types and sends a request to join the one that is picked. Each
 * non-empty text dispatches `searchCompany`, and the rows are drawn from `companyList`. A pressed
 * row is stored as `selected` and opens the popup, which hands its remark back to `apply`.
 */
import { FlatList } from 'react-native'
import { endEditing } from '@/component/base/editing'
import { Page } from '@/component/page/Page'
import { SearchInput } from '@/component/row/SearchInput'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Tool } from '@/service/Tool'
import type { Corporation } from '@/service/UserData'
import { applyJoinCompany, searchCompany } from './CompanyActions'
import { CompanyRow } from './CompanyRow'
import { JoinApplyPopup } from './JoinApplyPopup'
import type { JoinApplyHandle } from './JoinApplyPopup'

interface SearchState {
  companyList: Corporation[]
  selected?: Corporation
}

/** Finds a company by its name and asks to join it. */
export function SearchCompany() {
  const [{ companyList }, screen] = useScreen<SearchState, object, { applyMenu: JoinApplyHandle }>({ companyList: [] })
  const { name = '', userId } = useUser()
  const search = (text: string) => {
    // An empty text asks for nothing and leaves the rows as they are.
    if (!Tool.isEmptyString(text)) screen.dispatch(searchCompany(text, screen))
  }
  const select = (selected: Corporation) => {
    endEditing()
    screen.setState({ selected })
    screen.applyMenu.show(selected)
  }
  const apply = (remark: string) => {
    // The popup passes the remark alone, so the company comes from the state that `select` set
    // before it opened the popup. Until a row is pressed there is none, and nothing is sent.
    const { selected } = screen.state
    if (selected) screen.dispatch(applyJoinCompany(name, userId, selected.id, remark, screen))
  }
  return (
    <Page title="选择加入的企业" white>
      <SearchInput placeholder="请输入企业全称" onChangeText={search} />
      <FlatList
        data={companyList}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <CompanyRow company={item} isArrow onPress={() => select(item)} />}
      />
      <JoinApplyPopup ref={screen.part('applyMenu')} apply={apply} />
    </Page>
  )
}
