/*
 * Shows the construction statement of an entry, as subcontracted work or as labour at fixed rates.
 * Both pages take a title and a statement from the route's params and pass them to one layout;
 * only the param that holds the statement differs.
 */
import { FormRow } from '@/component/row/FormRow'
import { ProjectItemCard } from '@/page/chargeup/StatementCard'
import { StatementPage } from '@/page/chargeup/StatementPage'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { ProjectStatement } from '@/service/statements'
import type { DocumentRoutes } from '../routes'

/** The subcontracted work of an entry. */
export function SubcontractorDetail() {
  const [, { params }] = useScreen<object, Partial<DocumentRoutes['SubcontractorDetail']>>({})
  return <ConstructionPage title={params.navTitle} statement={params.parttimeStatement} />
}

/** The labour at fixed rates of an entry. */
export function QuotalaborDetail() {
  const [, { params }] = useScreen<object, Partial<DocumentRoutes['QuotalaborDetail']>>({})
  return <ConstructionPage title={params.navTitle} statement={params.projectStatement} />
}

/**
 * Opens without a statement too: there are then no cards, and the rows get undefined. Cards are
 * keyed by position, which suits a list that is only read here.
 */
const ConstructionPage = ({ title, statement }: { title?: string; statement?: ProjectStatement }) => (
  <StatementPage
    title={title}
    caption="施工明细"
    cards={(statement?.projectStatementItems ?? []).map((row, index) => (
      <ProjectItemCard key={index} row={row} />
    ))}
  >
    <FormRow name="工种/主营" value={statement?.business} />
    <FormRow name="标段" value={statement?.segment} />
    <FormRow name="合计金额(元)" value={toDecimal2(statement?.totalPrice)} />
  </StatementPage>
)
