/*
 * Edits a statement of casual labour: hours and prices for skilled and unskilled work, a
 * management fee and deductions. Each typed figure runs through count(), which stores it together
 * with the sums that follow from it. The total can also be typed over. Saving hands everything to
 * the callback in the route's params and then goes back.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { moneyOrNothing, toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import type { ParttimeStatement, ParttimeStatementDeduction } from '@/service/statements'
import { DeductionModal } from './DeductionModal'
import { counted } from './itemInputs'
import type { ChargeUpRoutes } from './routes'
import { DeductionCard } from './StatementCard'
import { StatementEditor } from './StatementEditor'
import { editedRows, isFilled, labourSums, sentRows } from './statementRows'
import type { EditedRows } from './statementRows'

type Params = ChargeUpRoutes['AddSporadicDetail']

interface Labour {
  skilledMd: string
  skilledPrice: string
  unskilledMd: string
  unskilledPrice: string
  manageFeeRate: string
  manageFee: string
  /** A number as long as it is computed: 0 then counts as nothing. */
  amount: Amount
  /**
   * A change of these rows sets this field alone and doesn't run count().
   */
  deductions: EditedRows<ParttimeStatementDeduction>
}

/**
 * Caption and state field of each input, in the order on the page. "as const" keeps the field
 * names literal, so that state[field] is typed as a field of Labour.
 */
const inputs = [
  ['计时工时（大工）', 'skilledMd'],
  ['工价（大工）', 'skilledPrice'],
  ['计时工时（小工）', 'unskilledMd'],
  ['工价（小工）', 'unskilledPrice'],
] as const

function start({ detail }: Params): Labour {
  const held: ParttimeStatement = detail ?? {}
  // A filled totalPrice goes before amount. What save() hands over has no totalPrice of its own,
  // so a detail made from that alone opens with its amount. A fee that comes out empty shows as
  // 0.00.
  return {
    skilledMd: moneyOrNothing(held.skilledMd),
    skilledPrice: moneyOrNothing(held.skilledPrice),
    unskilledMd: moneyOrNothing(held.unskilledMd),
    unskilledPrice: moneyOrNothing(held.unskilledPrice),
    manageFeeRate: moneyOrNothing(held.manageFeeRate),
    manageFee: toDecimal2(held.manageFee) || '0.00',
    amount: toDecimal2(isFilled(held.totalPrice) ? held.totalPrice : held.amount),
    deductions: editedRows(held.parttimeStatementDeductions),
  }
}

/** Settles casual labour by working time, with what the team owes to others. */
export function AddSporadicDetail() {
  const [state, screen] = useScreen<Labour, Params>(start)
  const { manageFee, amount, deductions } = state
  // What was just typed is laid over the state before the sums are made; otherwise they would be
  // one input behind. The sums come last, so a total typed by hand lasts until a later count()
  // brings a new one.
  const count = (typed: Partial<Labour>) => screen.setState({ ...typed, ...labourSums({ ...screen.state, ...typed }) })
  const save = () => {
    // texts is all that remains of the state: hours, prices, fee rate and fee. A field added to
    // Labour is therefore handed over too, unless it is taken out here.
    const { deductions, amount, ...texts } = screen.state
    // The amount is the one thing required. Hours, prices and deductions may stay empty.
    if (!passes([[!isFilled(amount), '请输入应挂账金额']])) return
    const { detail, project, getBillingDetail } = screen.params
    // The amount may still be a computed number, so it becomes a text here, like the other
    // figures. The id is null for a new statement.
    getBillingDetail({
      id: detail?.id ?? null,
      amount: toDecimal2(amount),
      institution: detail?.institution,
      ...texts,
      proj: project?.proj ?? null,
      projId: project?.projId ?? null,
      parttimeStatementDeductions: sentRows(deductions),
    })
    screen.navigation.goBack()
  }
  return (
    <StatementEditor
      screen={screen}
      title="零星人工结算"
      caption="应扣其他班组款项及明细"
      edited={deductions}
      change={(deductions) => screen.setState({ deductions })}
      card={(row) => <DeductionCard row={row} />}
      popup={(ref, addItem) => <DeductionModal ref={ref} addItem={addItem} />}
      save={save}
    >
      {inputs.map(([name, field]) => (
        <AmountInputRow
          key={field}
          name={name}
          defaultValue={state[field]}
          onChangeText={(text) => count({ [field]: toDecimal2(text) })}
          {...counted}
        />
      ))}
      <AmountInputRow
        name="劳务管理费比例（%）"
        placeHolder="请输入"
        maxAmount={100}
        minAmount={-0.01}
        defaultValue={state.manageFeeRate}
        onChangeText={(text) => count({ manageFeeRate: toDecimal2(text) })}
      />
      <FormRow name="劳务管理费（元）" value={manageFee} />
      <AmountInputRow
        name="合计金额（元）"
        isRequest
        placeHolder="请输入"
        defaultValue={toDecimal2(amount)}
        onChangeText={(text) => screen.setState({ amount: toDecimal2(text) })}
      />
    </StatementEditor>
  )
}
