/*
 * Draws one invoice for correction, with rows chosen by its type. Changes go straight out through
 * the callbacks, and new values come back in as `data`. Below the rows stand the total in words, a
 * message and the buttons, each only where it applies. The same content is then shown bare or
 * inside a panel with a head, depending on `isInEditFrom`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { digitUppercase } from '@/service/money'
import type { ReceiptItem } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { InvoicePanel } from './InvoiceCardHeader'
import type { InvoiceFields } from './invoiceFields'
import * as forms from './invoiceForms'

/**
 * `receipt` and `readonly` are left out because the form works them out from `data` and
 * `editEnable`; the other fields pass through to the rows untouched.
 */
interface InvoiceTypeFormProps extends Omit<InvoiceFields, 'receipt' | 'readonly'> {
  /** Its place in the list, from 0. */
  index: number
  /**
   * Without a `readonly` of its own the invoice counts as open to change.
   */
  data: ReceiptItem
  /** The only invoice of a page: it has no head, and can't be removed. */
  isInEditFrom?: boolean
  /**
   * False locks the rows even when `data` isn't readonly. The buttons below them stay usable.
   */
  editEnable?: boolean
  /**
   * This and `combineFunc` go only to the panel, so they have no effect with `isInEditFrom`.
   */
  showImage?: () => void
  combineFunc?: (ticked: boolean) => void
  /** Opens what doesn't fit on the card. */
  otherInfo?: () => void
  /**
   * Taken out under the name `remove`, as `delete` is a reserved word and can't name a variable.
   */
  delete?: () => void
}

const { Invoice_Type_TRAIN, Invoice_Type_AIR, Invoice_Type_DEDICATED, Invoice_Type_GENERAL } = Constants

/** The other types look like `OTHER`. */
const members = new Map<string, (form: InvoiceFields) => ReactNode>([
  [Invoice_Type_DEDICATED, forms.DedicatedInvoiceForm],
  [Invoice_Type_GENERAL, forms.GeneralInvoiceForm],
  [Constants.Invoice_Type_ROLL, forms.RollInvoiceForm],
  [Constants.Invoice_Type_TAXI, forms.TaxiInvoiceForm],
  [Invoice_Type_TRAIN, forms.TrainInvoiceForm],
  [Invoice_Type_AIR, forms.AirInvoiceForm],
  [Constants.Invoice_Type_QUOTA, forms.QuotaInvoiceForm],
  [Constants.Invoice_Type_PRINTED, forms.PrintedInvoiceForm],
])

/** One invoice with the rows of its type, to be corrected. It keeps nothing itself. */
export function InvoiceTypeForm({
  index,
  data: { receipt, resource, readonly = false },
  isInEditFrom = false,
  editEnable = true,
  showImage,
  combineFunc,
  otherInfo,
  delete: remove,
  ...fields
}: InvoiceTypeFormProps) {
  const { type, total, msg, authenticity, combine, check } = receipt
  // A type without an entry in the map still gets rows, those of `OTHER`.
  const Rows = members.get(type) ?? forms.OtherInvoiceForm
  // For a train or air ticket both the message and the authenticity are held back.
  const isJourney = type === Invoice_Type_TRAIN || type === Invoice_Type_AIR
  // Four types have more to fill in than the card shows. For any other type the button is missing,
  // and with `isInEditFrom` the whole button row goes with it.
  const hasOtherInfo = isJourney || type === Invoice_Type_DEDICATED || type === Invoice_Type_GENERAL
  // The total in words needs a number other than zero: '12.50' shows it, while '0.00', an empty
  // text or one that is no number leaves it out.
  const content = (
    <>
      <Rows {...fields} receipt={receipt} readonly={readonly || !editEnable} />
      {!!Number(total) && <Text style={styles.capitals}>{digitUppercase(total)}</Text>}
      {!isJourney && !Tool.isEmptyString(msg) && <Text style={styles.message}>{msg}</Text>}
      {(hasOtherInfo || !isInEditFrom) && (
        <View style={styles.buttons}>
          {!isInEditFrom && (
            <TextButton title="移除发票" onPress={() => remove?.()} bgStyle={styles.button} textStyle={styles.remove} />
          )}
          {hasOtherInfo && (
            <TextButton
              title="其他信息"
              onPress={() => otherInfo?.()}
              bgStyle={[styles.button, styles.outlined]}
              textStyle={styles.other}
            />
          )}
        </View>
      )}
    </>
  )
  // Returns before the panel, so place, type name, amount and image aren't shown here.
  if (isInEditFrom) return <View style={styles.form}>{content}</View>
  return (
    <InvoicePanel
      index={index}
      billName={StatusTool.getInvoiceType(type)}
      amount={total}
      path={resource?.resource}
      showImage={showImage}
      authenticity={isJourney ? null : authenticity}
      combine={combine}
      check={check}
      combineFunc={combineFunc}
    >
      {content}
    </InvoicePanel>
  )
}

/**
 * `flex: 1` on the buttons lets a single one fill the row and two share it equally.
 */
const styles = StyleSheet.create({
  form: { backgroundColor: 'white' },
  capitals: {
    paddingVertical: 8,
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'right',
    color: Color.themeColor,
  },
  message: { padding: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: Color.red },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 15, height: 50, paddingHorizontal: 15 },
  button: { flex: 1, height: 34, borderRadius: 5 },
  outlined: { borderWidth: 1, borderColor: Color.themeColor },
  remove: { ...bold, fontSize: 14, color: Color.red },
  other: { ...bold, fontSize: 14, color: Color.themeColor },
})
