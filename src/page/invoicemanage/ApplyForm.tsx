/*
 * The form for asking for an invoice, shared by new and corrected applications, which differ
 * through an `ApplyFormKind`. The screen state holds the application and the number of
 * attachments, and edits of the application go through `change`, which lets `withMethod` bring the
 * way of issue into line with the type of invoice. On submit the kind picks the goods, they are
 * checked, the files are fetched from the uploader, and the thunk that the kind builds is
 * dispatched.
 */
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { BillAttachmentUploader } from '@/attachment/BillAttachmentUploader'
import { WideButton } from '@/component/base/WideButton'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { Page } from '@/component/page/Page'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { RadioChoiceRow } from '@/component/row/RadioChoiceRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { goodsChecks } from '@/page/receipt/goods'
import { GoodsLines } from '@/page/receipt/GoodsLines'
import { InvoiceParty } from '@/page/receipt/InvoiceParty'
import type { TextRow } from '@/page/receipt/InvoiceParty'
import { passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { ReceiptApplyData } from '@/service/endpoints/invoiceApi'
import { withZeros } from '@/service/invoiceTemplates'
import type { InvoiceProduct } from '@/service/receiptItem'
import type { Thunk } from '@/store/createAppStore'
import { withMethod } from './application'

const { Invoice_Type_DEDICATED: DEDICATED, Invoice_Type_GENERAL: GENERAL } = Constants
const { Invoice_Mode_PAPER: PAPER, Invoice_Mode_ELE: ELE } = Constants
const { Invoice_Classify_CORP: CORP, Invoice_Classify_PERSONAL: PERSONAL } = Constants

/**
 * Handles of child components, reached through `screen.part`. The sending thunks show their
 * success through `submitSucMenu`, so that name has to match what they expect.
 */
interface Parts {
  files: AttachmentUploaderHandle
  submitSucMenu: TextPopupHandle
}
export type ApplyScreen<Params> = Screen<{ application: ReceiptApplyData }, Params> & Parts

/** Where a new application and a corrected one differ. */
export interface ApplyFormKind<Params> {
  /** Whether "专票" and "普票" are offered. */
  offers: (application: ReceiptApplyData, params: Params) => { dedicated?: boolean; general?: boolean }
  /** The goods lines that are sent. */
  goodsOf: (items?: InvoiceProduct[]) => InvoiceProduct[]
  /**
   * Asked at submit time, because the uploader holds the current files while the screen state only
   * counts them.
   */
  filesOf: (files: AttachmentUploaderHandle) => Attachment[]
  /**
   * Gets the application with its goods and documents already replaced by those to be sent.
   */
  send: (application: ReceiptApplyData, screen: ApplyScreen<Params>) => Thunk
}

interface ApplyFormProps<Params> {
  kind: ApplyFormKind<Params>
  /**
   * Its `documents` fill the uploader and give the first count as well.
   */
  start: ReceiptApplyData
}

/** The one-line input of this form takes no text with a blank. */
const PlainTextRow: TextRow = ({ name, placeHolder, isRequest, defaultValue, onChangeText, keyboardType }) => (
  <FormFieldRow
    isInput
    name={name}
    placeHolder={placeHolder}
    isRequest={isRequest}
    onChangeText={onChangeText}
    keyboardType={keyboardType}
    value={defaultValue as string | number | null | undefined}
  />
)

/** Asks finance staff to issue an invoice to a customer. */
export function ApplyForm<Params>({ kind, start }: ApplyFormProps<Params>) {
  // The count begins with the stored documents, so three of them give "附件 (3/50)", and is then
  // replaced by what the uploader reports.
  const [{ application, count }, screen] = useScreen<{ application: ReceiptApplyData; count: number }, Params, Parts>({
    application: withMethod(start),
    count: start.documents?.length ?? 0,
  })
  const { invoiceType, buyerType, method, items = [] } = application
  const isGeneral = invoiceType === GENERAL
  const { dedicated, general } = kind.offers(application, screen.params)
  // Merges the patch into `screen.state` and not into the `application` of this render, so a
  // handler kept from an earlier render does not bring back old values. The result goes through
  // `withMethod`, because a new type of invoice can rule out the chosen way: "ELE" becomes "PAPER"
  // once the type is "DEDICATED".
  const change = (patch: ReceiptApplyData) =>
    screen.setState({ application: withMethod({ ...screen.state.application, ...patch }) })
  // The value goes in without a check of its type, so an input must deliver what its field
  // expects. For example, `set('amount')('12')` merges `{ amount: '12' }`.
  const set = (field: keyof ReceiptApplyData) => (value: unknown) => change({ [field]: value })

  // Options that are `false` or undefined are dropped, which is how a choice gets narrowed. The
  // mark needs strict equality, so a `method` of '' leaves every option unmarked until the user
  // picks one.
  const choice = <Value,>(
    name: string,
    field: 'invoiceType' | 'isTax' | 'buyerType' | 'method',
    options: (false | undefined | readonly [name: string, value: Value])[],
  ) => (
    <RadioChoiceRow
      name={name}
      isRequest
      content={options.flatMap((option) =>
        option ? { name: option[0], value: option[1], check: application[field] === option[1] } : [],
      )}
      onClick={set(field)}
    />
  )
  const line = (name: string, field: 'addr' | 'extra' | 'email', placeHolder: string) => (
    <PlainTextRow name={name} placeHolder={placeHolder} defaultValue={application[field]} onChangeText={set(field)} />
  )
  // Works on the state at the time of the press, in this order: pick the goods, write them back,
  // check them, read the files, send.
  const submit = useOnce(async () => {
    const { application } = screen.state
    const goods = kind.goodsOf(application.items)
    // The place in an error message counts the picked lines, so they are written back first and
    // the message points at the line that the user sees. If none are left, the form keeps its
    // lines.
    if (goods.length) change({ items: goods })
    // Stops before any file is read or anything is sent.
    if (!passes(goodsChecks(goods, (place) => `第${place}个金额为空`))) return
    const documents = kind.filesOf(screen.files)
    // `application` was read before the goods were written back, so `items` is set here
    // explicitly. `withZeros` applies to this copy only; the lines in the form stay as they are.
    await screen.dispatch(kind.send({ ...application, items: goods.map(withZeros), documents }, screen))
  })
  // An electronic invoice is offered for the general type alone. The buyer takes four rows for a
  // company or a type that is not general, and one row for a person.
  return (
    <Page white scrolls title="开票申请" bottom={<WideButton title="提交申请" onPress={submit} />}>
      <CollapsibleCard title="票面信息" isMark expanded>
        {choice('发票类型', 'invoiceType', [dedicated && ['专票', DEDICATED], general && ['普票', GENERAL]])}
        {choice('是否含税', 'isTax', [
          ['含税价', true],
          ['不含税价', false],
        ])}
        <AmountInputRow
          name="申请金额"
          isRequest
          placeHolder="请输入开票金额"
          defaultValue={application.amount}
          onChangeText={set('amount')}
        />
        {isGeneral &&
          choice('购买方类型', 'buyerType', [
            ['企业', CORP],
            ['个人', PERSONAL],
          ])}
        {choice('开票方式', 'method', [isGeneral && ['电子', ELE], ['纸质', PAPER]])}
        {method === PAPER ? (
          <>
            {line('邮寄地址', 'addr', '请输入购买方收件地址')}
            {line('收件人及电话', 'extra', '请输入收件人姓名及联系电话')}
          </>
        ) : (
          line('发送邮箱', 'email', '请输入电子邮箱地址')
        )}
      </CollapsibleCard>
      <InvoiceParty
        party="buyer"
        data={application}
        change={change}
        rows={!isGeneral || buyerType === CORP ? 4 : 1}
        TextRow={PlainTextRow}
      />
      <GoodsLines
        items={items}
        change={(make) => change({ items: make(screen.state.application.items ?? []) })}
        TextRow={PlainTextRow}
      />
      <TextAreaRow
        name="备注"
        placeHolder="请输入备注"
        defaultValue={application.remark}
        onChangeText={set('remark')}
      />
      <BillAttachmentUploader
        ref={screen.part('files')}
        title={`附件 (${count}/50)`}
        documents={start.documents}
        getFileCount={(count) => screen.setState({ count })}
      />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={screen.navigation.goBack} />
    </Page>
  )
}
