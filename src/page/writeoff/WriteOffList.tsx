/*
 * Lists the user's write-offs from the store slice, page by page, and opens one on a press. Rows
 * carry only a summary, so a press first fetches the full record and the detail page follows once
 * it has arrived. The list also reloads on its refresh notification.
 */
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { StatusTool } from '@/service/StatusTool'
import { getWriteOffDetail, getWriteOffList, setWriteOffListFooter } from './WriteOffActions'

/** What the user has written off. */
export function WriteOffList() {
  const [, screen] = useScreen({})
  const { list } = useSliceList('writeOffReducer', {
    load: getWriteOffList,
    footer: setWriteOffListFooter,
    reloadOn: ['Notify_Refresh_WriteOff_List'],
  })
  return (
    <Page title="核销单">
      <RefreshListView
        {...list}
        renderItem={(row) => {
          // A row without a status is looked up as an empty string, for both the text and the
          // colour.
          const { id, title, status = '' } = row
          const state = [StatusTool.getApprovalStatusValue(status), StatusTool.getApprovalStatusColor(status)] as const
          const open = () => screen.dispatch(getWriteOffDetail(id, screen))
          return <DocumentCard row={row} title={title} state={state} onPress={open} />
        }}
      />
    </Page>
  )
}
