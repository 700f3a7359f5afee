/*
 * Shows how many invoices an entry holds and leads to the ways of adding some. With none counted,
 * a tap opens a menu for scanning, typing or picking from the folder; otherwise it opens the list
 * of those held. The pages reached from here get callbacks in their route params and write through
 * them into the entry, which may fill its amount and its payee as well.
 */
import { useRef } from 'react'
import { Picture } from '@/assets/common'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { InvoicePhoto } from '@/page/invoice/InvoicePhoto'
import { readInvoices } from '@/page/invoice/recognition'
import { checkFolderReceiptBatch } from '@/page/receipt/InvoiceFolderActions'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { keptInvoices } from './billEntry'
import type { EntryInvoice } from './billEntry'
import type { EntryScreen } from './billForm'
import type { InvoicePayee } from './routes'
import { asksFor } from './tradeForm'

interface EntryInvoicesRowProps {
  entry: EntryScreen
  config: TradeConfig
  /** The form: what was entered elsewhere returns to it. */
  routeName: 'NewBill' | 'EditBill'
}

/** "发票" of an entry, and the ways to enter some. */
export function EntryInvoicesRow({ entry, config, routeName }: EntryInvoicesRowProps) {
  const ways = useRef<PopupHandle>(null)
  const photo = useRef<PopupHandle>(null)
  const { state, setState, navigation, later, dispatch } = entry
  // Decides both the text of the row and what a tap does.
  const count = keptInvoices(state).length

  /** They also say what the entry comes to, as long as nobody else did. */
  const setInvoices = (invoices: readonly EntryInvoice[]) => {
    // Only the invoices handed in are summed, not the removed ones added back below. Totals of 10
    // and 20.5 give 30.5, which becomes the amount only if that is still empty; an amount entered
    // before stays.
    const total = invoices.reduce((sum, invoice) => ComputeUtils.add(sum, invoice.total), 0)
    // Invoices marked as deleted stay in the state behind the new ones. Without this step the new
    // list would replace them and the marks would be lost.
    const removed = entry.state.invoices.filter(({ deleted }) => deleted)
    setState({
      ...(Tool.isEmptyString(entry.state.amount) && { amount: toDecimal2(total) }),
      invoices: [...invoices, ...removed],
    })
  }
  // A payee taken over this way is always paid by bank card, and the bankNo held so far is
  // emptied, since it belonged to the former account.
  const setPayeeInfo = ({ client, clientId, account, bank, branch, province, city }: InvoicePayee) =>
    setState({
      ...{ client, clientId, account, bank, branch, province, city, bankNo: '' },
      tradeType: { key: Constants.BANK, text: '银行卡' },
    })
  // Shared by the typing page, the folder and the check of scanned invoices, so that all of them
  // get the same callbacks.
  const params = {
    ...{ routeName, fixedClient: asksFor(config, 'fixedClient'), billType: config.type },
    ...{ setInvoices, setPayeeInfo },
  }
  // Name, icon and action of each way. The menu answers with an index into this list, so the order
  // here is the order on the screen.
  const entries = [
    ['智能录入', 'invoice_scan', () => later(500, () => photo.current?.show())],
    [
      '手动录入',
      'invoice_manual',
      () => later(300, () => navigation.push('NewMineReceipt', { isContinueAdd: false, ...params })),
    ],
    ['发票夹录入', 'invoice_held', () => navigation.push('MineReceipt', { isWriteOff: true, ...params })],
  ] as const
  const press = () => {
    if (!count) ways.current?.show()
    else
      navigation.push('SelectInvoiceDetail', {
        receiptList: [...entry.state.invoices],
        // The list page got the removed invoices too, so its answer replaces the whole list. The
        // amount is left alone here.
        setInvoices: (invoices) => setState({ invoices }),
      })
  }
  return (
    <>
      <FormRow
        name="发票"
        isArrow
        placeHolder="请选择发票"
        value={count ? `${count}张发票` : ''}
        valueColor={count ? '#FE5E13' : undefined}
        edit={press}
      />
      <IconGridMenu
        ref={ways}
        numColumns={3}
        data={entries.map(([name, icon]) => ({ name, icon: <Picture name={icon} width={54} /> }))}
        onClick={(index) => entries[index]?.[2]()}
      />
      <InvoicePhoto
        ref={photo}
        read={readInvoices}
        recognised={(invoices) =>
          dispatch(
            checkFolderReceiptBatch(invoices, routeName, false, Constants.Invoice_Source_DISTINGUISH, {
              ...{ navigation, params },
            }),
          )
        }
        byHand={() => later(300, () => navigation.push('NewMineReceipt', { isContinueAdd: false }))}
      />
    </>
  )
}
