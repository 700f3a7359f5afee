/*
 * Lays out one card for each entry of the wizard and lets the user copy the details of one invoice
 * to others. The entries live in the shared screen, and at gives the handle on one of them by its
 * key. Copying takes two steps: a card's button notes the source and opens the menu, and the
 * menu's answer then writes to the chosen entries.
 */
import { useRef } from 'react'
import { ImageViewer } from '@/attachment/ImageViewer'
import type { ImageViewerHandle } from '@/attachment/ImageViewer'
import { ButtonPair } from '@/component/base/ButtonPair'
import { WizardStep } from '@/component/page/WizardPage'
import type { Screen } from '@/screen/useScreen'
import type { AccountingEntry } from './accounting'
import { CopyInfoMenu, targetText } from './CopyInfoMenu'
import type { CopyInfoMenuHandle } from './CopyInfoMenu'
import { copyButton, InvoiceAccountingCard } from './InvoiceAccountingCard'
import type { AccountingHandle, SavedFiles } from './InvoiceAccountingCard'

interface InvoiceAccountingPageProps {
  screen: Screen<{ entries: AccountingEntry[] }>
  at: (key: number) => AccountingHandle
  saved?: SavedFiles
  preStep: () => void
  submit: () => void
}

/** The second step of a booking: project, approval, remark and files of each invoice. */
export function InvoiceAccountingPage({ screen, at, saved, preStep, submit }: InvoiceAccountingPageProps) {
  const { entries } = screen.state
  const viewer = useRef<ImageViewerHandle>(null)
  const copies = useRef<CopyInfoMenuHandle>(null)
  // Key of the invoice that is copied from. A ref is enough, since nothing drawn depends on it,
  // and chooseTargets sets it before the menu opens.
  const source = useRef(0)

  const chooseTargets = (key: number) => {
    source.current = key
    // The texts are made before the source is filtered out, so they keep the positions of the full
    // list: with the second of three invoices as source, the targets carry index 0 and 2.
    const targets = screen.state.entries.map((entry, index) => ({
      key: entry.key,
      text: targetText(index, entry.receipt),
    }))
    copies.current?.show(targets.filter((target) => target.key !== key))
  }
  const copyInfo = (keys: number[]) => {
    // Reads the source when the menu answers. Receipt, resource and files are left out, as they
    // belong to the one invoice.
    const { progress, auditors, copy, withProject, project, remark } = at(source.current).state
    for (const key of keys) at(key).setState({ progress, auditors, copy, withProject, project, remark })
  }
  return (
    <WizardStep bottom={<ButtonPair other={['上一步', preStep]} main={['提交审批', submit]} />}>
      {entries.map(({ key, resource }, index) => (
        <InvoiceAccountingCard
          key={key}
          index={index}
          screen={at(key)}
          saved={saved}
          showImage={() => resource && viewer.current?.showViewer([{ response: resource }], 0)}
          copyInfo={entries.length > 1 ? () => chooseTargets(key) : undefined}
        />
      ))}
      <ImageViewer ref={viewer} />
      <CopyInfoMenu
        ref={copies}
        note="除附件外，当前发票的所有报销明细会被复制给选中的发票。"
        button={copyButton}
        copyInfo={copyInfo}
      />
    </WizardStep>
  )
}
