/*
 * Filters the branches that the opener passed in by the typed text, and returns one to it. The
 * same text serves as the name of a new branch when it is saved, so picking and saving both end in
 * `pick`.
 */
import { Picture } from '@/assets/common'
import { PickList } from '@/component/list/PickList'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { SearchRow } from '@/component/row/SearchRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { SubBank } from '@/service/endpoints/commonApi'
import { Tool } from '@/service/Tool'
import type { PickerRoutes } from './routes'

/** Picks the branch of a bank in a city. One that the list does not have is typed and saved. */
export function SearchSubBank() {
  // Both the filter of the list and the name to save. While it is empty, all branches that have a
  // name are listed.
  const [{ text }, screen] = useScreen<{ text: string }, Partial<PickerRoutes['SearchSubBank']>>({ text: '' })
  const { subBankList, selectSubBank } = screen.params
  const pick = (subBank: SubBank) => {
    selectSubBank?.(subBank)
    screen.navigation.goBack()
  }
  const save = () => {
    // Read at the press, so the latest text counts.
    const bankBranch = screen.state.text
    // A typed branch carries its name alone, so the opener can't rely on other fields of
    // `SubBank`.
    if (passes([[Tool.isEmptyString(bankBranch), '请输入分行名称']])) pick({ bankBranch })
  }
  return (
    <Page
      title="选择分行"
      right={
        <NavBarButton label="保存" right={5} rightFunc={save}>
          <Picture name="save" width={19} />
        </NavBarButton>
      }
    >
      <SearchRow placeholder="请输入分行名称" value={text} onChangeText={(text) => screen.setState({ text })} />
      <PickList
        rows={(subBankList ?? []).filter(({ bankBranch }) => bankBranch?.includes(text))}
        text={({ bankBranch }) => bankBranch}
        pick={pick}
      />
    </Page>
  )
}
