/*
 * Turns a write-off record into read-only rows, followed by its orders and a link to its invoice.
 * The sheet may be missing, in which case its rows stay but have no values to show, while the
 * application number appears only when there is a process.
 */
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { getInvoiceDetail } from '@/page/invoice/ReceiptActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { WriteOffRecord } from '@/service/endpoints/writeOffApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { WriteOffOrderPanel } from './WriteOffOrderPanel'

interface WriteOffRowsProps {
  detail: WriteOffRecord
  screen: Pick<Screen, 'navigation' | 'dispatch'>
}

/** A write-off on every page that shows one. */
export function WriteOffRows({ detail: { sheet, receipt, process }, screen }: WriteOffRowsProps) {
  const openInvoice = () => {
    // Without a receipt the row is still there but a press does nothing. Otherwise the invoice is
    // loaded by its id, with this screen passed along for the navigation.
    if (receipt) void screen.dispatch(getInvoiceDetail(receipt.id, Constants.Approval_Mine_Apply, '', screen))
  }
  return (
    <>
      <FormRow name="提报时间" value={Tool.getDate(sheet?.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="核销金额（元）" value={toDecimal2(sheet?.amount)} />
      <FormRow name="申请人" value={sheet?.creator} />
      {process && <FormRow name="申请编号" value={process.id} />}
      <WrapFormRow name="备注" value={sheet?.remark} />
      <WriteOffOrderPanel title="核销明细" data={sheet?.orders} screen={screen} />
      <FormRow name="发票信息" isArrow edit={openInvoice} marginTop={5} />
    </>
  )
}
