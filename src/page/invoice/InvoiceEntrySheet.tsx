/*
 * Offers scanning and manual entry as two icons on a sheet and calls the matching callback. The
 * choice is made by position, index 0 for identifyInvoice and index 1 for manual, so the order of
 * the entries must not change alone.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { IconSheet } from '@/component/popup/IconSheet'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'

/**
 * Both callbacks are optional; choosing a way that has none calls nothing.
 */
interface InvoiceEntrySheetProps {
  ref?: Ref<PopupHandle>
  identifyInvoice?: () => void
  manual?: () => void
}

/** The two ways to a new invoice on account. */
export const InvoiceEntrySheet = ({ ref, identifyInvoice, manual }: InvoiceEntrySheetProps) => (
  <IconSheet
    ref={ref}
    rules={popupRules.InvoiceEntrySheet}
    entries={[
      { name: '智能录入发票', icon: <Picture name="invoice_scan" width={54} /> },
      { name: '手动录入发票', icon: <Picture name="invoice_manual" width={54} /> },
    ]}
    columns={2}
    space={44}
    nameSpace={15}
    cancelStyle={styles.cancel}
    choose={(index) => (index ? manual : identifyInvoice)?.()}
  />
)

const styles = StyleSheet.create({
  cancel: { backgroundColor: '#f5f6f9' },
})
