import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { WheelSheet } from './WheelSheet'
import type { WheelSheetHandle } from './WheelSheet'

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
  const sheet = useRef<WheelSheetHandle>(null)
  const [rows, setRows] = useState<readonly Row[]>([])
  useImperativeHandle(
    ref,
    () => ({
      show(given) {
        setRows(given)
        sheet.current?.show()
      },
      hide: () => sheet.current?.hide(),
    }),
    [],
  )
  return (
    <WheelSheet
      ref={sheet}
      texts={() => [rows.map(text)]}
      choose={([at = 0]) => {
        const row = rows[at]
        if (row !== undefined) choose?.(row)
      }}
    />
  )
}
