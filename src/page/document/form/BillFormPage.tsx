/*
 * Renders the form of a document made of entries, new or saved, and files it. A BillKind brings
 * what differs: the starting state, the template whose configuration is asked for and the thunk
 * that sends the result. Entries live in the screen's state, where each has a key; adding,
 * removing and submitting read that state at the moment of the press. Submitting checks the
 * entries, has their invoices stored, and only then builds the body to send.
 */
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { TextButton } from '@/component/base/TextButton'
import { EmptyView } from '@/component/page/EmptyView'
import type { ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { guardPresses } from '@/platform/pressGuard'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { Thunk } from '@/store/createAppStore'
import { entryBody, entryChecks, newEntry } from './billEntry'
import { BillEntryEditor } from './BillEntryEditor'
import type { BillForm, BillPage } from './billForm'
import { storeInvoices } from './storeInvoices'
import { documentsOf, getTradePretreatment, lacksApprovers, settlesOn, tradeBody } from './tradeForm'
import type { SentDocument } from './tradeForm'
import { TradeFormPage } from './TradeFormPage'

/** Where a new document and a saved one differ. */
export interface BillKind<Params> {
  /**
   * Also decides whether approvers are required and whether removed entries are sent along.
   */
  isEdit: boolean
  start(params: Params): BillForm
  templateId(params: Params): Id | undefined
  send(body: SentDocument, screen: BillPage<Params>): Thunk
}

interface BillFormPageProps<Params> {
  kind: BillKind<Params>
  title: string
  documents?: readonly Attachment[] | null
}

/** The form of a document with entries. */
export function BillFormPage<Params>({ kind, title, documents }: BillFormPageProps<Params>) {
  const [{ isloading, config, entries }, screen] = useScreen<BillForm, Params, ApprovedFormParts>(
    kind.start,
    (page) => void page.dispatch(getTradePretreatment(kind.templateId(page.params), page)),
  )
  const { isEdit } = kind
  // Reads the list from screen.state and not from the render, so the callback stays the same
  // between renders and still works on the current entries. The entry moves to removed instead of
  // vanishing, because submitting an edited document still needs it: with keys 1, 2 and 3,
  // removing 2 leaves 1 and 3 and puts 2 in removed.
  const remove = useCallback(
    (key: number) => {
      const { entries, removed } = screen.state
      screen.setState({
        entries: entries.filter((entry) => entry.key !== key),
        removed: [...removed, ...entries.filter((entry) => entry.key === key)],
      })
      guardPresses()
    },
    [screen],
  )
  const add = () => {
    screen.setState({ entries: [...screen.state.entries, newEntry()] })
    guardPresses()
  }
  const submit = useOnce(async () => {
    const checks = screen.state.entries.flatMap((entry) => [...entryChecks(entry)])
    if (!passes([...checks, [isEdit && lacksApprovers(screen.state), '请选择审批信息']])) return
    // A falsy result ends the submit before anything is filed. The state is read after this wait,
    // so the body holds whatever changed in the entries meanwhile.
    if (!(await screen.dispatch(storeInvoices(screen)))) return
    const { state } = screen
    const items = state.entries.map((entry) => entryBody(entry, isEdit))
    // A new document simply drops its removed entries. An edited one sends them after the
    // remaining ones, set apart by the third argument.
    const gone = isEdit ? state.removed.map((entry) => entryBody(entry, true, true)) : []
    const body = {
      ...tradeBody(state),
      items: [...items, ...gone],
      settleDate: settlesOn(state),
      documents: documentsOf(screen.files, isEdit),
    }
    await screen.dispatch(kind.send(body, screen))
  })
  const without = isloading ? (
    <Spinner style={styles.fill} color={Color.paleText} />
  ) : (
    <EmptyView text="暂无配置信息" style={styles.fill} />
  )
  return (
    <TradeFormPage
      screen={screen}
      title={title || '新增单据'}
      documents={documents}
      submit={submit}
      asks={isEdit || !!config}
      without={without}
    >
      {config &&
        entries.map((entry, index) => (
          <BillEntryEditor
            key={entry.key}
            screen={screen}
            config={config}
            entry={entry}
            index={index}
            isEdit={isEdit}
            remove={remove}
            isOnly={entries.length === 1}
          />
        ))}
      <View style={styles.add}>
        <TextButton title="新增条目" onPress={add} bgStyle={styles.button} textStyle={styles.text} />
      </View>
    </TradeFormPage>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  add: { marginBottom: 8, padding: 15, backgroundColor: 'white' },
  button: { height: 40, borderRadius: 5, borderWidth: 1, borderColor: Color.themeColor },
  text: { fontSize: 15, color: Color.themeColor },
})
