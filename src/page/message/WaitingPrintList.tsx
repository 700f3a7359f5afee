/*
 * Lists the documents that wait to be printed, loaded page by page into the screen's own
 * printList. A row's type chooses the thunk that opens its document, and a row whose type has none
 * can't be pressed. WaitingPrintRow turns the fields of a task into the texts of a ThreeLineRow.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { splitTitle } from '@/component/list/rowTexts'
import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import { Page } from '@/component/page/Page'
import { getBusinessApproval } from '@/page/approval/ApprovalDetailActions'
import { getExpenseApprovalDetail } from '@/page/expense/ExpenseActions'
import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import type { ListScreen } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PrintTaskRow } from '@/service/endpoints/printTaskApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'

/**
 * The thunk needs no dispatch: loadPage writes through ownPage into the state of the screen it is
 * given. `held` carries the rows that are there already.
 */
const getWaitingPrintList =
  (page: number, held: PrintTaskRow[], screen: ListScreen<PrintTaskRow, 'printList'>): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: ownPage(screen, 'printList'),
      ask: (paging) => Api.waitingPrintList(paging),
      noList: { text: '暂无数据', drops: true },
    })

/** The user's documents that the finance department can print by now. */
export function WaitingPrintList() {
  // The key printList has to be the same here, in useOwnList and in ownPage, since all three mean
  // the same rows.
  const [, screen] = useScreen({ ...newList, printList: [] as PrintTaskRow[] })
  const { list, rows } = useOwnList<PrintTaskRow, 'printList'>(screen, 'printList', {
    load: (page, held) => getWaitingPrintList(page, held, screen),
  })
  // Keyed by the row's type. The undefined in the type makes the caller deal with kinds that have
  // no entry.
  const ways: Record<string, ((id: Id) => Thunk) | undefined> = {
    [Constants.Ordrt_SCATTERED]: (id) => getBusinessApproval(id, '', '', screen),
    [Constants.Order_EXPENSE]: (id) => getExpenseApprovalDetail(id, '', screen),
  }
  /** Some kinds have no page to open: their rows are no buttons. */
  const opener = ({ type, objectId }: PrintTaskRow) => {
    // With no way found this returns undefined, not a function that does nothing, so the row gets
    // no onPress at all. To make another kind open, an entry in `ways` is enough.
    const way = ways[type]
    return way && (() => void screen.dispatch(way(objectId)))
  }
  // The banner speaks of the documents below it, so it appears only when there are rows.
  return (
    <Page title="等待打印">
      {rows.length > 0 && <Text style={styles.banner}>您现在可以前往财务部门打印下列单据了</Text>}
      <RefreshListView {...list} renderItem={(row) => <WaitingPrintRow itemData={row} onPress={opener(row)} />} />
    </Page>
  )
}

interface WaitingPrintRowProps {
  itemData: PrintTaskRow
  onPress?: () => void
}

function WaitingPrintRow({ itemData, onPress }: WaitingPrintRowProps) {
  const { title, amount, emp, currOperator, status, startTime } = itemData
  // An amount of 0 is still formatted; only a missing one leaves the place empty. A start time
  // that is missing or 0 gives an empty text, without a lone "提交".
  return (
    <ThreeLineRow
      {...splitTitle(title)}
      amount={amount === undefined ? '' : toThousands(amount)}
      person={emp}
      operator={currOperator}
      state={{ text: StatusTool.getApprovalStatusValue(status), color: StatusTool.getApprovalStatusColor(status) }}
      since={startTime ? `${Tool.getDate(startTime, 'MM-dd hh:mm')}提交` : ''}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 15,
    paddingVertical: 9,
    fontSize: 13,
    lineHeight: 19,
    color: '#a65a0a',
    backgroundColor: '#fff6ea',
  },
})
