/*
 * Edits a material statement: the trade fields, the item rows and a total. One editor serves bulk
 * and sporadic material, which differ in title, item popup and how the cards are drawn. Saving
 * hands the finished statement to a callback from the route params and closes the page.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { toDecimal2 } from '@/service/money'
import type { MaterialStatement, MaterialStatementItem } from '@/service/statements'
import { MaterialItemModal, SporadicMaterialItemModal } from './MaterialItemModal'
import type { ChargeUpRoutes } from './routes'
import { MaterialItemCard } from './StatementCard'
import { StatementEditor } from './StatementEditor'
import { editedRows, sentRows, totalOf } from './statementRows'
import type { EditedRows } from './statementRows'
import { TradeRows } from './TradeRows'

type Params = ChargeUpRoutes['AddProfessionMaterialDetail']

interface Materials {
  business: string
  segment: string
  /**
   * Kept in the form that editedRows makes; sentRows turns it back into plain items on saving.
   */
  items: EditedRows<MaterialStatementItem>
  totalPrice: string
}

interface MaterialKind {
  title: string
  /** Rows have an information price and interest. */
  isBulk: boolean
  /**
   * Both popups must fit this type, since the editor passes them the same ref and addItem.
   */
  ItemModal: typeof MaterialItemModal
}

function MaterialEditor({ title, isBulk, ItemModal }: MaterialKind) {
  // Runs for the first state only; a new statement has no detail and begins with empty fields and
  // no rows.
  const [{ business, segment, items, totalPrice }, screen] = useScreen<Materials, Params>(({ detail }) => {
    const { business = '', segment = '', materialStatementItems }: MaterialStatement = detail ?? {}
    const items = editedRows(materialStatementItems)
    return { business, segment, items, totalPrice: toDecimal2(totalOf(items.rows)) }
  })
  // Each change to the rows works out the total again and so replaces a typed one. With rows worth
  // 150 and a typed 140, adding a row of 10 gives 160.
  const change = (items: EditedRows<MaterialStatementItem>) =>
    screen.setState({ items, totalPrice: toDecimal2(totalOf(items.rows)) })
  const save = () => {
    // Takes the current state, as an input may have reported its text after the last render.
    const { items, totalPrice, business, segment } = screen.state
    const isReady = passes([
      [!items.rows.length, '请添加明细'],
      [!totalPrice, '请输入应挂账金额'],
    ])
    // Stops before the callback, so the page stays open with its input.
    if (!isReady) return
    const { detail, project, getBillingDetail } = screen.params
    // A new statement is sent with a null id, an existing one keeps its id and institution. The
    // project comes from the params, not from the old statement.
    getBillingDetail({
      id: detail?.id ?? null,
      totalPrice,
      institution: detail?.institution,
      business,
      proj: project?.proj ?? null,
      projId: project?.projId ?? null,
      segment,
      materialStatementItems: sentRows(items),
    })
    // Follows the callback, so the statement has been handed over before the page closes.
    screen.navigation.goBack()
  }
  return (
    <StatementEditor
      screen={screen}
      title={title}
      caption="材料明细"
      isRequest
      edited={items}
      change={change}
      card={(row) => <MaterialItemCard row={row} isBulk={isBulk} />}
      popup={(ref, addItem) => <ItemModal ref={ref} addItem={addItem} />}
      save={save}
      total={
        <AmountInputRow
          name="合计金额（元）"
          isRequest
          placeHolder="请输入"
          defaultValue={totalPrice}
          onChangeText={(text) => screen.setState({ totalPrice: toDecimal2(text) })}
        />
      }
    >
      <TradeRows business={business} segment={segment} change={screen.setState} />
    </StatementEditor>
  )
}

/** Lists bulk material that was bought. */
export const AddProfessionMaterialDetail = () => (
  <MaterialEditor title="大宗材料采购" isBulk ItemModal={MaterialItemModal} />
)

/** Lists sporadic material that was bought. */
export const AddSporadicMaterialDetail = () => (
  <MaterialEditor title="零星材料采购" isBulk={false} ItemModal={SporadicMaterialItemModal} />
)
