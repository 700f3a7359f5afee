/*
 * Offers the kinds of detail a bill can have in a menu sheet and reports the chosen one. The
 * parent opens and closes it through its ref, and the choice goes straight to the callback.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { MenuSheet } from '@/component/popup/MenuSheet'
import type { MenuSheetHandle } from '@/component/popup/MenuSheet'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { billingDetailFlags } from '@/service/status/billing'
import type { DetailFlag } from '@/service/status/billing'

interface BillingDetailMenuProps {
  ref?: Ref<PopupHandle>
  selectDetailFlag: (flag: DetailFlag) => void
}

/** Picks the kind of detail that a bill has. */
export function BillingDetailMenu({ ref, selectDetailFlag }: BillingDetailMenuProps) {
  const sheet = useRef<MenuSheetHandle<DetailFlag>>(null)
  // Wraps the sheet's handle, so the parent can call show without knowing the list of flags.
  useImperativeHandle(ref, () => ({
    show: () => void sheet.current?.show(billingDetailFlags),
    hide: () => sheet.current?.hide(),
  }))
  return <MenuSheet ref={sheet} rules={popupRules.DetailTypeMenu} text={({ name }) => name} choose={selectDetailFlag} />
}
