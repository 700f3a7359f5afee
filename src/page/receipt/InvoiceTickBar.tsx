import type { Button } from '@/component/base/ButtonPair'
import { TickBar } from '@/component/list/TickBar'
import type { Ticks } from '@/component/list/useTicks'
import { passes } from '@/screen/forms'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

export type InvoiceButton = readonly [title: string, use: (chosen: ReceiptData[]) => void]

interface InvoiceTickBarProps {
  rows: readonly ReceiptData[]
  ticks: Ticks<ReceiptData>
  /** What can be done with chosen invoices. */
  main: InvoiceButton
  other?: InvoiceButton
}

/** Stands under every list of invoices from which some are chosen. What shows a tick is what is handed over. */
export function InvoiceTickBar({ rows, ticks, main, other }: InvoiceTickBarProps) {
  const chosen = rows.filter(ticks.isTicked)
  const hasAll = rows.length > 0 && chosen.length === rows.length
  const withChosen = ([title, use]: InvoiceButton): Button => [
    title,
    () => passes([[!chosen.length, '请选择发票']]) && use(chosen),
  ]
  return (
    <TickBar
      hasAll={hasAll}
      tickAll={() => ticks.set(hasAll ? [] : rows)}
      main={withChosen(main)}
      other={other && withChosen(other)}
    />
  )
}
