/*
 * Edits one invoice and sends it to be checked; what differs between entry and correction comes in
 * through `kind`. The invoice lives in the screen's state, and the sections hand up patches that
 * `change` merges into it. Pictures are the exception: the uploader holds them until `save` reads
 * them through its ref. Saving tidies the goods, runs the checks and dispatches `kind.send` only
 * if they pass.
 */
import { useRef } from 'react'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { toDocument } from '@/attachment/files'
import { WideButton } from '@/component/base/WideButton'
import { FoldSection } from '@/component/fold/FoldSection'
import { Page } from '@/component/page/Page'
import { AlertView } from '@/component/popup/AlertView'
import { CheckListPopup } from '@/component/popup/CheckListPopup'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { askToLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { InvoiceTypes, isVat, newInvoice, withZeros } from '@/service/invoiceTemplates'
import { StatusTool } from '@/service/StatusTool'
import type { Thunk } from '@/store/createAppStore'
import { filledLines, goodsChecks } from './goods'
import { GoodsLines } from './GoodsLines'
import { InvoiceFaceForm } from './InvoiceFaceForm'
import { InvoiceParty } from './InvoiceParty'

/** Where entry and correction differ. */
export interface InvoiceFormKind<Params> {
  title: string
  /**
   * Builds the invoice with which the form opens from the parameters of the route.
   */
  start: (params: Params) => ReceiptData
  /** Has the service check the invoice and leads on. */
  send: (invoice: ReceiptData, screen: Pick<Screen<object, Params>, 'navigation' | 'params'>) => Thunk
}

/**
 * The keys must match the names given to `screen.part` below, since `screen.files` and
 * `screen.types` are reached by them.
 */
interface Parts {
  files: AttachmentUploaderHandle
  types: CheckListPopupHandle<{ name: string; value: string }>
}

/** One invoice with its pictures, the face of its type, and for VAT invoices both parties and the goods. */
export function InvoiceForm<Params>({ kind }: { kind: InvoiceFormKind<Params> }) {
  const [{ invoice }, screen] = useScreen<{ invoice: ReceiptData }, Params, Parts>((params) => ({
    invoice: kind.start(params),
  }))
  const leaving = useRef<TextPopupHandle>(null)
  const { type, items = [], documents } = invoice
  // Counts rows from the top of the list in `InvoiceParty`: two ask for name and tax number, four
  // also for address and bank account.
  const partyRows = type === Constants.Invoice_Type_DEDICATED ? 4 : 2
  // Reads `screen.state` when called, not the `invoice` of the render, so a handler from an
  // earlier render does not write back old fields.
  const change = (patch: Partial<ReceiptData>) => screen.setState({ invoice: { ...screen.state.invoice, ...patch } })
  // Begins again from the template of the new type, since the fields differ by type. Only `source`
  // and `property`, which tell where the invoice belongs, are carried over; uploaded pictures
  // survive because they are not taken from this state.
  const changeType = (type: string) => {
    const { source, property } = screen.state.invoice
    screen.setState({ invoice: { ...newInvoice(type), source, property } })
  }
  const save = useOnce(async () => {
    const { invoice } = screen.state
    // Goods belong to VAT invoices only, so for other types an empty list is sent whatever the
    // state holds.
    const goods = isVat(invoice.type) ? filledLines(invoice.items) : []
    if (goods.length) change({ items: goods })
    const files = screen.files.getFiles()
    const [isValid, trouble] = StatusTool.checkReceiptInfo(invoice)
    // Each entry pairs a condition that means failure with its message: the attachment first, then
    // the goods, then the other fields.
    const isComplete = passes([
      [!files.length, '请上传发票附件'],
      ...goodsChecks(goods, (place) => `第${place}个商品金额为空`),
      [!isValid, trouble],
    ])
    if (!isComplete) return
    // Taken from the uploader because `documents` in the state does not follow what the user adds
    // or removes there.
    const documents = files.map(({ response }) => toDocument(response))
    // `items` and `documents` stand after the spread so that they replace the older values in
    // `invoice`. Awaiting the dispatch keeps the promise of `save` open until it ends.
    await screen.dispatch(kind.send({ ...invoice, items: goods.map(withZeros), documents }, screen))
  })
  return (
    <Page
      white
      scrolls
      title={kind.title}
      back={() => askToLeave(() => leaving.current?.show())}
      bottom={<WideButton title="保存" onPress={save} />}
    >
      <AttachmentUploader
        ref={screen.part('files')}
        title="发票"
        Panel={FoldSection}
        nameless
        noMultiple
        documents={documents}
      />
      <FoldSection title="票面信息" expanded>
        <FormRow
          name="发票类型"
          isRequest
          isArrow
          value={StatusTool.getInvoiceType(type)}
          edit={() =>
            screen.types.show(
              InvoiceTypes.map((each) => ({ ...each })),
              '发票类型',
            )
          }
        />
        <InvoiceFaceForm data={invoice} change={change} />
      </FoldSection>
      {isVat(type) && (
        <>
          <InvoiceParty party="seller" data={invoice} change={change} rows={partyRows} />
          <GoodsLines items={items} change={(make) => change({ items: make(screen.state.invoice.items ?? []) })} />
          <InvoiceParty party="buyer" data={invoice} change={change} rows={partyRows} />
        </>
      )}
      <CheckListPopup ref={screen.part('types')} selectProgress={({ value }) => changeType(value)} />
      <AlertView
        ref={leaving}
        message="信息未保存,确定离开吗？"
        save={() => {
          // Despite the name of the prop, this is the answer that leaves: nothing is stored, the
          // question closes and the page goes back.
          leaving.current?.hide()
          screen.navigation.goBack()
        }}
      />
    </Page>
  )
}
