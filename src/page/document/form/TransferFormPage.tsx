/*
 * Builds the transfer form, from its starting state through the choice of units and accounts to
 * the body that is sent. `transferForm` makes the state, either empty or from a stored transfer,
 * and the page then dispatches the pretreatment for the template. The rows choose from lists in
 * `config` and write into the screen state, which `submit` reads, checks and flattens into ids and
 * names. What differs between new and edited transfers comes in through `kind`.
 */
import { StyleSheet, View } from 'react-native'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { toDecimal2 } from '@/service/money'
import type { Thunk } from '@/store/createAppStore'
import { documentsOf, getTradePretreatment, lacksApprovers, newTradeForm, tradeBody } from './tradeForm'
import type { SentDocument, TradeForm } from './tradeForm'
import { TradeFormPage } from './TradeFormPage'
import { useChoice } from './useChoice'

interface Side {
  id: Id
  name: string
}

/** Money that moves between two of the company's own units and accounts. */
interface TransferForm extends TradeForm {
  amount: string
  /**
   * Null means not chosen yet, and `submit` sends nothing while one of the four sides is null.
   */
  dataSetOut: Side | null
  accountOut: Side | null
  dataSetIn: Side | null
  accountIn: Side | null
}

/**
 * A missing id becomes 0 and a missing name an empty text. The result is an object either way, so
 * a side of a stored transfer counts as chosen.
 */
const side = (id: Id | undefined, name: string | undefined) => ({ id: id ?? 0, name: name ?? '' })

export function transferForm(saved?: TradeInstance): TransferForm {
  // The input works with text: a stored 12.5 becomes "12.5", while a missing amount or the number
  // 0 leaves the field empty.
  const form = { ...newTradeForm(saved), amount: saved?.amount ? String(saved.amount) : '' }
  if (!saved) return { ...form, dataSetOut: null, accountOut: null, dataSetIn: null, accountIn: null }
  return {
    ...form,
    dataSetOut: side(saved.dataSetIdOut, saved.dataSetOut),
    accountOut: side(saved.accountIdOut, saved.accountOut),
    dataSetIn: side(saved.dataSetIdIn, saved.dataSetIn),
    accountIn: side(saved.accountIdIn, saved.accountIn),
  }
}

export type TransferPage<Params = unknown> = ApprovedForm<TransferForm, Params>

/**
 * `start` and `templateId` see only the route params; `send` also gets the screen, because an edit
 * takes its id from there.
 */
export interface TransferKind<Params> {
  isEdit: boolean
  start(params: Params): TransferForm
  templateId(params: Params): Id | undefined
  send(body: SentDocument, screen: TransferPage<Params>): Thunk
}

interface TransferFormPageProps<Params> {
  kind: TransferKind<Params>
  title?: string
  documents?: readonly Attachment[] | null
}

/** The form of a transfer. */
export function TransferFormPage<Params>({ kind, title, documents }: TransferFormPageProps<Params>) {
  const [state, screen] = useScreen<TransferForm, Params, ApprovedFormParts>(
    kind.start,
    (page) => void page.dispatch(getTradePretreatment(kind.templateId(page.params), page)),
  )
  const [choose, popup] = useChoice()
  const { config, amount } = state
  // The field name decides the list: `dataSetOut` and `dataSetIn` choose from `config.dataSets`,
  // the two accounts from `config.accounts`. Before `config` is there, the list is empty. A new
  // field must keep to the `dataSet` prefix or it will be offered accounts.
  const sideRow = (name: string, field: 'dataSetOut' | 'accountOut' | 'dataSetIn' | 'accountIn') => (
    <FormRow
      name={name}
      isRequest
      isArrow
      placeHolder={`请选择${name}`}
      value={state[field]?.name}
      edit={() =>
        choose((field.startsWith('dataSet') ? config?.dataSets : config?.accounts) ?? [], {
          text: (one) => one.name,
          // Compared by id, since a side built from a stored transfer is never the same object as
          // the one in the list.
          isHeld: ({ id }) => id === screen.state[field]?.id,
          take: (one) => screen.setState({ [field]: one }),
        })
      }
    />
  )
  const submit = useOnce(async () => {
    // Taken from the screen when the user submits, and shadows the `state` of the render.
    const { state } = screen
    const { dataSetOut, accountOut, dataSetIn, accountIn, amount } = state
    if (!dataSetOut || !accountOut || !dataSetIn || !accountIn) return
    // Only an edit is stopped for lacking approvers; for a new transfer the condition is false and
    // the check passes.
    if (!passes([[kind.isEdit && lacksApprovers(state), '请选择审批信息']])) return
    // The common fields come first, so what is listed after them wins. A transfer has no entries,
    // hence the empty `items`, and each side goes out as a separate id and name.
    const body = {
      ...tradeBody(state),
      items: [],
      documents: documentsOf(screen.files, kind.isEdit),
      amount,
      accountIdOut: accountOut.id,
      accountOut: accountOut.name,
      dataSetIdOut: dataSetOut.id,
      dataSetOut: dataSetOut.name,
      accountIdIn: accountIn.id,
      accountIn: accountIn.name,
      dataSetIdIn: dataSetIn.id,
      dataSetIn: dataSetIn.name,
    }
    // Awaited, so that the promise of the submission doesn't settle before the dispatch does.
    await screen.dispatch(kind.send(body, screen))
  })
  return (
    <TradeFormPage screen={screen} title={title || '新增单据'} documents={documents} submit={submit} asks>
      <View style={styles.block}>
        {sideRow('转出单位', 'dataSetOut')}
        {sideRow('转出账户', 'accountOut')}
        <AmountInputRow
          name="金额(元)"
          isRequest
          placeHolder="请输入金额"
          defaultValue={amount}
          onChangeText={(text) => screen.setState({ amount: toDecimal2(text) })}
        />
        {sideRow('转入单位', 'dataSetIn')}
        {sideRow('转入账户', 'accountIn')}
      </View>
      {popup}
    </TradeFormPage>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
})
