/*
 * Offers fixed choices on a wheel: property, invoice type and seats. Two layers do the work: the
 * inner one turns the wheel's position into a text, the outer one turns that text back into a name
 * with its value. Menus whose text is itself the value use the inner layer directly.
 */
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { WheelSheet } from '@/component/wheel/WheelSheet'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'

interface ChoiceWheelProps {
  ref?: Ref<PopupHandle>
  choices: readonly string[]
  /**
   * Gets the text and not its position; a position outside the list gives an empty string.
   */
  choose?: (text: string) => void
}

/** A few fixed texts on one wheel, which opens where it was left. */
const ChoiceWheel = ({ ref, choices, choose }: ChoiceWheelProps) => (
  <WheelSheet ref={ref} texts={() => [choices]} choose={([at = 0]) => choose?.(choices[at] ?? '')} />
)

/**
 * `name` is what the user reads, `value` what the invoice keeps.
 */
interface Choice {
  name: string
  value: string
}

/**
 * The names have to differ, because a choice is found again by its name: of two alike, only the
 * first could be picked.
 */
interface NamedWheelProps {
  ref?: Ref<PopupHandle>
  choices: readonly Choice[]
  choose?: (choice: Choice) => void
}

const NamedWheel = ({ ref, choices, choose }: NamedWheelProps) => (
  <ChoiceWheel
    ref={ref}
    choices={choices.map(({ name }) => name)}
    choose={(text) => {
      // Looks the text up among the names, so that picking '其他' hands on the whole choice with
      // `Invoice_Type_OTHER`. A text that matches no name is dropped without a call.
      const choice = choices.find(({ name }) => name === text)
      if (choice) choose?.(choice)
    }}
  />
)

/**
 * Built once on loading. The names come from the same function that `PropertyField` uses, so wheel
 * and row read alike.
 */
const properties = [Constants.Invoice_Property_IN, Constants.Invoice_Property_OUT].map((value) => ({
  name: StatusTool.getInvoicePayGain(value),
  value,
}))

interface InvoicePropertyMenuProps {
  ref?: Ref<PopupHandle>
  selectInvoiceProperty?: (property: Choice) => void
}

/** Whether an invoice belongs to money that goes out or comes in. */
export const InvoicePropertyMenu = ({ ref, selectInvoiceProperty }: InvoicePropertyMenuProps) => (
  <NamedWheel ref={ref} choices={properties} choose={selectInvoiceProperty} />
)

/**
 * The order here is the order on the wheel.
 */
const writeOffTypes = [
  { name: '增值税专用发票', value: Constants.Invoice_Type_DEDICATED },
  { name: '增值税普通发票', value: Constants.Invoice_Type_GENERAL },
  { name: '其他', value: Constants.Invoice_Type_OTHER },
]

interface WriteOffInvoiceTypeMenuProps {
  ref?: Ref<PopupHandle>
  selectInvoiceType?: (type: Choice) => void
}

/** The kinds of invoices that are typed into the write-off of a single one. */
export const WriteOffInvoiceTypeMenu = ({ ref, selectInvoiceType }: WriteOffInvoiceTypeMenuProps) => (
  <NamedWheel ref={ref} choices={writeOffTypes} choose={selectInvoiceType} />
)

/**
 * These texts are stored in `seatRank` as they stand and shown again unchanged. Rewording one
 * leaves the old wording in invoices already filled.
 */
const trainSeats = ['硬座', '硬卧', '软座', '软卧', '一等座', '二等座', '商务座', '无座']
const airSeats = ['经济舱', '头等舱', '商务舱']

export const TrainSeatRankMenu = (props: { ref?: Ref<PopupHandle>; selectTrainSeatRank?: (seat: string) => void }) => (
  <ChoiceWheel ref={props.ref} choices={trainSeats} choose={props.selectTrainSeatRank} />
)

export const AirSeatRankMenu = (props: { ref?: Ref<PopupHandle>; selectAirSeatRank?: (seat: string) => void }) => (
  <ChoiceWheel ref={props.ref} choices={airSeats} choose={props.selectAirSeatRank} />
)
