/*
 * Draws the form for a payment and takes it through two steps to the service. The caller supplies
 * a kind, which gives the starting state, the defaults, the way an amount is kept and the final
 * thunk, so the form itself has no branch for new or saved. The rows share the one state of the
 * screen. Pressing the button checks that state and asks for the fee check, which in turn calls
 * back to check once more and dispatch kind.send.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { DayRow } from '@/component/wheel/DayRow'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import { StatusTool } from '@/service/StatusTool'
import type { Thunk } from '@/store/createAppStore'
import { CauseRow } from '../form/CauseRow'
import { DatasetRow } from '../form/DatasetRow'
import { PayeeBlock } from '../form/PayeeBlock'
import { ProjectRows } from '../form/ProjectRows'
import { RelationRows } from '../form/RelationRows'
import { WriteOffSwitch } from '../form/WriteOffSwitch'
import { checkBusinessFee } from './BusinessPayActions'
import { PaidDetailsRow } from './PaidDetailsRow'
import { payChecks } from './payChecks'
import type { PayForm } from './payForm'
import { captionsOf } from './payLabels'

/** Where a new payment and a saved one differ. */
export interface PayFormKind<Params> {
  title: '新增' | '编辑'
  /**
   * Must give a complete PayForm from the route params alone, since the rows read their values
   * from it at the first render.
   */
  start(params: Params): PayForm
  /** Fills in what the user will most likely choose. */
  opened(screen: ApprovedForm<PayForm, Params>): void
  /** How the form keeps a typed amount. */
  keepAmount(typed: string): string
  /** The template of the approval is chosen from a menu here, not on the page for its approvers. */
  processMenu: boolean
  /**
   * Spread onto the row of the remark, so the keys have to be props of TextAreaRow. Without maxNum
   * the form passes no limit.
   */
  remark: { placeHolder: string; maxNum?: number }
  /** Somebody of whom only the name is known may be paid. */
  paysNames: boolean
  /**
   * Handed to RelationRows, which is drawn for Label_Receive alone, so under other labels the form
   * has no use for it.
   */
  planChosen?(contractId: Id, planId: Id | null): void
  send(screen: ApprovedForm<PayForm, Params>): Thunk
}

interface BusinessPayFormProps<Params> {
  kind: PayFormKind<Params>
  /**
   * The attachments that the uploader starts with; a new payment passes none.
   */
  documents?: readonly Attachment[] | null
  /**
   * Called on each render with the screen, so the buttons can follow its state.
   */
  right?: (screen: ApprovedForm<PayForm, Params>) => ReactNode
}

/** The form in which somebody asks the company for money. */
export function BusinessPayForm<Params>({ kind, documents, right }: BusinessPayFormProps<Params>) {
  const [state, screen] = useScreen<PayForm, Params, ApprovedFormParts>(kind.start, kind.opened)
  const { label, amount, isWriteOff, date, remark } = state
  const { payee, day, unit } = captionsOf(label, '', '')
  // Decides the make-up of the form: under Label_Receive it gains the row of paid details and the
  // relation rows, under other labels it requires a project instead.
  const toOthers = label === Constants.Label_Receive
  const { scroller, bringEnd } = useEndInSight()
  // Reads screen.state when called instead of the state of this render, because it runs again
  // after the fee check, when the form may have changed.
  const isComplete = () => passes(payChecks(screen.state, kind.paysNames))
  const submit = useOnce(async () => {
    const { amount, label, cause } = screen.state
    // The cause is tested as well, since the fee check needs its id and the type lets it be
    // missing. _submitBusinessPay is declared below, yet it has its value by the time the button
    // can be pressed.
    if (isComplete() && cause) await screen.dispatch(checkBusinessFee(amount, label, cause.id, { _submitBusinessPay }))
  })
  /** Runs once the amount may be asked for. Meanwhile the account may have turned out to be deleted. */
  const _submitBusinessPay = useOnce(async () => {
    // If the second check fails, it ends here without sending the form, even though the fee check
    // let the amount through.
    if (isComplete()) await screen.dispatch(kind.send(screen))
  })

  // The title joins the kind's word, the name of the label and 单, so a new payment under a label
  // named 借支 would read 新增借支单.
  return (
    <Page
      title={`${kind.title}${StatusTool.getBusinessPayLabel(label)}单`}
      scrolls
      scroller={scroller}
      back={() => confirmLeave(screen.navigation.goBack)}
      right={right?.(screen)}
      bottom={<WideButton title="提交审批" onPress={submit} />}
    >
      <View style={styles.block}>
        <CauseRow screen={screen} />
        <DatasetRow screen={screen} name={unit} />
        <AmountInputRow
          name="金额"
          isRequest
          placeHolder="请输入金额"
          defaultValue={amount}
          onChangeText={(text) => screen.setState({ amount: kind.keepAmount(text) })}
        />
        <WriteOffSwitch value={isWriteOff} change={(isWriteOff) => screen.setState({ isWriteOff })} />
      </View>
      {toOthers && (
        <View style={styles.block}>
          <PaidDetailsRow screen={screen} type={Constants.Progress_Business_Pay} />
        </View>
      )}
      <View style={styles.block}>
        <PayeeBlock screen={screen} title={payee} />
      </View>
      <View style={styles.block}>
        <DayRow name={day} day={date} choose={(date) => screen.setState({ date })} />
        <ApprovalRow screen={screen} type={Constants.Progress_Business_Pay} menu={kind.processMenu} />
        <TextAreaRow
          name="备注"
          defaultValue={remark}
          onChangeText={(remark) => screen.setState({ remark })}
          {...kind.remark}
        />
      </View>
      <View style={styles.block}>
        {toOthers ? (
          <RelationRows screen={screen} type="PAY" planChosen={kind.planChosen} />
        ) : (
          <ProjectRows screen={screen} required />
        )}
        <AttachmentUploader ref={screen.part('files')} documents={documents} onExpanded={bringEnd} />
      </View>

      <FiledPopup screen={screen} />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
})
