/*
 * Shows the card of basic facts at the top of a document, in one version for payments and receipts
 * and another for transfers. Both hand their own rows to Frame, which supplies the card and what
 * the two have in common. A new row for both kinds belongs in Frame, a row for one kind in that
 * version.
 */
import type { ReactNode } from 'react'
import { BillAttachmentGrid } from '@/attachment/BillAttachmentGrid'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'

interface BaseInfoProps {
  billData: TradeInstance
}

/**
 * The rows handed in come first, followed by the approval number, the remark and the attachments.
 * A document without a process still gets the row for the number, with an undefined value.
 */
const Frame = ({ billData, children }: BaseInfoProps & { children: ReactNode }) => (
  <CollapsibleCard title="基本信息" isMark expanded>
    {children}
    <FormFieldRow name="审批编号" value={billData.process?.id} />
    <FormFieldRow name="备注" value={billData.remark} />
    <BillAttachmentGrid documents={billData.documents} expanded />
  </CollapsibleCard>
)

/** Who asks for money, or expects it, and when. */
export const BillBaseInfo = ({ billData }: BaseInfoProps) => (
  <Frame billData={billData}>
    <FormFieldRow name="申请人" value={billData.creator} />
    <FormFieldRow name="申请时间" value={Tool.getDate(billData.createTime, 'yyyy-MM-dd hh:mm:ss')} />
    <FormFieldRow name="结算日期" value={Tool.getDate(billData.settleDate, 'yyyy-MM-dd')} />
  </Frame>
)

/** Between which of the company's accounts money is moved. */
export const TransferBaseInfo = ({ billData }: BaseInfoProps) => (
  <Frame billData={billData}>
    <FormFieldRow name="转出单位" value={billData.dataSetOut} />
    <FormFieldRow name="转出账户" value={billData.accountOut} />
    <FormFieldRow name="金额(元)" value={toThousands(billData.amount)} />
    <FormFieldRow name="转入单位" value={billData.dataSetIn} />
    <FormFieldRow name="转入账户" value={billData.accountIn} />
  </Frame>
)
