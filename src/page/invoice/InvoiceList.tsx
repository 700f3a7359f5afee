/*
 * Lists the user's invoices page by page and starts what can be done with them: open one, hand it
 * on, claim it, write it off, or book a new one. Rows come from the invoiceReducer slice, and the
 * actions are thunks that receive the screen. The pop-ups are parts of that screen, so handlers
 * here and in the thunks reach them by name. A new booking runs from the entry sheet through
 * InvoiceSource to the NewMultipleInvoice form.
 */
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { Receipt } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { InvoiceCard } from './InvoiceCard'
import { InvoiceEntrySheet } from './InvoiceEntrySheet'
import { invoiceRights } from './invoiceRights'
import { InvoiceSource } from './photo/InvoiceSource'
import type { InvoiceSourceHandle } from './photo/InvoiceSource'
import {
  getAuthedObject,
  getInvoiceDetail,
  getInvoiceList,
  openWithInvoice,
  setInvoiceListFooter,
} from './ReceiptActions'
import { TransferIntroPopup, TransferredToPopup } from './transferPopups'
import type { TransferIntroPopupHandle, TransferredToPopupHandle } from './transferPopups'
import type { ClaimForm } from './wizard/ClaimEntrySheet'

/**
 * Each key must equal the name passed to screen.part below. The key authDetail is also used
 * outside this component: getAuthedObject calls show on it.
 */
interface Parts {
  ways: PopupHandle
  source: InvoiceSourceHandle
  intro: TransferIntroPopupHandle
  authDetail: TransferredToPopupHandle
}

/** The invoices on account that the user filed or was handed. */
export function InvoiceList() {
  const [, screen] = useScreen<object, object, Parts>({})
  const { dispatch, navigation } = screen
  const userId = useUser().id
  const { list } = useSliceList('invoiceReducer', { load: getInvoiceList, footer: setInvoiceListFooter })

  // The invoice type becomes the title that travels with the detail page's params.
  const open = (row: Receipt) =>
    dispatch(getInvoiceDetail(row.id!, Constants.Approval_Mine_Apply, StatusTool.getInvoiceType(row.type), screen))
  // Loads the invoice in full first, since the form takes an entry with its documents and not a
  // list row.
  const begin = (row: Receipt, form: ClaimForm) => dispatch(openWithInvoice(row.id!, form, screen))
  const buttons = (row: Receipt) => {
    // Without a rights object the row has no buttons at all. With one, all three are drawn and the
    // flags only enable or disable them.
    const uses = invoiceRights(row, userId)
    if (!uses) return null
    const { handedOn, transfer, expense, writeOff } = uses
    // An invoice that was handed on shows its receivers. Any other first shows the introduction,
    // whose start opens the picker of colleagues.
    const hand = () => (handedOn ? dispatch(getAuthedObject(row.id!, screen)) : screen.intro.show(row))
    return (
      <View style={styles.buttons}>
        <RowButton title={handedOn ? '已转交' : '去转交'} color="#b05700" enabled={transfer} press={hand} />
        <RowButton title="去报销" color="#187a42" enabled={expense} press={() => begin(row, 'NewMultipleExpense')} />
        <RowButton
          title="去核销"
          color={Color.themeColor}
          enabled={writeOff}
          press={() => begin(row, 'NewMultipleWriteOff')}
        />
      </View>
    )
  }
  // The chain for a new invoice is ways, then source, then navigation: the sheet only picks
  // between byPhoto and byHand, and entered passes the finished items to the form as
  // hasSelectBill.
  return (
    <Page title="发票列表" bottom={<WideButton title="发票挂账" onPress={() => screen.ways.show()} />}>
      <View style={styles.list}>
        <RefreshListView
          {...list}
          renderItem={(row) => (
            <InvoiceCard row={row} colors={['#f2f5ff', '#f6f7f9']} onPress={() => open(row)}>
              {buttons(row)}
            </InvoiceCard>
          )}
        />
      </View>
      <InvoiceEntrySheet
        ref={screen.part('ways')}
        identifyInvoice={() => screen.source.byPhoto()}
        manual={() => screen.source.byHand()}
      />
      <InvoiceSource
        ref={screen.part('source')}
        screen={screen}
        entered={(hasSelectBill) => navigation.navigate('NewMultipleInvoice', { hasSelectBill })}
      />
      <TransferIntroPopup
        ref={screen.part('intro')}
        start={(recepit) => navigation.push('SelectAuthObject', { recepit })}
      />
      <TransferredToPopup ref={screen.part('authDetail')} />
    </Page>
  )
}

interface RowButtonProps {
  title: string
  color: string
  enabled: boolean
  press: () => void
}

/**
 * The given colour applies to border and title only while enabled; otherwise both turn grey and
 * the button is filled. With the hitSlop of 4 above and below, the 32 high button can be touched
 * over a height of 40.
 */
const RowButton = ({ title, color, enabled, press }: RowButtonProps) => (
  <TextButton
    title={title}
    disabled={!enabled}
    onPress={press}
    hitSlop={{ top: 4, bottom: 4 }}
    bgStyle={[styles.button, enabled ? { borderColor: color } : styles.disabled]}
    textStyle={[styles.title, { color: enabled ? color : Color.grayText }]}
  />
)

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingBottom: 14 },
  button: { flex: 1, height: 32, borderWidth: 1, borderRadius: 5 },
  disabled: { borderColor: '#e3e5ea', backgroundColor: '#e3e5ea' },
  title: { fontSize: 13 },
})
