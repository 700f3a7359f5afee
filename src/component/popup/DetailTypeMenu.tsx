/*
 * Offers the kinds of detail that go with one kind of approval process, as rows of a `MenuSheet`.
 * The `type` prop selects one of the fixed lists when `show` is called, and the holder receives
 * the picked entry whole, with its name and value.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { Constants } from '@/service/Constants/Constants'
import { MenuSheet } from './MenuSheet'
import type { MenuSheetHandle } from './MenuSheet'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'

const trip = { name: '差旅订单', value: Constants.Pay_Detail_Type_Trip } as const
const mall = { name: '商城订单', value: Constants.Pay_Detail_Type_Mall } as const
const diary = { name: '费用', value: Constants.Pay_Detail_Type_Feed } as const
const none = { name: '无明细', value: Constants.Pay_Detail_Type_None } as const

export type DetailType = typeof trip | typeof mall | typeof diary | typeof none

/**
 * The type promises a list for any string, but other kinds of process give undefined here; `show`
 * turns that into an empty list.
 */
const typesOf: Record<string, DetailType[]> = {
  [Constants.Progress_EXPENSE]: [trip, diary, none],
  [Constants.Progress_Business_Pay]: [mall, diary, none],
}

interface DetailTypeMenuProps {
  ref?: Ref<PopupHandle>
  /** The form's kind of approval process. */
  type: string
  selectDetailFlag: (type: DetailType) => void
}

/** Picks what the amount of a document is made of. */
export function DetailTypeMenu({ ref, type, selectDetailFlag }: DetailTypeMenuProps) {
  const sheet = useRef<MenuSheetHandle<DetailType>>(null)
  // Has to be rebuilt with `type`, or `show` would go on offering the rows of the earlier kind.
  useImperativeHandle(
    ref,
    () => ({ show: () => sheet.current?.show(typesOf[type] ?? []), hide: () => sheet.current?.hide() }),
    [type],
  )
  return <MenuSheet ref={sheet} rules={popupRules.DetailTypeMenu} text={({ name }) => name} choose={selectDetailFlag} />
}
