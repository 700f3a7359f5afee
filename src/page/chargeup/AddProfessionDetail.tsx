/*
 * Edits a statement of construction work and hands it back to the page that opened this one. The
 * state is built from the route's params; each change of the rows computes the sum anew, and the
 * amount input can then set a different charge. Saving passes the result to the callback in the
 * params and goes back.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { ProjectStatement, ProjectStatementItem } from '@/service/statements'
import { ProfessionItemModal } from './ProfessionItemModal'
import type { ChargeUpRoutes } from './routes'
import { ProjectItemCard } from './StatementCard'
import { StatementEditor } from './StatementEditor'
import { editedRows, sentRows, totalOf } from './statementRows'
import type { EditedRows } from './statementRows'
import { TradeRows } from './TradeRows'

type Params = ChargeUpRoutes['AddProfessionDetail']

interface Construction {
  business: string
  segment: string
  items: EditedRows<ProjectStatementItem>
  /** The sum of the rows, and what is charged of it. */
  totalPrice: string
  amount: string
  /** What the input begins with: the sum, also where less is charged. */
  shown: string
}

/**
 * A new statement comes without detail and starts with empty texts. For an existing one the sum is
 * worked out from its rows, while amount keeps what was charged before.
 */
function start({ detail }: Params): Construction {
  const { business = '', segment = '', amount, projectStatementItems }: ProjectStatement = detail ?? {}
  const items = editedRows(projectStatementItems)
  const totalPrice = toDecimal2(totalOf(items.rows))
  return { business, segment, items, totalPrice, amount: toDecimal2(amount), shown: totalPrice }
}

/** Settles construction work that was measured and priced item by item. */
export function AddProfessionDetail() {
  const [{ business, segment, items, shown }, screen] = useScreen<Construction, Params>(start)
  // A change of the rows replaces an amount typed earlier. With rows worth 100 and 80 typed,
  // totalPrice is 100 and amount 80; a further row of 50 sets both, and the input, to 150.
  const change = (items: EditedRows<ProjectStatementItem>) => {
    const sum = toDecimal2(totalOf(items.rows))
    screen.setState({ items, totalPrice: sum, amount: sum, shown: sum })
  }
  const save = () => {
    // Read from screen.state, as the render above doesn't take out totalPrice and amount. These
    // names hide the outer ones.
    const { items, totalPrice, amount, business, segment } = screen.state
    // Without rows the page stays open and nothing is handed over.
    if (!passes([[!items.rows.length, '请添加明细']])) return
    const { detail, project, getBillingDetail } = screen.params
    // A new statement has a null id. The institution has no input here and is carried over from
    // detail, so leaving it out would lose it on an edit.
    getBillingDetail({
      id: detail?.id ?? null,
      amount,
      totalPrice,
      institution: detail?.institution,
      business,
      proj: project?.proj ?? null,
      projId: project?.projId ?? null,
      segment,
      projectStatementItems: sentRows(items),
    })
    screen.navigation.goBack()
  }
  return (
    <StatementEditor
      screen={screen}
      title={screen.params.navTitle}
      caption="施工明细"
      isRequest
      edited={items}
      change={change}
      card={(row) => <ProjectItemCard row={row} />}
      popup={(ref, addItem) => <ProfessionItemModal ref={ref} addItem={addItem} />}
      save={save}
      total={
        <AmountInputRow
          name="合计金额（元）"
          isRequest
          placeHolder="请输入"
          defaultValue={shown}
          onChangeText={(text) => screen.setState({ amount: toDecimal2(text), shown: text })}
        />
      }
    >
      <TradeRows business={business} segment={segment} change={screen.setState} />
    </StatementEditor>
  )
}
