/*
 * Shows the settlement figures of a contract in a folding panel, with a button that passes control
 * to the caller through settlementStep. Amounts go through toDecimal2, while the rate is shown as
 * it comes.
 */
import { WideButton } from '@/component/base/WideButton'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { Color } from '@/service/Color'
import type { ContractSettlement } from '@/service/endpoints/contractApi'
import { toDecimal2 } from '@/service/money'

interface ContractSettlePanelProps {
  title: string
  data?: ContractSettlement | null
  /** Shows how far each condition is. */
  settlementStep: () => void
  onExpanded?: () => void
}

/** What a contract has cost or brought in so far. */
export function ContractSettlePanel({ title, data, settlementStep, onExpanded }: ContractSettlePanelProps) {
  // Without a settlement there is nothing to unfold: a plain row stands in for the panel, and
  // neither callback can be reached.
  if (!data) return <FormRow name="结算详情" value="无" marginTop={5} />
  // The amount that needs no invoice has a row just when it is above zero. Number turns "12.5"
  // into 12.5 and shows it, "0.00" into 0 and hides it, and undefined into NaN, which fails the
  // comparison as well.
  return (
    <FoldPanel title={title} onExpanded={onExpanded} style={{ marginTop: 5 }}>
      <FormRow name="预算金额（元）" value={toDecimal2(data.budgetAmount)} />
      <FormRow name="结算金额（元）" value={toDecimal2(data.settleAmount)} />
      <FormRow name="差额" value={toDecimal2(data.diffAmount)} valueColor={Color.themeColor} />
      <FormRow name="核增核减率（%）" value={data.rates} />
      <FormRow name="已开发票金额" value={toDecimal2(data.invoiceAmount)} />
      {Number(data.noRequiredInvoiceAmount) > 0 && (
        <FormRow name="无需开票金额" value={toDecimal2(data.noRequiredInvoiceAmount)} />
      )}
      <FormRow name="未开发票金额" value={toDecimal2(data.invoiceRemain)} valueColor={Color.themeColor} />
      <WideButton title="查看明细进度" onPress={settlementStep} />
    </FoldPanel>
  )
}
