/*
 * Draws the first step of the invoice wizards: a list of cards that are corrected in place, and a
 * check of all of them before the second step. The entries live in the state of the `screen` that
 * is passed in; a card writes to its own entry through `at(key)`, while the page replaces the
 * whole list through `put`. The `InvoiceListKind` decides what may be added, changed or ticked.
 * All cards share one set of pickers and one image viewer, opened through refs. A recognised photo
 * replaces the list, whereas an invoice typed in by hand is appended to it.
 */
import { useRef } from 'react'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImageViewer } from '@/attachment/ImageViewer'
import type { ImageViewerHandle } from '@/attachment/ImageViewer'
import { ButtonPair } from '@/component/base/ButtonPair'
import { bold } from '@/component/base/fonts'
import { Still } from '@/component/base/Still'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { TickAll } from '@/component/list/TickAll'
import { WizardStep } from '@/component/page/WizardPage'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoiceTypeMenu } from '@/component/wheel/InvoiceTypeMenu'
import { systemAlert } from '@/platform/systemAlert'
import { confirm, passes } from '@/screen/forms'
import type { RecordScreen } from '@/screen/recordScreens'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { checkReceiptInfo } from '@/service/receiptCheck'
import { isTicket, startOf } from '@/service/receiptItem'
import type { ReceiptItem } from '@/service/receiptItem'
import { moreInfoOf } from '../goods/moreInfo'
import { InvoicePhoto } from '../photo/InvoicePhoto'
import { readReceipts } from '../photo/recognition'
import { IdentifyAgainPopup } from './IdentifyAgainPopup'
import type { InvoiceEntry } from './invoiceEntry'
import { InvoicePickers } from './InvoicePickers'
import type { ChangingReceipt, InvoicePickersHandle } from './InvoicePickers'
import { InvoiceTypeForm } from './InvoiceTypeForm'

/** Where the first steps of the wizards differ. */
export interface InvoiceListKind {
  /** Invoices come in by photo and by hand, and go again. Otherwise the page corrects the one that it was given. */
  collects: boolean
  mayChange(item: ReceiptItem): boolean
  /** Also what doesn't fit on the card can be changed. Without it that goes by `mayChange`. */
  mayComplete?(item: ReceiptItem): boolean
  /** Offers to tick all invoices at once. */
  merges?: boolean
  /** Stands for a place that an invoice doesn't name. */
  unknownPlace: string
  /** Starts an invoice of that type that is typed in. */
  byHand?(type: string): ReceiptItem
}

/** The first step of a new booking and of new write-offs. */
export const collecting: InvoiceListKind = {
  collects: true,
  // An invoice without the `readonly` mark counts as one that may be changed.
  mayChange: ({ readonly }) => !readonly,
  unknownPlace: '',
  // It says nothing about its source and its lines.
  byHand: (type) => ({
    receipt: {
      flagData: null,
      archived: false,
      code: '',
      number: '',
      checkCode: '',
      billingDate: null,
      amount: null,
      buyer: '',
      buyerTin: '',
      seller: '',
      sellerTin: '',
      taxAmount: '',
      remark: '',
      ...startOf(type),
    },
    resource: null,
  }),
}

interface InvoiceListPageProps {
  kind: InvoiceListKind
  screen: Screen<{ entries: InvoiceEntry[] }>
  at: (key: number) => RecordScreen<InvoiceEntry>
  /** What the wizard makes of an invoice that comes in. */
  start: (item: ReceiptItem) => InvoiceEntry
  /** Hears of an invoice that the user has removed. */
  removed?: (entry: InvoiceEntry) => void
  /** All invoices have passed their check. */
  nextStep: () => void
}

const recognitionErrors = { none: '未识别到发票信息', failed: '未能识别成功，请重试', fault: Constants.No_net }
/** Time for a pop-up to close before the next one opens. */
const closing = 500

