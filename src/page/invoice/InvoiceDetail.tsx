/*
 * Shows one invoice and the course of its approval from the approvalDetail that came with the
 * route, without loading anything itself. A returned invoice can be taken from here into the edit
 * form.
 */
import { DocumentPage } from '@/page/approval/DocumentPage'
import { infoTab } from '@/page/approval/infoTab'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import { dayOf } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { InvoiceRows } from './InvoiceRows'
import type { InvoiceRoutes } from './routes'

/** An invoice on account, with the course of its approval. */
export function InvoiceDetail() {
  const [{ approvalDetail }, screen] = useScreen(({ approvalDetail }: InvoiceRoutes['InvoiceDetail']) => ({
    approvalDetail,
  }))
  const { receipt, process } = approvalDetail
  const edit = () => {
    // Details can come without a receipt, which the form needs, so the user gets a message and
    // stays here.
    if (!receipt) return Tool.showToast('旧数据无法编辑，请重新提交')
    screen.navigation.push('EditMiltipleInvoice', { detailData: approvalDetail, refreshDetail: () => {} })
  }
  // The number prefers the process: with process 7 and receipt 3 it is 7, without a process 3.
  // With neither it is an empty text, which keeps the row in place.
  return (
    <DocumentPage
      screen={screen}
      keeps
      title={StatusTool.getInvoiceType(receipt?.type)}
      edit={isReturned(process) && edit}
      tabs={[
        infoTab(
          approvalDetail,
          <InvoiceRows
            detail={approvalDetail}
            screen={screen}
            date={receipt && dayOf(receipt)}
            number={process?.id ?? receipt?.id ?? ''}
            project={receipt?.proj}
            money={(amount) => toDecimal2(amount || 0)}
          />,
        ),
      ]}
    />
  )
}
