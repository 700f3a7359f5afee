/*
 * Shows a material statement read-only: its head fields, its total and one card for each item. The
 * data comes entirely from the route params, and the total is shown as stored, not added up again.
 */
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { MaterialStatement } from '@/service/statements'
import type { ChargeUpRoutes } from './routes'
import { MaterialItemCard } from './StatementCard'
import { StatementPage } from './StatementPage'

/** Materials that were bought. */
export function MaterialDetail() {
  const [, { params }] = useScreen<object, ChargeUpRoutes['MaterialDetail']>({})
  // An empty statement takes the place of a missing one, so the page still draws, with blank
  // values and no cards.
  const statement: MaterialStatement = params.materialStatement ?? {}
  return (
    <StatementPage
      title={params.navTitle}
      caption="材料明细"
      cards={(statement.materialStatementItems ?? []).map((row, index) => (
        <MaterialItemCard key={index} row={row} isBulk />
      ))}
    >
      <FormRow name="挂账单位" value={statement.institution} />
      <FormRow name="工种/主营" value={statement.business} />
      <FormRow name="项目名称" value={statement.proj} />
      <FormRow name="标段" value={statement.segment} />
      <FormRow name="合计金额(元)" value={toDecimal2(statement.totalPrice)} />
    </StatementPage>
  )
}
