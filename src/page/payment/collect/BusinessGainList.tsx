/*
 * Lists the business receipts from the store, page by page, and leads to the form for a new one
 * and to the detail of each. Both pages are given the list's reload, so that they can bring it up
 * to date after a change.
 */
import { WideButton } from '@/component/base/WideButton'
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { StatusTool } from '@/service/StatusTool'
import { getBusinessGainList, setBusinessGainListFooter } from './BusinessGainActions'

/** What the company collects outside of contracts. */
export function BusinessGainList() {
  const [, { navigation }] = useScreen({})
  // The load action takes the page and the rows held so far, just as the hook passes them, so it
  // needs no wrapper here.
  const { list, reload } = useSliceList('businessGainReducer', {
    load: getBusinessGainList,
    footer: setBusinessGainListFooter,
  })
  const add = () => navigation.push('NewBusinessGain', { refreshList: reload })
  return (
    <Page title="收款单" bottom={<WideButton title="+新增业务收款单" onPress={add} />}>
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={row.title}
            state={StatusTool.getBillingStatus(row.status, row.dealStatus)}
            onPress={() => navigation.push('BusinessGainDetail', { businessGainId: row.id, refreshList: reload })}
          />
        )}
      />
    </Page>
  )
}
