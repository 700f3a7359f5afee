/*
 * Shows a construction statement read-only, taken from the route's parameters without loading
 * anything. The fields go to StatementPage as children and the items as finished cards. Because
 * stays is set, the cards remain visible below the fold once it has been opened.
 */
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { digitUppercase, toDecimal2 } from '@/service/money'
import type { ProjectStatement } from '@/service/statements'
import type { ChargeUpRoutes } from './routes'
import { ProjectItemCard } from './StatementCard'
import { StatementPage } from './StatementPage'

/** Construction work that was settled item by item. */
export function ProfessionDetail() {
  const [, { params }] = useScreen<object, ChargeUpRoutes['ProfessionDetail']>({})
  // Without a statement the page still renders: the fields have no values, and the empty card list
  // makes StatementPage show 无 under the caption.
  const statement: ProjectStatement = params.projectStatement ?? {}
  // Two sums appear: totalPrice is the statement's total and amount the part to be charged. The
  // amount in capitals is derived from the latter, so those two rows must keep using the same
  // field.
  return (
    <StatementPage
      title={params.navTitle}
      caption="施工明细"
      stays
      cards={(statement.projectStatementItems ?? []).map((row, index) => (
        <ProjectItemCard key={index} row={row} />
      ))}
    >
      <FormRow name="挂账单位" value={statement.institution} />
      <FormRow name="工种/主营" value={statement.business} />
      <FormRow name="项目名称" value={statement.proj} />
      <FormRow name="标段" value={statement.segment} />
      <FormRow name="合计金额(小写)" value={toDecimal2(statement.totalPrice)} />
      <FormRow name="应挂账金额(小写)" value={toDecimal2(statement.amount)} valueColor={Color.themeColor} />
      <WrapFormRow name="大写" value={digitUppercase(statement.amount)} />
    </StatementPage>
  )
}
