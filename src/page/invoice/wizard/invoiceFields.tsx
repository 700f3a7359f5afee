/*
 * Supplies the rows from which the invoice forms are put together. Each row shows one value of the
 * receipt, as plain text when `readonly` and otherwise open to change. Typed rows report a patch
 * with their one field, while rows with a choice only ask for their menu to open, and the answer
 * arrives later as a new receipt.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { toDecimal2 } from '@/service/money'
import type { Receipt } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/** What the rows of an invoice show, and what they tell. */
export interface InvoiceFields {
  /**
   * Only read here; a change goes out as a patch.
   */
  receipt: Receipt
  readonly: boolean
  /** Takes what the user has changed. */
  receiptInfoChange?: (change: Partial<Receipt>) => void
  /** The three open a menu for their row. */
  billDateChange?: () => void
  propertyChange?: () => void
  seatRankChange?: () => void
}

interface TextFieldProps extends InvoiceFields {
  name: string
  /**
   * Limited to fields that hold text, as the typed text is written back under this very name.
   */
  field: 'number' | 'code' | 'checkCode' | 'buyerTin' | 'shiftNo' | 'person'
  /**
   * Rows are marked as required unless this is set.
   */
  optional?: boolean
  placeHolder?: string
  maxNum?: number
}

/**
 * `input` gathers the remaining props, such as `placeHolder` and `maxNum`. It is spread last, so a
 * placeholder passed in replaces the usual '请输入'.
 */
export function TextField({ receipt, readonly, receiptInfoChange, name, field, optional, ...input }: TextFieldProps) {
  if (readonly) return <FormRow name={name} isRequest={!optional} value={receipt[field]} />
  return (
    <TextInputRow
      name={name}
      isRequest={!optional}
      words={field === 'person'}
      defaultValue={receipt[field]}
      placeHolder="请输入"
      onChangeText={(text) => receiptInfoChange?.({ [field]: text })}
      {...input}
    />
  )
}

interface ChoiceFieldProps {
  name: string
  value?: string
  readonly: boolean
  choose?: () => void
}

/**
 * The arrow and the tap exist only while the row may be changed; a readonly row shows the same
 * value without them.
 */
const ChoiceField = ({ name, value, readonly, choose }: ChoiceFieldProps) =>
  readonly ? (
    <FormRow name={name} isRequest value={value} />
  ) : (
    <FormRow name={name} isRequest isArrow value={value} edit={() => choose?.()} />
  )

export const PropertyField = ({ receipt, readonly, propertyChange }: InvoiceFields) => (
  <ChoiceField
    name="发票性质"
    value={StatusTool.getInvoicePayGain(receipt.property)}
    readonly={readonly}
    choose={propertyChange}
  />
)

export const SeatField = ({ receipt, readonly, seatRankChange }: InvoiceFields) => (
  <ChoiceField name="座位等级" value={receipt.seatRank} readonly={readonly} choose={seatRankChange} />
)

interface DayFieldProps extends InvoiceFields {
  name: string
  /**
   * Passed in by the form and not read from the receipt, which has more than one date.
   */
  day?: number | null
}

export const DayField = ({ name, day, readonly, billDateChange }: DayFieldProps) => (
  <ChoiceField name={name} value={Tool.getDate(day, 'yyyy-MM-dd')} readonly={readonly} choose={billDateChange} />
)

export function TotalField({ receipt, readonly, receiptInfoChange, name }: InvoiceFields & { name: string }) {
  // Zero, a missing total or a text that is no number shows as empty, which lets the placeholder
  // appear; 12.5 shows as '12.50'. The patch below carries the text as typed, without this
  // rounding.
  const total = Number(receipt.total) > 0 ? toDecimal2(receipt.total) : ''
  if (readonly) return <FormRow name={name} isRequest value={total} />
  return (
    <AmountInputRow
      name={name}
      isRequest
      placeHolder="请输入"
      defaultValue={total}
      onChangeText={(text) => receiptInfoChange?.({ total: text })}
    />
  )
}