interface EntryCardProps extends Pick<InvoiceListPageProps, 'kind' | 'screen' | 'at'> {
  entry: InvoiceEntry
  index: number
  pickers: RefObject<InvoicePickersHandle | null>
  showImage: (resource: NonNullable<InvoiceEntry['resource']>) => void
  remove: () => void
}

/** One invoice, as far as the step lets the user correct it. */
function EntryCard({ kind, screen, at, entry, index, pickers, showImage, remove }: EntryCardProps) {
  const { key, resource } = entry
  const mayChange = kind.mayChange(entry)
  // `??` falls back to `mayChange` only when the kind has no `mayComplete`. A plain `false` from
  // it stands, even where `mayChange` is true.
  const mayComplete = kind.mayComplete?.(entry) ?? mayChange
  // What the pickers get in place of a copy of the receipt: they read and write the entry through
  // it, so one set of pickers can serve every card.
  const receipt: ChangingReceipt = {
    // A getter, so that the receipt is looked up at the time of use. A plain value would stay as
    // it was when the card was drawn.
    get receipt() {
      return at(key).state.receipt
    },
    // The patch is laid over the current receipt because `receipt` is set as a whole: passing on a
    // patch with only `amount` would lose all the other fields.
    change: (patch) => at(key).setState({ receipt: { ...at(key).state.receipt, ...patch } }),
  }
  // The journey for reading only. With 暂无 as `unknownPlace`, a ticket without `toAddr` shows
  // 终点：暂无; with an empty `unknownPlace` nothing follows the colon.
  const showJourney = () => {
    const { fromAddr, toAddr } = entry.receipt
    const places = `起点：${fromAddr || kind.unknownPlace}\n终点：${toAddr || kind.unknownPlace}`
    systemAlert('其他信息', places, [{ text: '确定' }])
  }
  const changeJourney = () => pickers.current?.journey(receipt)
  // Without the right to complete the invoice, the page gets no `getMoreInfo`, so nothing can come
  // back from it. Otherwise `receipt.change` takes the returned record and lays it over the
  // receipt.
  const showMore = () => {
    const moreInfo = moreInfoOf(receipt.receipt)
    if (!mayComplete) screen.navigation.navigate('MoreInfoWithReceipt', { moreInfo })
    else screen.navigation.navigate('MoreInfo', { moreInfo, getMoreInfo: receipt.change })
  }
  // Chooses what the row for other information opens: for a ticket the journey, as a picker or as
  // an alert depending on `mayComplete`, and for the other types the page with more information.
  const isJourney = isTicket(entry.receipt.type)
  return (
    <InvoiceTypeForm
      index={index}
      data={entry}
      isInEditFrom={!kind.collects}
      editEnable={mayChange}
      showImage={() => {
        // An invoice that was typed in starts with `resource: null`, so there is no picture to
        // open.
        if (resource) showImage(resource)
      }}
      receiptInfoChange={receipt.change}
      billDateChange={() => pickers.current?.day(receipt)}
      propertyChange={() => pickers.current?.property(receipt)}
      seatRankChange={() => pickers.current?.seat(receipt)}
      otherInfo={isJourney ? (mayComplete ? changeJourney : showJourney) : showMore}
      combineFunc={(check) => receipt.change({ check })}
      delete={remove}
    />
  )
}

