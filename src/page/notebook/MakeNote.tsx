/*
 * Holds the form for a notebook record, new or stored. A stored record is loaded by its id first,
 * and `NoteForm` is mounted only with the data there, because its state is filled at the start.
 * The inputs, the calendar and `InvoicesRow` all write into that one screen state; saving checks
 * it, reshapes it and dispatches `saveFeed`. Afterwards the form closes, or `clearInfo` empties it
 * for the next record.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonPair } from '@/component/base/ButtonPair'
import { BoundedCalendarPicker } from '@/component/calendar/BoundedCalendarPicker'
import type { BoundedCalendarPickerHandle } from '@/component/calendar/BoundedCalendarPicker'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { checkFolderReceiptBatch } from '@/page/receipt/InvoiceFolderActions'
import { InvoiceWays } from '@/page/receipt/InvoiceWays'
import { guardPresses } from '@/platform/pressGuard'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { add, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { beginFeed, saveFeed } from './FeeDiaryActions'
import type { NotebookRoutes } from './routes'

/** Notes what the user has spent, or changes a record that no document has taken yet. */
export function MakeNote() {
  // Both `isEdit` and an item are needed to change a record; anything else begins a new one. Of
  // the item only the id is used.
  const [, { params }] = useScreen<object, NotebookRoutes['MakeNote']>({})
  return params?.isEdit && params.item ? <StoredNote id={params.item.id} /> : <NoteForm />
}

/** Until the record is there, nothing can be saved in its place. */
function StoredNote({ id }: { id: Id }) {
  // Loads the record itself, as the item of the route may be older than what the service keeps.
  const { data, covers } = useLoaded(() => Api.modifyFeedDetail(undefined, id))
  return data ? (
    <NoteForm record={data} />
  ) : (
    <Page title={title} white>
      {covers}
    </Page>
  )
}

/**
 * `StoredNote` above uses this too; that works because it is read only when the component renders,
 * after the module has run.
 */
const title = '记一笔'
/**
 * Goes along to the invoice pages with the callbacks, to name the page that they were opened from.
 */
const routeName = 'MakeNote'

/**
 * The state of the form, from a record or, without one, empty. Figures become texts for the
 * inputs: 0 gives '0', and a missing one gives ''. A missing day becomes the present moment, while
 * `null` stands for a date that the user has cleared.
 */
const fieldsOf = (record?: FeeDiary) => ({
  id: record?.id,
  title: record?.title ?? '',
  amount: String(record?.amount ?? ''),
  date: (record?.day ?? Date.now()) as number | null,
  quantity: String(record?.quantity ?? ''),
  unit: record?.unit ?? '',
  price: String(record?.price ?? ''),
  brand: record?.brand ?? '',
  supplier: record?.supplier ?? '',
  remark: record?.remark ?? '',
  invoices: record?.invoices ?? [],
})
/**
 * Derived from the function, so a field added there is known to the state at once.
 */
type Fields = ReturnType<typeof fieldsOf>

