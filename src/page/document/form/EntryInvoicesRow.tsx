/*
 * Shows how many invoices an entry has and leads to the ways of adding or changing them. Results
 * come back through callbacks that write to the entry's state: invoices with a total, or the payee
 * read from an invoice.
 */
import { useRef } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { EntryInvoiceWays } from '@/page/receipt/EntryInvoiceWays'
import { Constants } from '@/service/Constants/Constants'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { add, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { InvoicePayee } from '../routes'
import { keptInvoices, withInvoices } from './billEntry'
import type { EntryInvoice } from './billEntry'
import type { EntryScreen } from './billForm'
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
  const { state, setState, navigation } = entry
  const count = keptInvoices(state).length

  /** They also say what the entry comes to, as long as nobody else did. */
  const setInvoices = (invoices: readonly EntryInvoice[]) => {
    // Invoices of 100 and 20.5 add up to 120.5, which becomes the amount only while that field is
    // empty. An amount already there stays, whatever the invoices come to.
    const total = invoices.reduce((sum, invoice) => add(sum, invoice.total), 0)
    setState({
      ...(Tool.isEmptyString(entry.state.amount) && { amount: toDecimal2(total) }),
      invoices: withInvoices(entry.state, invoices),
    })
  }
  // Replaces the payee as a whole: the old bankNo and the mark of a fixed client would not fit the
  // new account, so both are reset, and payment goes by bank card.
  const setPayeeInfo = ({ client, clientId, account, bank, branch, province, city }: InvoicePayee) =>
    setState({
      client,
      clientId,
      account,
      bank,
      branch,
      province,
      city,
      bankNo: '',
      hasFixedClient: false,
      tradeType: { key: Constants.BANK, text: '银行卡' },
    })
  const taker = () => ({
    routeName,
    fixedClient: asksFor(config, 'fixedClient'),
    billType: config.type,
    setInvoices,
    setPayeeInfo,
  })
  // With nothing to count, the ways to add invoices open; otherwise the list of them does. That
  // list gets all of the entry's invoices, also those marked deleted, which it keeps apart itself.
  const press = () => {
    if (!count) ways.current?.show()
    else
      navigation.push('SelectInvoiceDetail', {
        receiptList: [...entry.state.invoices],
        // The returned list replaces the old one as it is, and the amount is left alone.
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
      <EntryInvoiceWays ref={ways} entry={taker} />
    </>
  )
}
