/*
 * Shows the goods of an invoice from one table of rows, either as inputs or as plain text. The
 * inputs keep no lines themselves: every edit goes to the owner as a function that makes new lines
 * from the present ones. A line is known by its position, which also gives its title. Adding or
 * removing waits for the end of editing and then guards against presses.
 */
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { KeyboardTypeOptions } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { TextButton } from '@/component/base/TextButton'
import { FoldSection } from '@/component/fold/FoldSection'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { guardPresses } from '@/platform/pressGuard'
import { Color } from '@/service/Color'
import { newProduct } from '@/service/invoiceTemplates'
import type { InvoiceProduct } from '@/service/receiptItem'
import type { TextRow } from './InvoiceParty'

/**
 * What a user can fill in. A key added to the product is allowed here, but stays out of sight
 * until `rows` names it.
 */
type Field = Exclude<keyof InvoiceProduct, 'id' | 'deleted'>

/**
 * The order here is the order on the screen, for inputs and for reading alike. Hint and keyboard
 * serve the inputs only.
 */
const rows: readonly (readonly [name: string, field: Field, hint: string, keyboard?: KeyboardTypeOptions])[] = [
  ['货物或应税劳务名称', 'name', '如“服务费”或“圆珠笔”'],
  ['规格型号', 'spec', '如“5#”或“2-2255”'],
  ['单位', 'unit', '如“吨”'],
  ['数量', 'quantity', '请输入数量', 'decimal-pad'],
  ['单价(元）', 'price', '请输入单价', 'numeric'],
  // Discounts are lines with a minus, which the number pads lack.
  ['金额（元）', 'totalPrice', '请输入', 'default'],
  ['税率（%）', 'taxRate', '请输入', 'numeric'],
  ['税额', 'taxPrice', '请输入', 'numeric'],
]
/**
 * These get the amount input even when the form brings its own `TextRow`; quantity and tax rate
 * don't.
 */
const amounts: readonly Field[] = ['price', 'totalPrice', 'taxPrice']
const words: readonly Field[] = ['name', 'spec', 'unit']
/**
 * Only marks the rows as required; an empty one is not held back here. The version for reading
 * ignores this and takes its own `marked`.
 */
const required: readonly Field[] = ['name', 'totalPrice']

interface GoodsLinesProps {
  items: readonly InvoiceProduct[]
  /** The one-line input of the form. */
  TextRow?: TextRow
  /**
   * Takes a function instead of finished lines, so that an owner who applies it to its latest
   * lines loses no edit made just before.
   */
  change: (make: (now: readonly InvoiceProduct[]) => InvoiceProduct[]) => void
}

/** The goods on an invoice, each line with its inputs. The last line stays. */
export function GoodsLines({ items, change, TextRow = TextInputRow }: GoodsLinesProps) {
  // Copies the line being typed in and leaves the other objects as they are. The text is stored as
  // typed, without being turned into a number.
  const set = (at: number, field: Field) => (text: string) =>
    change((now) => now.map((line, index) => (index === at ? { ...line, [field]: text } : line)))
  // Under the finger stands another button then.
  const changeLines = (make: Parameters<typeof change>[0]) =>
    afterEditing(() => {
      // With two lines both offer removal, but only the second offers a new line. Once one is
      // gone, the line left has just the button for adding, which then fills the whole width.
      change(make)
      guardPresses()
    })
  return items.map((line, index) => (
    <FoldSection key={index} title={`商品${index + 1}`} expanded>
      {rows.map(([name, field, placeHolder, keyboardType]) => {
        const Row = amounts.includes(field) ? AmountInputRow : TextRow
        return (
          <Row
            key={field}
            name={name}
            placeHolder={placeHolder}
            keyboardType={keyboardType}
            isRequest={required.includes(field)}
            words={words.includes(field)}
            defaultValue={line[field]}
            onChangeText={set(index, field)}
          />
        )
      })}
      <View style={styles.buttons}>
        {items.length > 1 && (
          <TextButton
            title="移除商品"
            onPress={changeLines((now) => now.filter((_, at) => at !== index))}
            bgStyle={styles.button}
            textStyle={styles.remove}
          />
        )}
        {index === items.length - 1 && (
          <TextButton
            title="新增商品"
            onPress={changeLines((now) => [...now, newProduct()])}
            bgStyle={[styles.button, styles.outlined]}
            textStyle={styles.add}
          />
        )}
      </View>
    </FoldSection>
  ))
}

interface GoodsShownProps {
  items?: readonly InvoiceProduct[]
  Panel: ComponentType<{ title: string; expanded: boolean; children: ReactNode }>
  /**
   * Gives the text for each field, so the caller decides on formats and on what stands for a
   * missing value.
   */
  show: (line: InvoiceProduct, field: Field) => string | number | null | undefined
  /** Names that differ from those of the inputs. */
  names?: Partial<Record<Field, string>>
  /**
   * The fields whose rows carry the mark for required; without it no row does.
   */
  marked?: readonly Field[]
}

/** The same to be read. */
export const GoodsShown = ({ items = [], Panel, show, names = {}, marked = [] }: GoodsShownProps) =>
  items.map((line, index) => (
    <Panel key={index} title={`商品${index + 1}`} expanded>
      {rows.map(([name, field]) => (
        <FormFieldRow
          key={field}
          name={names[field] ?? name}
          value={show(line, field)}
          isRequest={marked.includes(field)}
        />
      ))}
    </Panel>
  ))

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 15, padding: 15, backgroundColor: 'white' },
  button: { flex: 1, height: 38, borderRadius: 5, borderWidth: 1, borderColor: '#dfe2e9' },
  outlined: { borderColor: Color.themeColor },
  remove: { fontSize: 15, color: Color.grayText },
  add: { fontSize: 15, color: Color.themeColor },
})
