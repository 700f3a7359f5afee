/*
 * Lists the user's payments of the label in the route params, page by page from the store, and
 * leads to a new payment or to the page of one that was pressed. The rows live in
 * businessPayReducer, which outlasts this page, so they are emptied both on entering and on
 * leaving. A pressed row is read first, and its page opens only if that succeeds.
 */
import { useEffect } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import type { PaymentRoutes } from '../routes'
import {
  getBusinessPayDetail,
  getBusinessPayList,
  reSetBusinessPayData,
  setBusinessPayListFooter,
} from './BusinessPayActions'

/** What the user has asked the company for under one label. */
export function BusinessPayList() {
  const [, screen] = useScreen<object, PaymentRoutes['BusinessPayList']>({})
  const { label } = screen.params
  const { dispatch } = screen
  useEffect(() => {
    // One list serves all labels: what another one left there must not show under this one's name.
    const empty = () => void dispatch(reSetBusinessPayData())
    // Runs at mount, and the returned function runs the same at unmount, so the next page starts
    // without these rows.
    empty()
    return empty
  }, [dispatch])
  // Paging and reloading are left to useSliceList; load only adds the label, without which the
  // request would not be bound to this list.
  const { list } = useSliceList('businessPayReducer', {
    load: (page, held) => getBusinessPayList(page, held, label),
    footer: setBusinessPayListFooter,
    reloadOn: ['Notify_Refresh_Business_Pay_List'],
  })
  const name = `${StatusTool.getBusinessPayLabel(label)}单`
  const add = () => screen.navigation.push('NewBusinessPay', { label })
  return (
    <Page title={name} bottom={<WideButton title={`+新增${name}`} onPress={add} />}>
      <RefreshListView
        {...list}
        loadingVisible={list.isRefresh && !list.data.length}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={row.title}
            state={StatusTool.getBillingStatus(row.status, row.dealStatus)}
            onPress={() =>
              dispatch(getBusinessPayDetail(row.id, Constants.Approval_Mine_Apply, row.title ?? '', screen))
            }
          />
        )}
      />
    </Page>
  )
}
