/*
 * Lists the user's requests to be paid, with a button for a new one and a help text. Rows and
 * paging come from the receiveReducer slice through useSliceList, which gets the actions to load
 * with. A press reads the request before its page opens; a long press deletes it after a question.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { DocumentCard } from '@/component/list/DocumentCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavHelpButton } from '@/component/page/NavHelpButton'
import { Page } from '@/component/page/Page'
import { HelpTipModal } from '@/component/popup/HelpTipModal'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { confirm } from '@/screen/forms'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { deleteReceive, getReceiveDetail, getReceiveList, setReceiveListFooter } from './ReceiveActions'

/**
 * Joined with an empty line between the steps, since the popup takes a single text.
 */
const help = [
  '1.点击下方按钮新增一张领款单，填写完表单内容并提交审批',
  '2.审批通过后出纳会根据情况进行付款',
  '3.您在收到款项后需前往财务部门填写领款单用作纸质存档',
].join('\n\n')

/** The money that the user has asked to be paid. */
export function ReceiveList() {
  const [, screen] = useScreen({})
  const { dispatch, navigation } = screen
  const tip = useRef<TextPopupHandle>(null)
  // The event lets other pages have this list reloaded without knowing it; a deletion made here
  // updates the slice directly.
  const { list } = useSliceList('receiveReducer', {
    load: getReceiveList,
    footer: setReceiveListFooter,
    reloadOn: ['Notify_Refresh_Receive_List'],
  })
  return (
    <Page
      title="领款单"
      right={<NavHelpButton rightFunc={() => tip.current?.show(help)} />}
      bottom={<WideButton title="+新增领款单" onPress={() => navigation.push('NewReceive')} />}
    >
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <DocumentCard
            row={row}
            title={row.title}
            time="yyyy-MM-dd hh:mm:ss"
            state={[StatusTool.getApprovalStatusValue(row.status), StatusTool.getApprovalStatusColor(row.status)]}
            onPress={() => dispatch(getReceiveDetail(row.id, Constants.Approval_Mine_Apply, row.title ?? '', screen))}
            onLongPress={() => confirm('确定删除该条数据吗', () => void dispatch(deleteReceive(row.id)))}
          />
        )}
      />
      <HelpTipModal ref={tip} />
    </Page>
  )
}
