/*
 * Fills an `IconSheet` with three or four ways to enter an invoice, each bound to a callback of
 * the holder or, for the history, to a screen. The kind given to `show` is kept in state and
 * decides the name and the target of the history entry. The sheet answers with an index, which is
 * looked up in the same list that it was drawn from.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import type { Navigation } from '@/screen/navigation'
import { IconSheet } from './IconSheet'
import { popupRules } from './popupRules'
import { usePopup } from './usePopup'

export interface InvoiceEntrySelectorHandle {
  /** 0 for expense claims, anything else for write-offs. */
  show(kind?: number): void
  hide(): void
}

interface InvoiceEntrySelectorProps {
  ref?: Ref<InvoiceEntrySelectorHandle>
  /**
   * A way without a callback still has its entry; pressing that only closes the sheet. The same
   * goes for the next two.
   */
  identifyInvoice?: () => void
  manual?: () => void
  selectHasInvoice?: () => void
  navigation?: Pick<Navigation, 'navigate'>
  /** Leaves out the way to the earlier documents. */
  noList?: boolean
}

/** The ways to enter an invoice. */
export function InvoiceEntrySelector({ ref, navigation, noList, ...ways }: InvoiceEntrySelectorProps) {
  const [forExpense, setForExpense] = useState(true)
  // Only an exact 0 stands for expense claims; undefined counts as write-offs.
  const { popup } = usePopup(ref, (kind) => setForExpense(kind === 0))
  const entries = [
    { name: '智能录入发票', icon: 'invoice_scan', open: ways.identifyInvoice },
    { name: '手动录入发票', icon: 'invoice_manual', open: ways.manual },
    { name: '选择已有发票', icon: 'invoice_held', open: ways.selectHasInvoice },
    {
      name: forExpense ? '查看历史报销' : '查看历史核销',
      icon: 'invoice_history',
      open: () => navigation?.navigate(forExpense ? 'ExpenseList' : 'WriteOffList'),
    },
  ] as const
  // Relies on the history entry being last: the cut drops index 3 and leaves the other positions
  // as they are. The columns go from 4 to 3 with it, so the entries still fill one row.
  const offered = noList ? entries.slice(0, 3) : entries
  return (
    <IconSheet
      ref={popup}
      rules={popupRules.InvoiceEntrySelector}
      entries={offered.map(({ name, icon }) => ({ name, icon: <Picture name={icon} width={54} /> }))}
      columns={offered.length}
      space={44}
      nameSpace={15}
      cancelStyle={styles.cancel}
      choose={(index) => offered[index]?.open?.()}
    />
  )
}

const styles = StyleSheet.create({
  cancel: { backgroundColor: '#f5f6f9' },
})
