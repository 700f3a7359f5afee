/*
 * Lists contract payments from the contractPayReducer slice, and leads to the page of one payment
 * or to the form for a new one. The list page owns the reloading and lends its reload to the form
 * as refreshList.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { ContractMoneyCard } from '@/page/payment/form/ContractMoneyCard'
import { getContractPayList, setContractPayListFooter } from '@/page/payment/pay/ContractPayActions'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'

/** What the company is asked to pay by its contracts. */
export function ContractPayList() {
  const [, { navigation }] = useScreen({})
  // Besides the reload handed to the form, the Notify_Refresh_Pay_List event also triggers one, so
  // other pages can refresh the list without holding a reference to it.
  const { list, reload } = useSliceList('contractPayReducer', {
    load: getContractPayList,
    footer: setContractPayListFooter,
    reloadOn: ['Notify_Refresh_Pay_List'],
  })
  return (
    <Page
      title="合同付款"
      right={<NavAddButton rightFunc={() => navigation.navigate('NewContractPay', { refreshList: reload })} />}
    >
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <ContractMoneyCard
            row={row}
            subject={row.id}
            onPress={() => navigation.push('ContractPayDetail', { contractPayId: row.id })}
          />
        )}
      />
    </Page>
  )
}
