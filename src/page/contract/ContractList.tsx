/*
 * Shows the company's contracts page by page and leads on to a contract, the ledger and the form
 * for a new one. The rows come from the contractReducer slice, the filters live in the screen's
 * state. This page connects the filter strip and its menu: the strip tells the menu what to show,
 * and the menu's hiding unselects the strip. Changed filters go through narrow, which stores them
 * before it reloads.
 */
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import { ContractCard } from '@/component/list/ContractCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import type { FollowedContract } from '@/service/endpoints/userApi'
import type { ContractFilters } from '@/store/rowTypes'
import { followContract, getContractList, setContractListFooter, unFollowContract } from './ContractActions'
import { getContracDetail } from './ContractDetailActions'
import { ContractFilterBar, ContractFilterMenu } from './ContractFilterMenu'
import type { ContractFilterMenuHandle } from './ContractFilterMenu'
import type { ContractRoutes } from './routes'

/**
 * The handles that screen.part collects under these names; they are used as screen.bar and
 * screen.menu.
 */
interface Parts {
  bar: FilterStripHandle
  menu: ContractFilterMenuHandle
}
/**
 * Nothing on this page reads showContractDetailEdit. The action getContracDetail takes it from the
 * state and passes it on as showEdit; without it, a contract opened from here could not be edited.
 */
const start = { filters: {} as ContractFilters, showContractDetailEdit: true }

/** The company's contracts. */
export function ContractList() {
  const [{ filters }, screen] = useScreen<typeof start, ContractRoutes['ContractList'], Parts>(start)
  // Governs the button for a new contract and the part of the tip that points to it.
  const mayWrite = AuthTool.getWriteAuth(useUserAuthes(), 'contract')
  const { dispatch, navigation } = screen
  // The filters are read from screen.state when a page is loaded, not taken from the render, so a
  // reload right after a change uses the new ones.
  const { list, reload } = useSliceList('contractReducer', {
    load: (page, held) => getContractList(page, held, screen.state.filters),
    footer: setContractListFooter,
    reloadOn: ['Notify_Refresh_Contract_List'],
  })
  // The order matters: reloading first would ask with the old filters.
  const narrow = (filters: ContractFilters) => {
    screen.setState({ filters })
    reload()
  }
  // The label becomes the title passed along, and a contract without one gets an empty title.
  const open = ({ id, label = '' }: FollowedContract) =>
    dispatch(getContracDetail(id, Constants.Approval_Mine_Apply, label, true, screen))
  // Contracts can be followed and unfollowed here, so the opener may refresh its own data first.
  // Both the parameters and the callback can be absent.
  const leave = () => {
    screen.params?.refreshFollowData?.()
    navigation.goBack()
  }
  return (
    <Page
      title="合同列表"
      white
      back={leave}
      right={
        <NavBarButton white rightFunc={() => navigation.navigate('ContractLedgerPage')}>
          台账
        </NavBarButton>
      }
      bottom={
        mayWrite && (
          <WideButton
            title="+新增合同"
            onPress={() => navigation.navigate('NewContract', { refreshContractList: reload })}
          />
        )
      }
    >
      <ContractFilterBar
        ref={screen.part('bar')}
        searchTypeChange={(closing, kind) => screen.menu.setSearchType(closing, kind)}
      />
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(contract, index) => (
            <ContractCard
              itemData={contract}
              index={index}
              contractDetail={open}
              changeFocus={({ id, followed }) => dispatch((followed ? unFollowContract : followContract)(id))}
            />
          )}
        />
        <ContractFilterMenu
          ref={screen.part('menu')}
          filters={filters}
          hideMenu={() => screen.bar.setLabelUnSelected()}
          searchWithLabel={(chosen, name) => {
            // Only the days are carried over, so the new choice replaces an earlier category or
            // direction: { type: 'PAY', beginDate, endDate } followed by category 7 becomes {
            // labelId: 7, beginDate, endDate }. The search by days does the reverse and keeps the
            // category.
            const { beginDate, endDate } = screen.state.filters
            // The name is empty when the chosen entry was tapped again.
            screen.bar.setSelectedLabelValue(name)
            narrow({ ...chosen, beginDate, endDate })
          }}
          searchWithTime={(beginDate, endDate) => narrow({ ...screen.state.filters, beginDate, endDate })}
        />
      </View>
      <ListMovedTip
        listKey={Constants.Key_Contract_List_Change}
        button="台账"
        note="合同台账移到这里了哦"
        bottom={mayWrite ? { button: '+新增合同', note: '新增合同移到这里了哦' } : undefined}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
