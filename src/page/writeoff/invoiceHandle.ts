import { moreInfoOf } from '@/page/invoice/goods/moreInfo'
import type { InvoiceFields } from '@/page/invoice/wizard/invoiceFields'
import type { ChangingReceipt, InvoicePickersHandle } from '@/page/invoice/wizard/InvoicePickers'
import type { Screen } from '@/screen/useScreen'
import type { Receipt } from '@/service/receiptItem'
import type { WriteOffPick } from './writeOff'

type InvoiceForm = Pick<Screen<WriteOffPick>, 'state' | 'setState' | 'navigation'> & { pickers: InvoicePickersHandle }

/** The invoice of a form, to be changed. Another side of the money needs other orders. */
export const changing = (screen: InvoiceForm): ChangingReceipt => ({
  get receipt() {
    return screen.state.receipt
  },
  change(patch: Partial<Receipt>) {
    const { receipt } = screen.state
    const turns = patch.property !== undefined && patch.property !== receipt.property
    screen.setState({ receipt: { ...receipt, ...patch }, ...(turns && { orderList: [] }) })
  },
})

/** What the rows of that invoice take. */
export function fieldsOf(screen: InvoiceForm): InvoiceFields {
  const of = changing(screen)
  return {
    receipt: screen.state.receipt,
    readonly: false,
    receiptInfoChange: of.change,
    billDateChange: () => screen.pickers.day(of),
    propertyChange: () => screen.pickers.property(of),
    seatRankChange: () => screen.pickers.seat(of),
  }
}

/** The parties and the goods lines; their sum takes the place of a typed total only when they have changed it. */
export const changeMore = (screen: InvoiceForm) =>
  screen.navigation.navigate('MoreInfo', {
    moreInfo: moreInfoOf(screen.state.receipt),
    getMoreInfo: changing(screen).change,
  })

export const showMore = ({ state, navigation }: Pick<InvoiceForm, 'state' | 'navigation'>) =>
  navigation.navigate('MoreInfoWithReceipt', { moreInfo: moreInfoOf(state.receipt) })
