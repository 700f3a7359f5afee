import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import { InvoicePicture } from '@/page/receipt/InvoicePicture'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData, WaitingInvoice } from '@/service/endpoints/invoiceApi'
import { leftOf } from '@/service/invoiceTemplates'
import { moneyOrNothing, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

const grey = Color.quietGray

/** The other side of an invoice; whoever recorded it where that is not known. */
const counterpartOf = ({ property, seller, buyer, creator }: ReceiptData) =>
  (property === Constants.Invoice_Property_IN && seller) ||
  (property === Constants.Invoice_Property_OUT && buyer) ||
  creator ||
  ''

/** What all rows of invoices show alike. */
const common = (invoice: ReceiptData) => ({
  title: counterpartOf(invoice),
  amount: moneyOrNothing(invoice.total) && toThousands(invoice.total),
  person: invoice.number,
  since: Tool.getDate(invoice.createTime, 'yyyy-MM-dd'),
})

/** An invoice of the company, with what can still be written off against it. */
export const CorpInvoiceRow = ({ itemData, onPress }: { itemData: ReceiptData; onPress: () => void }) => (
  <ThreeLineRow
    {...common(itemData)}
    state={{ text: toThousands(leftOf(itemData)), color: grey }}
    progress={StatusTool.getInvoiceType(itemData.type)}
    overlimit={itemData.overlimit}
    picture={!!itemData.documents?.length && <InvoicePicture invoice={itemData} />}
    onPress={onPress}
  />
)

/** An invoice that waits for the company's decision. */
export const UnconfirmInvoiceRow = ({ itemData, onClick }: { itemData: WaitingInvoice; onClick: () => void }) => (
  <ThreeLineRow
    {...common(itemData)}
    amount={toThousands(itemData.total)}
    state={{
      text: toThousands(Number(itemData.amount) ? itemData.amount : itemData.total),
      color: itemData.status === Constants.Invoice_Record_REJECT ? '#F55200' : grey,
    }}
    progress={itemData.invoiceTypeText}
    onPress={onClick}
  />
)
