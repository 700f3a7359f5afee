/*
 * Provides small wheel menus for the property of an invoice and for train and air seats. They
 * share one wheel that works on plain texts and reports the chosen text, not its position. The
 * property menu turns that text back into a name and value pair before it reports.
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
   * Gets an empty text if the position has no choice. A wheel that reports no position counts as
   * standing on the first.
   */
  choose?: (text: string) => void
}

/** A few fixed texts on one wheel, which opens where it was left. */
const ChoiceWheel = ({ ref, choices, choose }: ChoiceWheelProps) => (
  <WheelSheet ref={ref} texts={() => [choices]} choose={([at = 0]) => choose?.(choices[at] ?? '')} />
)

/**
 * Built once on loading, in the order in which the wheel shows them.
 */
const properties = [Constants.Invoice_Property_IN, Constants.Invoice_Property_OUT].map((value) => ({
  name: StatusTool.getInvoicePayGain(value),
  value,
}))

interface InvoicePropertyMenuProps {
  ref?: Ref<PopupHandle>
  selectInvoiceProperty?: (property: (typeof properties)[number]) => void
}

/** Whether an invoice belongs to money that goes out or comes in. */
export const InvoicePropertyMenu = ({ ref, selectInvoiceProperty }: InvoicePropertyMenuProps) => (
  <ChoiceWheel
    ref={ref}
    choices={properties.map(({ name }) => name)}
    choose={(text) => {
      // Looks the pair up by its name, so the two names must differ. An empty text matches none,
      // and the callback is not called.
      const property = properties.find(({ name }) => name === text)
      if (property) selectInvoiceProperty?.(property)
    }}
  />
)

const trainSeats = ['硬座', '硬卧', '软座', '软卧', '一等座', '二等座', '商务座', '无座']
const airSeats = ['经济舱', '头等舱', '商务舱']

export const TrainSeatRankMenu = (props: { ref?: Ref<PopupHandle>; selectTrainSeatRank?: (seat: string) => void }) => (
  <ChoiceWheel ref={props.ref} choices={trainSeats} choose={props.selectTrainSeatRank} />
)

export const AirSeatRankMenu = (props: { ref?: Ref<PopupHandle>; selectAirSeatRank?: (seat: string) => void }) => (
  <ChoiceWheel ref={props.ref} choices={airSeats} choose={props.selectAirSeatRank} />
)
