import { useRef } from 'react'
import type { ReactNode } from 'react'
import { ImageViewer } from '@/attachment/ImageViewer'
import type { ImageViewerHandle } from '@/attachment/ImageViewer'
import { ButtonPair } from '@/component/base/ButtonPair'
import { Still } from '@/component/base/Still'
import { WizardStep } from '@/component/page/WizardPage'
import { useLatest } from '@/screen/useLatest'
import { Tool } from '@/service/Tool'
import { CopyInfoMenu, targetText } from './CopyInfoMenu'
import type { CopyInfoMenuHandle } from './CopyInfoMenu'
import { InvoiceDetailsCard } from './InvoiceDetailsCard'
import type { CardHead, DetailsEntry, EntryHandle, SavedFiles } from './InvoiceDetailsCard'

/** Where the second steps of the wizards differ. */
export interface DetailsKind<Entry extends DetailsEntry> {
  label: string
  /** The kind of approval: one of the `Progress_` values of `Constants`. */
  approval: string
  head(entry: Entry): CardHead
  /** The rows over the approval. */
  /** What only one document can have, `others` may hold already. */
  rows(screen: EntryHandle<Entry>, others: () => readonly Entry[]): ReactNode
  files?(entry: Entry): SavedFiles | undefined
  copy: {
    /** What is copied and what is not. */
    note: string
    button: string
    /** What other invoices take over; nothing when there is nothing to copy yet. */
    taken(entry: Entry): Partial<Entry> | undefined
    /** Said afterwards when something has stayed behind. */
    left?(entry: Entry): string | undefined
  }
}

interface InvoiceDetailsPageProps<Entry extends DetailsEntry> {
  kind: DetailsKind<Entry>
  entries: readonly Entry[]
  at: (key: number) => EntryHandle<Entry>
  preStep: () => void
  submit: () => void
}

/** The second step of the invoice wizards: what each document needs beside its invoices. */
export function InvoiceDetailsPage<Entry extends DetailsEntry>(page: InvoiceDetailsPageProps<Entry>) {
  const { kind, entries, at, preStep, submit } = page
  const { note, button, taken, left } = kind.copy
  const viewer = useRef<ImageViewerHandle>(null)
  const copies = useRef<CopyInfoMenuHandle>(null)
  const source = useRef(0)
  const latest = useLatest(entries)

  const chooseTargets = (key: number) => {
    source.current = key
    const targets = latest.current.map((entry, index) => ({
      key: entry.key,
      text: targetText(index, kind.head(entry)),
    }))
    copies.current?.show(targets.filter((target) => target.key !== key))
  }
  const copyInfo = (keys: number[]) => {
    const { state } = at(source.current)
    const given = taken(state)
    if (!given || !keys.length) return
    for (const key of keys) at(key).setState(given)
    const text = left?.(state)
    if (text) Tool.showToast(text)
  }
  const card = (entry: Entry, index: number) => {
    const { key } = entry
    const head = kind.head(entry)
    const { resource } = head
    const copies = entries.length > 1 && !!taken(entry)
    return (
      <InvoiceDetailsCard
        index={index}
        screen={at(key)}
        head={head}
        approval={kind.approval}
        saved={kind.files?.(entry)}
        showImage={() => {
          if (resource) viewer.current?.showViewer([{ response: resource }], 0)
        }}
        copy={copies ? { button, press: () => chooseTargets(key) } : undefined}
      >
        {kind.rows(at(key), () => latest.current.filter((other) => other.key !== key))}
      </InvoiceDetailsCard>
    )
  }
  return (
    <WizardStep bottom={<ButtonPair other={['上一步', preStep]} main={['提交审批', submit]} />}>
      {entries.map((entry, index) => (
        <Still key={entry.key} on={[entry, index, entries.length > 1]} draw={() => card(entry, index)} />
      ))}
      <ImageViewer ref={viewer} />
      <CopyInfoMenu ref={copies} note={note} button={button} copyInfo={copyInfo} />
    </WizardStep>
  )
}
