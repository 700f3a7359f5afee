/*
 * Lets the user pick the day, property, seat or journey of an invoice through one shared set of
 * menus. A call on the handle first stores the asking invoice and then opens a menu; the answer
 * goes as a patch to the invoice stored last. The menus themselves know nothing of invoices, so a
 * later question simply takes over the target of the one before.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { DateWheelPicker } from '@/component/wheel/DateWheelPicker'
import { Constants } from '@/service/Constants/Constants'
import { isTicket } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'
import { AirSeatRankMenu, InvoicePropertyMenu, TrainSeatRankMenu } from './fieldMenus'
import { AirOtherInfoPopup, TrainOtherInfoPopup } from './OtherInfoPopup'
import type { OtherInfoPopupHandle } from './OtherInfoPopup'

/** An invoice that can be changed: also by an answer that comes when it stands elsewhere in its list. */
export interface ChangingReceipt {
  readonly receipt: Receipt
  change(patch: Partial<Receipt>): void
}

export interface InvoicePickersHandle {
  day(of: ChangingReceipt): void
  property(of: ChangingReceipt): void
  seat(of: ChangingReceipt): void
  /** From where to where. */
  journey(of: ChangingReceipt): void
}

const isTrain = ({ receipt }: ChangingReceipt) => receipt.type === Constants.Invoice_Type_TRAIN

/** The menus with which the rows of invoices are filled: one set for all the invoices of a page. */
export function InvoicePickers({ ref }: { ref: Ref<InvoicePickersHandle> }) {
  // The invoice the open menu works for. As a ref it is read when the answer comes, and storing it
  // causes no drawing.
  const asker = useRef<ChangingReceipt>(undefined)
  const day = useRef<PopupHandle>(null)
  const property = useRef<PopupHandle>(null)
  const trainSeat = useRef<PopupHandle>(null)
  const airSeat = useRef<PopupHandle>(null)
  const trainJourney = useRef<OtherInfoPopupHandle>(null)
  const airJourney = useRef<OtherInfoPopupHandle>(null)
  // Does nothing as long as no invoice has asked.
  const change = (patch: Partial<Receipt>) => asker.current?.change(patch)
  const takeSeat = (seatRank: string) => change({ seatRank })
  const takeJourney = (fromAddr: string, toAddr: string) => change({ fromAddr, toAddr })

  // Built once: it reads only refs, and reads them at the call, so the empty list leaves nothing
  // stale.
  useImperativeHandle(ref, () => {
    const ask = (of: ChangingReceipt, menu: PopupHandle | null) => {
      // Stored before the menu opens, or an answer could reach the invoice that asked earlier.
      asker.current = of
      menu?.show()
    }
    return {
      day: (of) => ask(of, day.current),
      property: (of) => ask(of, property.current),
      // Whatever isn't a train gets the air seats.
      seat: (of) => ask(of, isTrain(of) ? trainSeat.current : airSeat.current),
      journey(of) {
        asker.current = of
        // The dialog takes two strings, so a place not yet known goes in as an empty one.
        const { fromAddr = '', toAddr = '' } = of.receipt
        const dialog = isTrain(of) ? trainJourney.current : airJourney.current
        dialog?.show(fromAddr, toAddr)
      },
    }
  }, [])
  return (
    <>
      <DateWheelPicker ref={day} selectDate={(time) => change({ [dayField(asker.current?.receipt)]: time })} />
      <InvoicePropertyMenu ref={property} selectInvoiceProperty={({ value }) => change({ property: value })} />
      <TrainSeatRankMenu ref={trainSeat} selectTrainSeatRank={takeSeat} />
      <AirSeatRankMenu ref={airSeat} selectAirSeatRank={takeSeat} />
      <TrainOtherInfoPopup ref={trainJourney} trainOtherInfo={takeJourney} />
      <AirOtherInfoPopup ref={airJourney} airOtherInfo={takeJourney} />
    </>
  )
}

/**
 * Settled when the day is picked: for a ticket the patch is `{ useDate: time }`, for the rest `{
 * billingDate: time }`.
 */
const dayField = (receipt?: Receipt) => (isTicket(receipt?.type) ? 'useDate' : 'billingDate')
