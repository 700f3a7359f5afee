/*
 * Lets the user fill in one item of construction work in a pop-up. ItemPopup supplies the row and
 * a change function; each input sends back a patch with its own field. Quantity and unit price
 * also send what lineTotal makes of the two, whereas a typed total changes nothing but itself.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import type { ProjectStatementItem } from '@/service/statements'
import { counted, priceChecks, typed } from './itemInputs'
import { ItemPopup } from './ItemPopup'
import type { ItemPopupProps } from './ItemPopup'
import { isFilled, lineTotal } from './statementRows'

/**
 * Starting values of a new item. The empty id marks a row that hasn't been stored yet;
 * StatementEditor then builds the list key from the row's place instead.
 */
const blank: ProjectStatementItem = {
  id: '',
  parts: '',
  unit: '',
  quantity: '',
  price: '',
  totalPrice: '',
  remark: '',
}

/**
 * A true first element means that the field is lacking, and the second is what the user is told.
 * The entries follow the order of the inputs, so the topmost gap comes first. The remark is
 * optional and has no entry.
 */
const checks = ({ parts, unit, quantity, price, totalPrice }: ProjectStatementItem) =>
  [
    [!parts, '请输入施工项目'],
    [!unit, '请输入单位'],
    [!isFilled(quantity), '请输入工程量'],
    ...priceChecks({ price, totalPrice }, '请输入单价'),
  ] as const

/** Fills in one item of construction work. */
export const ProfessionItemModal = (props: ItemPopupProps<ProjectStatementItem>) => (
  <ItemPopup title="施工明细" blank={blank} checks={checks} {...props}>
    {(row, change) => (
      <>
        <TextInputRow
          name="施工项目"
          isRequest
          defaultValue={row.parts}
          onChangeText={(parts) => change({ parts })}
          {...typed}
        />
        <TextInputRow
          name="单位"
          isRequest
          defaultValue={row.unit}
          onChangeText={(unit) => change({ unit })}
          {...typed}
        />
        <AmountInputRow
          name="工程量"
          isRequest
          defaultValue={row.quantity}
          onChangeText={(quantity) => change({ quantity, ...lineTotal(row.price, quantity) })}
          {...counted}
        />
        <AmountInputRow
          name="单价（元）"
          isRequest
          defaultValue={row.price}
          onChangeText={(price) => change({ price, ...lineTotal(price, row.quantity) })}
          {...counted}
        />
        <AmountInputRow
          name="合价（元）"
          isRequest
          defaultValue={row.totalPrice}
          onChangeText={(totalPrice) => change({ totalPrice })}
          {...counted}
        />
        <TextInputRow name="备注" defaultValue={row.remark} onChangeText={(remark) => change({ remark })} {...typed} />
      </>
    )}
  </ItemPopup>
)
