import { useState } from 'react'
import type { Ref } from 'react'
import { usePopup } from '@/component/popup/usePopup'
import { WheelSheet } from './WheelSheet'

export interface RecordWheelHandle<Row> {
  show(rows: readonly Row[]): void
  hide(): void
}

interface RecordWheelProps<Row> {
  ref?: Ref<RecordWheelHandle<Row>>
  text(row: Row): string
  choose?: (row: Row) => void
}

/** One wheel with the records that `show` is given. It opens where it was left and hands back the record itself. */
export function RecordWheel<Row>({ ref, text, choose }: RecordWheelProps<Row>) {
  const [rows, setRows] = useState<readonly Row[]>([])
  const { popup } = usePopup(ref, setRows)
  return (
    <WheelSheet
      ref={popup}
      texts={() => [rows.map(text)]}
      choose={([at = 0]) => {
        const row = rows[at]
        if (row !== undefined) choose?.(row)
      }}
    />
  )
}
