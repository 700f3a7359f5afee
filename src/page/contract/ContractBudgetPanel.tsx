/*
 * Lists a contract's plans as rows in a foldable panel, where a tap hands the whole plan to
 * itemDetail. With no plans, a plain row saying 无 takes the panel's place.
 */
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { ComputeUtils } from '@/service/ComputeUtils'
import type { ContractPlan } from '@/service/endpoints/contractApi'

interface ContractBudgetPanelProps {
  title: string
  data: readonly ContractPlan[]
  itemDetail: (plan: ContractPlan) => void
  /**
   * Goes straight to the FoldPanel, so it is not called when data is empty.
   */
  onExpanded?: () => void
}

/** The conditions under which a contract's money moves. */
export const ContractBudgetPanel = ({ title, data, itemDetail, onExpanded }: ContractBudgetPanelProps) =>
  data.length ? (
    <FoldPanel title={title} onExpanded={onExpanded} style={{ marginTop: 5 }}>
      {data.map((plan) => (
        <FormRow
          key={plan.id}
          name={plan.title}
          value={ComputeUtils.toDecimal2(plan.amount)}
          isArrow
          edit={() => itemDetail(plan)}
        />
      ))}
    </FoldPanel>
  ) : (
    <FormRow name="合同预算" value="无" marginTop={5} />
  )
