/*
 * Describes the seller and the buyer with one table of rows, drawn either as inputs or as text to
 * read, so that labels and order agree in both. The names of the fields are built from the party,
 * which lets the same code serve either side. Nothing is stored here: an edit leaves as a patch
 * with one field, for the parent to merge.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react'
import { FoldSection } from '@/component/fold/FoldSection'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { TextInputRow } from '@/component/row/TextInputRow'

type Party = 'seller' | 'buyer'
/**
 * Expands to eight names, such as `seller`, `sellerTin` and `buyerAccount`. The bare party is the
 * field for its name.
 */
type Field = `${Party}${'' | 'Tin' | 'Extra' | 'Account'}`
type PartyData = Partial<Record<Field, string>>

/** A one-line input as the forms of invoices use it. */
export type TextRow = ComponentType<
  Pick<
    ComponentProps<typeof TextInputRow>,
    'name' | 'placeHolder' | 'isRequest' | 'defaultValue' | 'onChangeText' | 'keyboardType' | 'maxNum' | 'words'
  >
>

const titles = { seller: '销售方', buyer: '购买方' }
/**
 * The order matters, because both components cut this list from the front: a count of 2 leaves the
 * name and the tax number. `satisfies` makes the compiler check that each built name is a real
 * `Field`.
 */
const rows = (party: Party) =>
  [
    { name: '名称', field: party, hint: `请输入${titles[party]}全称` },
    { name: '税号', field: `${party}Tin`, hint: `请输入请输入${titles[party]}税号`, maxNum: 30 },
    { name: '地址、电话', field: `${party}Extra`, hint: '地址与电话之间请用空格隔开', isLong: true },
    { name: '开户行及账号', field: `${party}Account`, hint: '开户行与账号之间请用空格隔开', isLong: true },
  ] satisfies { name: string; field: Field; hint: string; maxNum?: number; isLong?: boolean }[]

interface InvoicePartyProps {
  party: Party
  data: PartyData
  change: (patch: PartyData) => void
  /** How many rows are asked for, from the name on. */
  rows: number
  /**
   * Replaces the one-line input only; rows marked `isLong` use `TextAreaRow` regardless.
   */
  TextRow?: TextRow
}

/** The seller or the buyer on an invoice. */
export const InvoiceParty = ({ party, data, change, rows: count, TextRow: Line = TextInputRow }: InvoicePartyProps) => (
  <FoldSection title={titles[party]} expanded>
    {rows(party)
      .slice(0, count)
      .map(({ name, field, hint, maxNum, isLong }) => {
        const Row = isLong ? TextAreaRow : Line
        return (
          <Row
            key={field}
            name={name}
            maxNum={maxNum}
            placeHolder={hint}
            isRequest
            words={field === party}
            defaultValue={data[field]}
            onChangeText={(text) => change({ [field]: text })}
          />
        )
      })}
  </FoldSection>
)

interface PartyShownProps extends Pick<InvoicePartyProps, 'party' | 'data'> {
  /**
   * Left out, it shows all four rows, whereas `InvoiceParty` makes its caller decide.
   */
  rows?: number
  /**
   * The caller supplies the frame of the section, which has to render its `children` for the rows
   * to appear.
   */
  Panel: ComponentType<{ title: string; expanded: boolean; children: ReactNode }>
  isRequest?: boolean
}

/** The same to be read. */
export const PartyShown = ({ party, data, rows: count = 4, Panel, isRequest }: PartyShownProps) => (
  <Panel title={titles[party]} expanded>
    {rows(party)
      .slice(0, count)
      .map(({ name, field }) => (
        <FormFieldRow key={field} name={name} value={data[field]} isRequest={isRequest} />
      ))}
  </Panel>
)
