/*
 * Lists the contract receipts kept in the `contractGainReducer` slice and leads on to two pages. A
 * tap on a card dispatches the thunk that fetches the receipt's detail, while the button in the
 * title bar pushes the form for a new one. That form gets this list's `reload` as `refreshList`,
 * so a new receipt can show up here without the page being opened again.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { getContractGainDetail } from '@/page/contract/ContractDetailActions'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ContractMoney } from '@/service/endpoints/businessApi'
import { ContractMoneyCard } from '../form/ContractMoneyCard'
import { getContractGainList, setContractGainListFooter } from './ContractGainActions'

/** What the company collects by its contracts. */
export function ContractGainList() {
  const [, screen] = useScreen({})
  const { list, reload } = useSliceList('contractGainReducer', {
    load: getContractGainList,
    footer: setContractGainListFooter,
  })
  // A row may come without a title, and the thunk is then given an empty one.
  const open = ({ id, title = '' }: ContractMoney) =>
    screen.dispatch(getContractGainDetail(id, Constants.Approval_Mine_Apply, title, true, screen))
  return (
    <Page
      title="合同收款"
      right={<NavAddButton rightFunc={() => screen.navigation.push('NewContractGain', { refreshList: reload })} />}
    >
      <RefreshListView
        {...list}
        renderItem={(row) => <ContractMoneyCard row={row} subject={row.proj} onPress={() => open(row)} />}
      />
    </Page>
  )
}
