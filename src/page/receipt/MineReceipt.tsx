/*
 * Lists the user's invoices page by page, narrows them by filters and sends the ticked ones on.
 * Loading page 1 goes through ask, which clears the ticks and records the query that later pages
 * repeat. The bar at the bottom hands the chosen rows to use, where the route parameters decide
 * between returning to a waiting form, writing off at once and asking with InvoiceUseMenu. The bar
 * gets the loaded rows as well as a narrower list without used-up invoices. The pop-ups that use
 * opens are registered as parts of the screen.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DropMenu } from '@/component/filter/dropMenu'
import { FilterHeader } from '@/component/filter/FilterHeader'
import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { FolderQuery, ReceiptData } from '@/service/endpoints/invoiceApi'
import { isUsedUp, isVat } from '@/service/invoiceTemplates'
import { newList } from '@/store/pagedSlice'
import { getMineReceiptList } from './FolderListActions'
import { InvoiceClassifyMenu } from './InvoiceClassifyMenu'
import { checkFolderReceiptBatch } from './InvoiceFolderActions'
import { endWriteOff, startBill, startWriteOff, writeOffEntry } from './InvoiceSaveActions'
import { InvoiceUseMenu } from './InvoiceUseMenu'
import type { InvoiceUseMenuHandle } from './InvoiceUseMenu'
import { InvoiceWays } from './InvoiceWays'
import { PayeeQuestion, sellersOf } from './PayeeQuestion'
import type { PayeeQuestionHandle } from './PayeeQuestion'
import { ReceiptFilterMenu } from './ReceiptFilterMenu'
import { ReceiptFolderRow } from './ReceiptFolderRow'
import type { ReceiptRoutes } from './routes'

type Params = NonNullable<ReceiptRoutes['MineReceipt']>
/**
 * The names must match those given to screen.part in the markup, since use reaches the pop-ups as
 * screen.completionAlert and screen.uses.
 */
interface Parts {
  completionAlert: PayeeQuestionHandle
  submitSucMenu: TextPopupHandle
  uses: InvoiceUseMenuHandle
}

const noFilters: FolderQuery = {
  queryStatus: '',
  source: '',
  startAmount: '',
  endAmount: '',
  startTime: '',
  endTime: '',
  type: '',
}
/**
 * The menus write to filters, while asked is the query behind the rows now loaded. Keeping them
 * apart lets page 2 and later repeat exactly what page 1 was asked with.
 */
const start = {
  ...newList,
  dataList: [] as ReceiptData[],
  filters: noFilters,
  asked: noFilters,
}

