/*
 * Draws and submits the form for a charge-up bill, both for a new one and for a saved one; the
 * kind passed in supplies the initial state and the final request. The rows write to one screen
 * state, from which the checks and the amount are worked out. Submitting goes through the checks,
 * then a check of the fee, and only then through the kind's own send.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { FutureDateWheelPicker } from '@/component/wheel/FutureDateWheelPicker'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { CauseRow } from '@/page/payment/form/CauseRow'
import { ContractChoiceRows, takeContract } from '@/page/payment/form/ContractChoiceRows'
import { DatasetRow } from '@/page/payment/form/DatasetRow'
import { PayeeBlock } from '@/page/payment/form/PayeeBlock'
import { ProjectRow } from '@/page/payment/form/ProjectRows'
import { WriteOffSwitch } from '@/page/payment/form/WriteOffSwitch'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import { toDecimal2 } from '@/service/money'
import { statementField } from '@/service/statements'
import type { DetailFlag } from '@/service/status/billing'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { billedAmount, billedProject, billingChecks } from './bill'
import type { BillingFormState } from './bill'
import { checkBillingFee, getBillingContract, getContractPlan } from './BillingActions'
import { BillingDetailMenu } from './BillingDetailMenu'
import { BillingRelationSwitch } from './BillingRelationSwitch'
import { openStatement } from './openStatement'

/** Where a new bill and a saved one differ. */
export interface BillingKind<Params> {
  title: string
  /**
   * Builds the whole first state from the route params, before anything is drawn.
   */
  start(params: Params): BillingFormState
  /** Fills in what the user will most likely choose. */
  opened(screen: ApprovedForm<BillingFormState, Params>): void
  /** The kind of detail can be chosen; a saved bill keeps its own. */
  isNew: boolean
  /**
   * Returns the thunk that files the bill; the form dispatches it after both checks.
   */
  send(screen: ApprovedForm<BillingFormState, Params>): Thunk
}

interface BillingFormProps<Params> {
  kind: BillingKind<Params>
  /**
   * Attachments the bill has already, handed to the uploader to start with.
   */
  documents?: readonly Attachment[] | null
  /**
   * Draws the right side of the page's header; it gets the screen, so it can read the form or
   * navigate.
   */
  right?: (screen: ApprovedForm<BillingFormState, Params>) => ReactNode
}

