/*
 * Shows a statement of casual labour read-only, from the route's parameters. Working time, wages
 * and the management fee are fields above the fold; the deductions for other work teams are the
 * cards, which stay in sight once opened.
 */
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { ParttimeStatement } from '@/service/statements'
import type { ChargeUpRoutes } from './routes'
import { DeductionCard } from './StatementCard'
import { StatementPage } from './StatementPage'

/** Casual labour that was settled by working time. */
export function SporadicDetail() {
  const [, { params }] = useScreen<object, ChargeUpRoutes['SporadicDetail']>({})
  // An absent statement becomes an empty object, so every read below gives undefined instead of
  // throwing.
  const statement: ParttimeStatement = params.parttimeStatement ?? {}
  // The fallbacks use || so that an empty text is replaced as well as a missing value: a
  // manageFeeRate of '' shows as 0, and a proj of '' as 无. For the fee, the fallback applies to
  // the formatted text, so it only steps in when toDecimal2 returns an empty one.
  return (
    <StatementPage
      title="零星人工明细"
      caption="应扣其他班组款项及明细"
      stays
      cards={(statement.parttimeStatementDeductions ?? []).map((row, index) => (
        <DeductionCard key={index} row={row} />
      ))}
    >
      <FormRow name="挂账单位" value={statement.institution} />
      <FormRow name="项目名称" value={statement.proj || '无'} />
      <FormRow name="计时工时(大工)" value={statement.skilledMd} />
      <FormRow name="工价(大工)" value={toDecimal2(statement.skilledPrice)} />
      <FormRow name="计时工时(小工)" value={statement.unskilledMd} />
      <FormRow name="工价(小工)" value={toDecimal2(statement.unskilledPrice)} />
      <FormRow name="劳务管理费比例(%)" value={statement.manageFeeRate || '0'} />
      <FormRow name="劳务管理费(元)" value={toDecimal2(statement.manageFee) || '0'} />
      <FormRow name="合计金额(元)" value={toDecimal2(statement.totalPrice)} />
    </StatementPage>
  )
}
