import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceApplication } from '@/service/endpoints/invoiceApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/** An application for an invoice, with the reason where it was rejected. */
export const InvoiceApplyRow = ({ itemData, onClick }: { itemData: InvoiceApplication; onClick: () => void }) => (
  <ThreeLineRow
    title={itemData.invoiceTypeText ?? ''}
    amount={toThousands(itemData.amount)}
    person={itemData.creator}
    state={{
      text: StatusTool.getInvoiceRecordTyoe(itemData.status),
      color: itemData.status === Constants.Invoice_Record_REJECT ? '#F55200' : Color.paleText,
    }}
    since={Tool.getDate(itemData.createTime, 'yyyy-MM-dd')}
    progress={itemData.reason}
    wraps
    onPress={onClick}
  />
)
