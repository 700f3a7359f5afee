/*
 * Two pop-ups for one row of a material statement share the blank row, the checks and the input
 * rows, and differ only in the bulk fields. ItemPopup hands the current row and a change function
 * to MaterialInputs, which reports each edit as a partial patch. A new quantity or unit price is
 * run through lineTotal in the same step, while the total stays open to typing.
 */
import { useRef } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { FutureDateWheelPicker } from '@/component/wheel/FutureDateWheelPicker'
import type { MaterialStatementItem } from '@/service/statements'
import { Tool } from '@/service/Tool'
import { counted, priceChecks, typed } from './itemInputs'
import { ItemPopup } from './ItemPopup'
import type { ItemPopupProps } from './ItemPopup'
import { isFilled, lineTotal } from './statementRows'

const blank: MaterialStatementItem = {
  id: '',
  deliveryDay: null,
  name: '',
  specification: '',
  unit: '',
  quantity: '',
  price: '',
  totalPrice: '',
  remark: '',
}
/**
 * Adds the two bulk fields as empty text, so a new bulk row carries them from the start; a new
 * sporadic row has neither key.
 */
const bulkBlank: MaterialStatementItem = { ...blank, infoPrice: '', interest: '' }

/**
 * Pairs each condition that means "lacking" with the message for it, in the order of the inputs on
 * the pop-up. The delivery day, a null in a blank row, and the texts are tested for falsiness, the
 * quantity by isFilled. Whatever isn't named in the pattern, infoPrice and interest included,
 * reaches priceChecks in prices.
 */
const checks = ({ deliveryDay, name, specification, unit, quantity, ...prices }: MaterialStatementItem) =>
  [
    [!deliveryDay, '请选择送货日期'],
    [!name, '请输入材料名称'],
    [!specification, '请输入规格'],
    [!unit, '请输入单位'],
    [!isFilled(quantity), '请输入数量'],
    ...priceChecks(prices, '请输入单价'),
  ] as const

/** Fills in one row of sporadic material. */
export const SporadicMaterialItemModal = (props: ItemPopupProps<MaterialStatementItem>) => (
  <ItemPopup title="添加材料明细" blank={blank} checks={checks} {...props}>
    {(row, change) => <MaterialInputs row={row} change={change} />}
  </ItemPopup>
)

/** Fills in one row of bulk material, with its information price and interest. */
export const MaterialItemModal = (props: ItemPopupProps<MaterialStatementItem>) => (
  <ItemPopup title="添加材料明细" blank={bulkBlank} checks={checks} {...props}>
    {(row, change) => <MaterialInputs row={row} change={change} isBulk />}
  </ItemPopup>
)

interface MaterialInputsProps {
  row: MaterialStatementItem
  /**
   * Takes just the fields that differ, such as { name }, so one input can't overwrite what another
   * has entered.
   */
  change: (patch: Partial<MaterialStatementItem>) => void
  isBulk?: boolean
}

/**
 * The quantity and price handlers pass lineTotal the text just typed along with the other factor
 * from row, since row still holds the value from before the keystroke. Spreading the result puts
 * the input and what follows from it into a single patch. Where maxNum stands after the typed
 * spread, its 20 overrides any limit from there. Information price, interest and remark go without
 * the required mark.
 */
function MaterialInputs({ row, change, isBulk }: MaterialInputsProps) {
  // Links the date row to the picker at the end of the fragment: pressing the row calls show(),
  // and the chosen day comes back through selectDate.
  const days = useRef<PopupHandle>(null)
  const need = { isRequest: true }
  return (
    <>
      <FormRow
        name="送货日期"
        isArrow
        value={row.deliveryDay ? Tool.getDate(row.deliveryDay, 'yyyy-MM-dd') : ''}
        edit={() => days.current?.show()}
        {...need}
      />
      <TextInputRow
        name="材料名称"
        defaultValue={row.name}
        onChangeText={(name) => change({ name })}
        {...need}
        {...typed}
      />
      <TextInputRow
        name="规格"
        defaultValue={row.specification}
        onChangeText={(specification) => change({ specification })}
        {...need}
        {...typed}
        maxNum={20}
      />
      <TextInputRow
        name="单位"
        defaultValue={row.unit}
        onChangeText={(unit) => change({ unit })}
        {...need}
        {...typed}
        maxNum={20}
      />
      <AmountInputRow
        name="数量"
        defaultValue={row.quantity}
        onChangeText={(quantity) => change({ quantity, ...lineTotal(row.price, quantity) })}
        {...need}
        {...counted}
      />
      {isBulk && (
        <AmountInputRow
          name="信息价（元）"
          defaultValue={row.infoPrice}
          onChangeText={(infoPrice) => change({ infoPrice })}
          {...counted}
        />
      )}
      <AmountInputRow
        name="结算单价（元）"
        defaultValue={row.price}
        onChangeText={(price) => change({ price, ...lineTotal(price, row.quantity) })}
        {...need}
        {...counted}
      />
      <AmountInputRow
        name="合价（元）"
        defaultValue={row.totalPrice}
        onChangeText={(totalPrice) => change({ totalPrice })}
        {...need}
        {...counted}
      />
      {isBulk && (
        <AmountInputRow
          name="计息（元）"
          defaultValue={row.interest}
          onChangeText={(interest) => change({ interest })}
          {...counted}
        />
      )}
      <TextInputRow name="备注" defaultValue={row.remark} onChangeText={(remark) => change({ remark })} {...typed} />
      <FutureDateWheelPicker ref={days} selectDate={(deliveryDay) => change({ deliveryDay })} />
    </>
  )
}