/** The first step of the invoice wizards: gathers the invoices and has each one corrected. */
export function InvoiceListPage({ kind, screen, at, start, removed, nextStep }: InvoiceListPageProps) {
  const { entries } = screen.state
  const pickers = useRef<InvoicePickersHandle>(null)
  const viewer = useRef<ImageViewerHandle>(null)
  // The warning comes before the photo pop-up: its button opens `photo` through `screen.later`,
  // 500 ms afterwards, so that the two don't overlap.
  const again = useRef<PopupHandle>(null)
  const photo = useRef<PopupHandle>(null)
  const types = useRef<PopupHandle>(null)

  const put = (entries: InvoiceEntry[]) => screen.setState({ entries })
  // The list is read from `screen.state` once the user has confirmed, not from the `entries` of
  // the drawing, so changes made in the meantime are kept. `removed` is told after the list has
  // been set.
  const remove = (gone: InvoiceEntry) =>
    confirm('确定删除该发票吗', () => {
      put(screen.state.entries.filter(({ key }) => key !== gone.key))
      removed?.(gone)
    })
  const next = () => {
    const { entries } = screen.state
    // Each check becomes a pair of "has failed" and its message, hence the negated `valid`. While
    // collecting, the message names the place counted from 1, so a fault at index 2 begins with
    // 第3张票据中; when a single invoice is corrected, the bare message is enough.
    const checks = entries.map(({ receipt }, index) => {
      const [valid, message] = checkReceiptInfo(receipt)
      return [!valid, kind.collects ? `第${index + 1}张票据中${message}` : message] as const
    })
    // The test for an empty list is needed on its own, since `checks` is empty then and would hold
    // nothing back.
    if (passes([[!entries.length, '请添加发票'], ...checks])) nextStep()
  }

  // `every` is true for an empty list, so without the test of the length the box would look ticked
  // with no invoices there.
  const hasAll = entries.length > 0 && entries.every(({ receipt }) => receipt.check)
  // Ticks all unless all are ticked already: with two of three ticked, a tap ticks the third as
  // well, and the next tap clears all three. Entries and receipts are copied, not changed in
  // place, because `Still` is handed the entry itself in `on`.
  const tickAll = () => put(entries.map((entry) => ({ ...entry, receipt: { ...entry.receipt, check: !hasAll } })))
  // Counted from the current list, so the number in the head goes down when a recognised invoice
  // is removed.
  const recognised = entries.filter(({ receipt }) => receipt.indetify).length
  return (
    <WizardStep
      head={
        kind.collects && (
          <View style={styles.head}>
            <Text style={styles.count}>{`本次共识别发票${recognised}张`}</Text>
            <TextButton
              title="重新识别"
              onPress={() => again.current?.show()}
              bgStyle={styles.again}
              textStyle={styles.againText}
            />
          </View>
        )
      }
      bottom={
        kind.collects ? (
          <>
            {kind.merges && <TickAll ticked={hasAll} press={tickAll} />}
            <ButtonPair other={['手动添加发票', () => types.current?.show()]} main={['下一步', next]} />
          </>
        ) : (
          <WideButton title="下一步" onPress={next} />
        )
      }
    >
      {entries.map((entry, index) => (
        <Still
          key={entry.key}
          on={[entry, index]}
          draw={() => (
            <EntryCard
              kind={kind}
              screen={screen}
              at={at}
              entry={entry}
              index={index}
              pickers={pickers}
              showImage={(response) => viewer.current?.showViewer([{ response }], 0)}
              remove={() => remove(entry)}
            />
          )}
        />
      ))}
      <InvoicePickers ref={pickers} />
      <ImageViewer ref={viewer} />
      <IdentifyAgainPopup ref={again} indetifyAgain={() => screen.later(closing, () => photo.current?.show())} />
      <InvoicePhoto
        ref={photo}
        read={readReceipts}
        texts={recognitionErrors}
        recognised={(items) => put(items.map(start))}
      />
      {kind.byHand && (
        <InvoiceTypeMenu
          ref={types}
          manualAddBillItem={(type) => put([...screen.state.entries, start(kind.byHand!(type))])}
        />
      )}
    </WizardStep>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 46,
    paddingHorizontal: 15,
    backgroundColor: '#dfe5fe',
  },
  count: { fontSize: 14, color: Color.rowText },
  again: { height: 28, paddingHorizontal: 14, borderRadius: 14, backgroundColor: 'white' },
  againText: { ...bold, fontSize: 13, color: Color.themeColor },
})