/** The user's own invoices. From here they go into documents; forms of documents come for them. */
export function MineReceipt() {
  // The listener names ask before its declaration further down. That works because the arrow
  // function reads it only when the notification arrives, after the render has assigned it.
  const [{ dataList }, screen] = useScreen<typeof start, Params, Parts>(start, (page) =>
    page.listen('Notify_Refresh_Receipt_Folder', () => ask(noFilters)),
  )
  const { navigation, dispatch } = screen
  const { isWriteOff = false, routeName } = screen.params
  const filter = useRef<DropMenu>(null)
  const types = useRef<DropMenu>(null)
  const ways = useRef<PopupHandle>(null)
  const ticks = useTicks<ReceiptData>(({ id }) => id)

  /** Starts the list over. Its next pages are narrowed by the same. */
  const ask = (asked: FolderQuery) => {
    // The ticks belong to the rows of the previous result, which page 1 is about to replace.
    ticks.set([])
    screen.setState({ asked })
    return dispatch(getMineReceiptList(1, [], asked, screen))
  }
  const { list } = useOwnList<ReceiptData, 'dataList'>(screen, 'dataList', {
    // Page 1, whether a first load or a reload, starts over with the current filters. Later pages
    // add to the rows already held and must use asked, or one list would mix the results of two
    // queries.
    load: (page, held) => () =>
      page === 1 ? ask(screen.state.filters) : dispatch(getMineReceiptList(page, held, screen.state.asked, screen)),
  })
  const narrow = (patch: Partial<FolderQuery>) => {
    // The patch is laid over what was set before, so the two menus add up: with queryStatus 'ABLE'
    // already set, narrow({ type }) asks for both conditions.
    const filters = { ...screen.state.filters, ...patch }
    screen.setState({ filters })
    // The merged object is passed directly, so the request does not depend on when setState takes
    // effect.
    void ask(filters)
  }

  // The branches are tried in order: a form that came for invoices wins over isWriteOff, and the
  // menu appears only when neither applies.
  const use = (chosen: ReceiptData[]) => {
    // setInvoices is optional in the route parameters; without it the chosen invoices are not
    // handed to anyone.
    const handBack = () => screen.params.setInvoices?.(chosen)
    if (routeName === 'NewBill' || routeName === 'EditBill') {
      // For a taxi, a VAT and a train invoice this gives 1, so sellers are sought in the last two.
      // Without a VAT invoice it gives -1, which needs its own case because slice(-1) would take
      // the last invoice.
      const firstVat = chosen.findIndex(({ type }) => isVat(type))
      screen.completionAlert.returnToForm(firstVat < 0 ? [] : sellersOf(chosen.slice(firstVat)))
      // Runs whether returnToForm has gone back already or is still showing its question, so the
      // form gets its invoices with either answer.
      handBack()
    } else if (routeName === 'MakeNote') {
      navigation.backTo(routeName)
      handBack()
    } else if (isWriteOff) void dispatch(writeOffEntry(chosen, screen, '提交成功'))
    else screen.uses.show(chosen)
  }
  // The false goes through the entry form to its check action as the isContinueAdd argument.
  const enterByHand = () => navigation.push('NewMineReceipt', { isContinueAdd: false })
  return (
    <Page
      white
      title="发票夹"
      right={
        <NavBarButton white rightFunc={() => ways.current?.show()}>
          添加发票
        </NavBarButton>
      }
      bottom={
        <TickBar
          none="请选择发票"
          rows={dataList}
          all={dataList.filter((invoice) => !isUsedUp(invoice))}
          ticks={ticks}
          main={[isWriteOff ? '确定' : '操作', use]}
        />
      }
    >
      <FilterHeader
        menus={[
          ['筛选', () => filter.current!],
          ['分类', () => types.current!],
        ]}
        search={() => navigation.push('SearchReceipt', { routeName: 'MineReceipt' })}
      />
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(invoice) => (
            <ReceiptFolderRow
              item={invoice}
              ticked={ticks.isTicked(invoice)}
              selectItem={() => ticks.tick(invoice)}
              onClick={() => navigation.push('InvoiceDetailPage', { id: invoice.id, Type: invoice.property })}
            />
          )}
        />
        <ReceiptFilterMenu
          ref={filter}
          searchResult={({ status, source, minAmount, maxAmount, startTime, endTime }) =>
            narrow({
              queryStatus: status,
              source,
              startAmount: minAmount,
              endAmount: maxAmount,
              startTime: startTime ?? '',
              endTime: endTime ?? '',
            })
          }
        />
        <InvoiceClassifyMenu ref={types} searchClassify={(type) => narrow({ type })} />
      </View>
      <InvoiceWays
        ref={ways}
        recognised={(invoices) =>
          dispatch(
            checkFolderReceiptBatch(invoices, 'MineReceipt', false, Constants.Invoice_Source_DISTINGUISH, {
              navigation,
            }),
          )
        }
        byHand={enterByHand}
      />
      <InvoiceUseMenu
        ref={screen.part('uses')}
        toBill={(invoices) => startBill(invoices, screen)}
        toWriteOff={(invoices) => startWriteOff(invoices, screen)}
      />
      <PayeeQuestion ref={screen.part('completionAlert')} screen={screen} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={() => endWriteOff(screen)} />
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
