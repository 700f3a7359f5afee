/*
 * Turns the row descriptions that `faceOf` gives for an invoice type into form rows. The invoice
 * is not kept here: it comes in as `data`, and each edit leaves as a patch through `change`, which
 * the parent has to merge. Day and seat rows open popups that are mounted once below the rows, and
 * the other rows are inputs, or plain text when nothing may be edited.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { DateWheelPicker } from '@/component/wheel/DateWheelPicker'
import { AirSeatRankMenu, TrainSeatRankMenu } from '@/page/invoice/wizard/fieldMenus'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { digitUppercase, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { faceOf } from './invoiceFaces'
import type { FaceRow } from './invoiceFaces'

/** Fields that hold the names of people and places. */
const words: readonly (keyof ReceiptData)[] = ['fromAddr', 'toAddr', 'person']

interface InvoiceFaceFormProps {
  data: ReceiptData
  editEnable?: boolean
  change: (patch: Partial<ReceiptData>) => void
}

/** What is printed on the face of an invoice of any type. */
export function InvoiceFaceForm({ data, editEnable = true, change }: InvoiceFaceFormProps) {
  // One picker serves the day rows and one menu the seat rows, so the field that is written does
  // not depend on which row was tapped.
  const day = useRef<PopupHandle>(null)
  const seat = useRef<PopupHandle>(null)
  // Either flag locks the form, so `editEnable` cannot open an invoice that is itself read-only.
  // The result also decides between the `read` and `typed` sets of rows.
  const readonly = data.readonly || !editEnable
  const isAir = data.type === Constants.Invoice_Type_AIR
  const takeSeat = (seatRank: string) => change({ seatRank })
  // `useDate` follows only if the invoice already has one, and then both fields get the picked
  // day. Otherwise the patch holds `billDate` alone, since spreading undefined adds nothing.
  const takeDay = (billDate: number) => change({ billDate, ...(data.useDate && { useDate: billDate }) })

  const draw = (row: FaceRow) => {
    const { name, kind } = row
    const mark = { name, isRequest: !row.optional }
    if (kind === 'day' || kind === 'seat') {
      const value = kind === 'seat' ? data.seatRank : Tool.getDate(row.dayOf(data), 'yyyy-MM-dd')
      const menu = kind === 'seat' ? seat : day
      // When locked this is `false`, and spreading `false` adds no props, so the row gets neither
      // an arrow nor a handler.
      const pick = !readonly && { isArrow: true, edit: () => menu.current?.show() }
      return <FormRow key={name} {...mark} value={value} {...pick} />
    }
    const value = kind === 'text' ? data[row.field] : positive(data[row.field])
    if (readonly) return <FormRow key={name} {...mark} value={kind === 'text' ? value : toDecimal2(value)} />
    const input = {
      ...mark,
      placeHolder: row.hint,
      defaultValue: value,
      // The text is stored as the input gives it, so an edited amount is a string while a loaded
      // one may be a number. `positive` copes with both through `Number`.
      onChangeText: (text: string) => change({ [row.field]: text }),
    }
    return kind === 'text' ? (
      <TextInputRow key={name} {...input} words={words.includes(row.field)} maxNum={row.longest} />
    ) : (
      <AmountInputRow key={name} {...input} />
    )
  }
  return (
    <>
      {faceOf(data.type)[readonly ? 'read' : 'typed'].map(draw)}
      {isAir && !!positive(data.total) && <Text style={styles.capitals}>{digitUppercase(data.total)}</Text>}
      <DateWheelPicker ref={day} selectDate={takeDay} />
      {isAir ? (
        <AirSeatRankMenu ref={seat} selectAirSeatRank={takeSeat} />
      ) : (
        <TrainSeatRankMenu ref={seat} selectTrainSeatRank={takeSeat} />
      )}
    </>
  )
}

/**
 * Gives the amount back unchanged if it is above zero, otherwise a blank: '12.50' stays '12.50',
 * while 0, undefined and text that is no number become ''.
 */
const positive = (amount: ReceiptData['total']) => (Number(amount) > 0 ? amount : '')

const styles = StyleSheet.create({
  capitals: {
    paddingVertical: 8,
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'right',
    color: Color.themeColor,
    backgroundColor: 'white',
  },
})
