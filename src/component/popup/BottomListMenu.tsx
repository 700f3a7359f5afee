import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { MenuSheet } from './MenuSheet'
import type { MenuSheetHandle } from './MenuSheet'
import { popupRules } from './popupRules'

export interface BottomListMenuHandle<Row> {
  /** Shows one row for each record, with the text of its field `key`. Does nothing while the menu is in sight. */
  show(rows: readonly Row[], key: keyof Row & string): void
  hide(): void
  setData(rows: readonly Row[]): void
}

interface BottomListMenuProps<Row> {
  ref?: Ref<BottomListMenuHandle<Row>>
  selectProgress: (row: Row) => void
}

/** The usual menu: rows that slide up, with "取消" under them. */
export function BottomListMenu<Row extends object>({ ref, selectProgress }: BottomListMenuProps<Row>) {
  const sheet = useRef<MenuSheetHandle<Row>>(null)
  const [key, setKey] = useState<keyof Row & string>()
  useImperativeHandle(
    ref,
    () => ({
      show(rows, field) {
        if (sheet.current?.show(rows)) setKey(field)
      },
      hide: () => sheet.current?.hide(),
      setData: (rows) => sheet.current?.setRows(rows),
    }),
    [],
  )
  return (
    <MenuSheet
      ref={sheet}
      rules={popupRules.BottomListMenu}
      text={(row) => String((key && row[key]) ?? '')}
      choose={selectProgress}
      cancel
    />
  )
}