/** The form that books a cost now, to be paid later. */
export function BillingForm<Params>({ kind, documents, right }: BillingFormProps<Params>) {
  // The handlers below read screen.state instead of the state of this render, because they may run
  // after later changes or after a wait.
  const [state, screen] = useScreen<BillingFormState, Params, ApprovedFormParts>(kind.start, kind.opened)
  // The kind of detail decides about the amount: with a statement field it is shown read-only from
  // billedAmount, otherwise it is typed and stored through toDecimal2. Likewise withProject
  // decides between the project row and the contract rows.
  const { amount, detailFlag, isWriteOff, payDate, remark, withProject } = state
  const dayMenu = useRef<PopupHandle>(null)
  const detailMenu = useRef<PopupHandle>(null)
  const { scroller, bringEnd } = useEndInSight()
  // Shared by both steps of submitting, so the same checks run before the fee is looked at and
  // again before the bill is sent.
  const isComplete = () => passes(billingChecks(screen.state))
  // Refers to _submitBilling, which is declared further down. That works because the name is
  // looked up only when the button is pressed, after the render has finished.
  const submit = useOnce(async () => {
    const { cause, detailFlag } = screen.state
    // The cause and the kind of detail are tested here too, since their fields are read in the
    // next step and the types allow them to be missing.
    if (!isComplete() || !cause || !detailFlag) return
    // The fee check receives _submitBilling as a callback, so this function sends nothing itself.
    await screen.dispatch(checkBillingFee(billedAmount(screen.state), detailFlag.feeType, cause.id, { _submitBilling }))
  })
  /** Runs once the amount may be asked for. Meanwhile the account may have turned out to be deleted. */
  const _submitBilling = useOnce(async () => {
    // Checks anew, because the state can have changed while the fee check was running.
    if (isComplete()) await screen.dispatch(kind.send(screen))
  })
  const _selectDetailFlag = (flag: DetailFlag) => {
    // Shadows the state of the render with the one current at the time of the choice.
    const { state, setState } = screen
    // Tells whether this kind of detail has an editor. If it has, the flag is not stored yet, so
    // leaving the editor without saving keeps the former kind and statement. A saved bill passes
    // no amount.
    const hasEditor = openStatement(screen, {
      flag,
      held: state,
      project: billedProject(state),
      amount: kind.isNew ? state.amount : undefined,
      // The statement and its flag are stored in one step, so they cannot disagree.
      take: (statement) => setState({ ...statement, detailFlag: flag }),
    })
    // Without an editor there is no statement to wait for, and the flag alone completes the
    // choice.
    if (!hasEditor) setState({ detailFlag: flag })
  }
  const chooseDetail = () => {
    // A new bill picks a kind first. A saved one skips the menu and reopens the editor of the kind
    // it has; if that kind has no editor, the same flag is merely stored again.
    if (kind.isNew) detailMenu.current?.show()
    else if (detailFlag) _selectDetailFlag(detailFlag)
  }
  // The action gets the members of the screen plus a callback for the chosen contract, which
  // takeContract then writes into the form.
  const chooseContract = () =>
    screen.dispatch(getBillingContract({ ...screen, _selectContract: (contract) => takeContract(screen, contract) }))
  // Shared by the payment day and the detail, two required rows whose value is chosen elsewhere
  // and not typed.
  const row = { isRequest: true, isArrow: true }

  return (
    <Page
      title={kind.title}
      scrolls
      scroller={scroller}
      back={() => confirmLeave(screen.navigation.goBack)}
      right={right?.(screen)}
      bottom={<WideButton title="提交审批" onPress={submit} />}
    >
      <View style={styles.block}>
        <CauseRow screen={screen} />
        <DatasetRow screen={screen} name="付款单位" />
        {statementField(detailFlag?.value) ? (
          <FormRow name="挂账金额（元）" isRequest value={billedAmount(state)} />
        ) : (
          <AmountInputRow
            name="挂账金额（元）"
            isRequest
            placeHolder="请输入金额"
            defaultValue={amount}
            onChangeText={(text) => screen.setState({ amount: toDecimal2(text) })}
          />
        )}
        <WriteOffSwitch value={isWriteOff} change={(isWriteOff) => screen.setState({ isWriteOff })} />
      </View>
      <View style={styles.block}>
        <PayeeBlock screen={screen} title="收款方" />
      </View>
      <View style={styles.block}>
        <FormRow
          name="预计支付日期"
          value={payDate ? Tool.getDate(payDate, 'yyyy-MM-dd') : ''}
          edit={() => dayMenu.current?.show()}
          {...row}
        />
        <ApprovalRow screen={screen} type={Constants.Progress_BILLING} menu />
        <TextAreaRow
          name="备注"
          placeHolder="请输入备注内容（50个字以内）"
          maxNum={50}
          defaultValue={remark}
          onChangeText={(remark) => screen.setState({ remark })}
        />
      </View>
      <View style={styles.block}>
        <BillingRelationSwitch
          withProject={withProject}
          relatedProjectOrContract={(withProject) => screen.setState({ withProject })}
        />
        {withProject ? (
          <ProjectRow screen={screen} required />
        ) : (
          <ContractChoiceRows screen={screen} chooseContract={chooseContract} openPlans={getContractPlan} />
        )}
        <FormRow name="明细" value={detailFlag?.name} edit={chooseDetail} {...row} />
        <AttachmentUploader ref={screen.part('files')} documents={documents} onExpanded={bringEnd} />
      </View>

      <FutureDateWheelPicker ref={dayMenu} selectDate={(payDate) => screen.setState({ payDate })} />
      <BillingDetailMenu ref={detailMenu} selectDetailFlag={_selectDetailFlag} />
      <FiledPopup screen={screen} />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
})
