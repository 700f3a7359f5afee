import { useRef } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { Tool } from '@/service/Tool'
import { DateWheelPicker } from './DateWheelPicker'

interface DayRowProps {
  name: string
  day: number | null
  choose: (day: number) => void
}

/** A day that the form needs, and the wheels with which it is chosen. */
export function DayRow({ name, day, choose }: DayRowProps) {
  const wheels = useRef<PopupHandle>(null)
  return (
    <>
      <FormRow
        name={name}
        isRequest
        isArrow
        value={Tool.getDate(day, 'yyyy-MM-dd')}
        edit={() => wheels.current?.show()}
      />
      <DateWheelPicker ref={wheels} selectDate={choose} />
    </>
  )
}