function NoteForm({ record }: { record?: FeeDiary }) {
  // The state is built by a function, so `record` matters only when the form starts. Another
  // record needs a form that is mounted anew.
  const [note, screen] = useScreen<Fields, NotebookRoutes['MakeNote']>(
    () => fieldsOf(record),
    () => {
      // Only a new record is announced to the service; a stored one has been begun before.
      if (!record) beginFeed()
    },
  )
  const calendar = useRef<BoundedCalendarPickerHandle>(null)
  // The props that the plain text rows share. The field is both read and written by its name:
  // `input('unit', …)` shows `note.unit` and sets `{ unit: text }`.
  const input = (field: 'title' | 'quantity' | 'unit' | 'brand' | 'supplier', name: string, placeHolder: string) => ({
    name,
    placeHolder,
    placeHolderColor: Color.paleText,
    value: note[field],
    isInput: true,
    onChangeText: (text: string) => screen.setState({ [field]: text }),
  })

  const clearInfo = () => {
    // This sets the id to `undefined` as well, so the next save adds a record, even if the form
    // was opened to change one.
    screen.setState(fieldsOf())
    // To the second tap of a double tap the empty form would complain, over the word that all is saved.
    guardPresses()
  }
  // Makes the handler for a button: `save(true)` goes on with an empty form, `save(false)` closes
  // it.
  const save = (again: boolean) => () => {
    // Takes `id` and `invoices` out of the rest, because neither is sent in the shape in which the
    // form holds it.
    const { id, title, amount, date, invoices, ...details } = screen.state
    // `Number` turns both '' and '0' into 0, so an amount of zero is refused like a missing one.
    const isWhole = passes([
      [!title, '请输入商品名或用途'],
      [!Number(amount), '请输入金额'],
      [!date, '请选择日期'],
    ])
    if (!isWhole) return
    // The form's `date` is sent as `day`, and the invoices only as their ids. The date can't be
    // `null` here, since the check above has returned already in that case.
    const sent = { ...details, title, amount, day: date!, invoiceIds: invoices.map(({ id }) => id!) }
    // Without an id `saveFeed` adds, with one it changes. `clearInfo` is passed only for another
    // record; its absence is what closes the form.
    void screen.dispatch(saveFeed(sent, screen, id, again ? clearInfo : undefined))
  }
  return (
    <Page
      title={title}
      white
      scrolls
      bottom={<ButtonPair other={['再记一笔', save(true)]} main={['保存', save(false)]} />}
    >
      <View style={styles.group}>
        <FormFieldRow {...input('title', '商品名或用途', '如圆珠笔或午餐')} isRequest />
        <AmountInputRow
          name="金额（元）"
          placeHolder="请输入金额"
          isRequest
          defaultValue={note.amount}
          onChangeText={(amount) => screen.setState({ amount })}
        />
        <FormFieldRow
          name="日期"
          placeHolder="请选择"
          placeHolderColor={Color.paleText}
          value={Tool.getDate(note.date, 'yyyy-MM-dd')}
          isRequest
          isArrow
          onClick={() => calendar.current?.show()}
        />
      </View>
      <View style={styles.group}>
        <FormFieldRow {...input('quantity', '数量', '请输入商品数量')} keyboardType="numeric" />
        <FormFieldRow {...input('unit', '单位', '请输入数量单位')} />
        <AmountInputRow
          name="单价（元）"
          placeHolder="请输入商品单价"
          keyboardType="numeric"
          defaultValue={note.price}
          onChangeText={(price) => screen.setState({ price })}
        />
        <FormFieldRow {...input('brand', '品牌', '如惠普')} />
        <FormFieldRow {...input('supplier', '供应商', '如惠普官方商城')} />
        <TextAreaRow
          name="备注"
          placeHolder="请输入备注"
          maxNum={50}
          defaultValue={note.remark}
          onChangeText={(remark) => screen.setState({ remark })}
        />
        <InvoicesRow screen={screen} />
      </View>
      <BoundedCalendarPicker
        ref={calendar}
        date={note.date}
        selectDate={({ timestamp }) => screen.setState({ date: timestamp })}
        clearDate={() => screen.setState({ date: null })}
      />
    </Page>
  )
}

/** The invoices of a record, and the ways in which it gets them. */
function InvoicesRow({ screen }: { screen: Screen<Fields> }) {
  // The row works on the screen of the form, so what it sets is what `save` reads.
  const { navigation, dispatch } = screen
  const { invoices } = screen.state
  const ways = useRef<PopupHandle>(null)
  // Replaces the whole list and leaves the amount as it is. Used for invoices that are picked or
  // typed in.
  const setInvoices = (invoices: ReceiptData[]) => screen.setState({ invoices })
  // For recognised invoices the amount follows too: totals of 12.5 and 7.3 set it to their sum of
  // 19.8, over whatever was typed before.
  const setPhotographed = (invoices: ReceiptData[]) => {
    // `add` from the money service is used in place of `+`, which would bring in binary fractions:
    // 0.1 + 0.2 isn't exactly 0.3.
    const sum = invoices.reduce((total, { total: each }) => add(total, each), 0)
    screen.setState({ invoices, amount: toDecimal2(sum) })
  }
  // Without invoices the press offers the ways to get some. Once there are any, it opens their
  // list instead, which receives `setInvoices` to hand a changed list back.
  const choose = () => {
    if (!invoices.length) return ways.current?.show()
    navigation.push('ReceiptAddList', { receiptList: invoices, routeName, setInvoices })
  }
  return (
    <>
      <FormFieldRow
        name="发票"
        placeHolder="请选择发票"
        placeHolderColor={Color.paleText}
        value={invoices.length ? `${invoices.length}张发票` : ''}
        valueColor="#f59a3e"
        isArrow
        onClick={choose}
      />
      <InvoiceWays
        ref={ways}
        recognised={(invoices) =>
          dispatch(
            checkFolderReceiptBatch(invoices, routeName, false, Constants.Invoice_Source_DISTINGUISH, {
              navigation,
              params: { setInvoices: setPhotographed },
            }),
          )
        }
        byHand={() => navigation.push('NewMineReceipt', { isContinueAdd: false, routeName, setInvoices })}
        unread={() => navigation.push('NewMineReceipt', { isContinueAdd: false })}
        fromFolder={() => navigation.push('MineReceipt', { isWriteOff: true, routeName, setInvoices })}
      />
    </>
  )
}

const styles = StyleSheet.create({ group: { marginTop: 8, backgroundColor: 'white' } })
