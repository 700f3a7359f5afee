import { StyleSheet } from 'react-native'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { Color } from '@/service/Color'
import { ComputeUtils } from '@/service/ComputeUtils'
import type { TradeInstance, TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { StatusTool } from '@/service/StatusTool'
import { counterpartyRows } from './counterparty'

const { add, sub, toThousands } = ComputeUtils

interface BillEntryCardProps {
  title: string
  item: TradeInstanceItem
  billData: TradeInstance
}

/** One entry of a document: what the money is for, how much it is, and who is on the other side. */
export function BillEntryCard({ title, item, billData }: BillEntryCardProps) {
  const { amount, attachType, invoiceCount = 0 } = item
  const isPaid = billData.type === 'PAY'
  const unsettled = sub(amount, add(item.verifiedAmount, item.verifyingAmount))
  return (
    <CollapsibleCard title={title} isMark expanded>
      <FormFieldRow name="费用类型" value={item.fee} />
      <FormFieldRow name={isPaid ? '付款单位' : '收款单位'} value={item.dataSet} />
      <FormFieldRow name="申请金额（元）" value={amount ? toThousands(amount) : ''} valueColor={Color.themeColor} />
      <FormFieldRow name="待核销金额（元）" value={toThousands(unsettled)} />
      {attachType === 'PROJECT' && <FormFieldRow name="关联项目" value={item.project} />}
      {attachType === 'CONTRACT' && (
        <>
          <FormFieldRow name="关联合同" value={item.contract} />
          <FormFieldRow name="合同条件" value={item.contractPlan} />
        </>
      )}
      <FormFieldRow name="明细" value={StatusTool.getBillingType(item.detailType)} />
      <FormFieldRow name="发票" value={invoiceCount > 0 ? `${invoiceCount}张发票` : ''} />
      <CollapsibleCard title={isPaid ? '收款信息' : '付款信息'} titleStyle={styles.subtitle} expanded>
        {counterpartyRows(isPaid, item).map(([name, value]) => (
          <FormFieldRow key={name} name={name} value={value} nameColor="#999999" valueColor="#666666" />
        ))}
      </CollapsibleCard>
    </CollapsibleCard>
  )
}

const styles = StyleSheet.create({
  subtitle: { marginLeft: 6, fontSize: 14 },
})
