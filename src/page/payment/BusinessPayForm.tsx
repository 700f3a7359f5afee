/*
 * Renders the payment request form used for both new and saved payments; whatever differs between
 * the two comes in through a `PayFormKind`. The values live in one `PayForm` state from
 * `useScreen`: rows read it and write patches back with `setState`. The label in that state
 * decides the captions and which blocks appear. Pickers and popups are mounted at the end of the
 * page and reached through refs, most of them registered on the screen so that thunks given the
 * screen can reach them. Submitting goes from the local checks to `checkBusinessFee`, which
 * receives the kind's `submit` as a callback.
 */
import { useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { getDatasetList } from '@/component/popup/DatasetActions'
import { DateWheelPicker } from '@/component/wheel/DateWheelPicker'
import { FeeLabelPicker } from '@/component/wheel/FeeLabelPicker'
import type { FeeLabelPickerHandle } from '@/component/wheel/FeeLabelPicker'
import { FormRow } from '@/component/row/FormRow'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { useEndInSight } from '@/component/list/useEndInSight'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { WideButton } from '@/component/base/WideButton'
import { ApprovalRow } from '@/page/approval/ApprovalRow'
import { confirmLeave, once, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { checkBusinessFee, getBusinessFeeLabel } from './BusinessPayActions'
import { PaidDetailsRow } from './PaidDetailsRow'
import { PayeeBlock } from './PayeeBlock'
import { payChecks } from './payChecks'
import type { PayForm } from './payForm'
import { captionsOf } from './payLabels'
import { ProjectRows } from './ProjectRows'
import { RelationRows } from './RelationRows'
import { WriteOffSwitch } from './WriteOffSwitch'

/**
 * Handles that `screen.part(...)` attaches by ref. Each key here has to match the name passed to
 * `part` in the markup, because that is how a thunk holding the screen finds the popup or
 * uploader.
 */
interface Parts {
  files: AttachmentUploaderHandle
  submitSucMenu: TextPopupHandle
  businessReason: FeeLabelPickerHandle
  companyFormMenu: BottomListMenuHandle<AccountingSet>
}
export type PayFormPage<Params = unknown> = Screen<PayForm, Params> & Parts

/** Where a new payment and a saved one differ. */
export interface PayFormKind<Params> {
  /**
   * Put in front of the label's own text and 单 to make the page title.
   */
  title: '新增' | '编辑'
  /**
   * Builds the initial form state from the route parameters; it is handed to `useScreen` together
   * with `opened`.
   */
  start(params: Params): PayForm
  /** Fills in what the user will most likely choose. */
  opened(screen: PayFormPage<Params>): void
  /** How the form keeps a typed amount. */
  keepAmount(typed: string): string
  /** The template of the approval is chosen from a menu here, not on the page for its approvers. */
  processMenu: boolean
  /**
   * Spread last into the remark row, so it would overrule a prop of the same name set there.
   */
  remark: { placeHolder: string; maxNum?: number }
  /** Somebody of whom only the name is known may be paid. */
  paysNames: boolean
  /**
   * Reaches the form through `RelationRows`, which is rendered only for `Label_Receive`, so with
   * other labels it is not called. A plan picked by hand is reported only if it has an id.
   */
  planChosen?(contractId: number, planId: number | null): void
  /**
   * Returns the thunk that sends the form. It is dispatched only after the checks have passed a
   * second time, and it should read its values from `screen.state`.
   */
  submit(screen: PayFormPage<Params>): Thunk
}

interface BusinessPayFormProps<Params> {
  kind: PayFormKind<Params>
  documents?: readonly Attachment[] | null
  right?: (screen: PayFormPage<Params>) => ReactNode
}

/** The form in which somebody asks the company for money. */
export function BusinessPayForm<Params>({ kind, documents, right }: BusinessPayFormProps<Params>) {
  const [state, screen] = useScreen<PayForm, Params, Parts>(kind.start, kind.opened)
  const { label, cause, fromCompany, amount, isWriteOff, date, remark } = state
  const { payee, day, unit } = captionsOf(label, '', '')
  // Switches two places at once: with `Label_Receive` the paid details are shown and the relation
  // may be a project or a contract; otherwise the details are left out and a project is required.
  const toOthers = label === Constants.Label_Receive
  const dayMenu = useRef<PopupHandle>(null)
  const { scroller, bringEnd } = useEndInSight()
  // The lazy initializer builds the handler a single time for the mounted form, so whatever `once`
  // remembers survives re-rendering. For the same reason the handler must not use `state`,
  // `amount` or `label` from the render above: it would keep the values of the first render.
  const [submit] = useState(() => {
    // A function rather than a value, since it runs twice against the current state: at the press
    // and again just before sending.
    const isComplete = () => passes(payChecks(screen.state, kind.paysNames))
    return once(async () => {
      // These names shadow the outer ones on purpose, to take what the form holds at the moment of
      // the press.
      const { amount, label, cause } = screen.state
      if (!isComplete() || !cause) return
      // Meanwhile the account may have turned out to be deleted.
      const _submitBusinessPay = once(() => isComplete() && screen.dispatch(kind.submit(screen)))
      // Nothing is sent from here directly. The payment goes out when `checkBusinessFee` calls
      // `_submitBusinessPay`; if it does not call it, the form simply stays as it is.
      await screen.dispatch(checkBusinessFee(amount, label, cause.id, { _submitBusinessPay }))
    })
  })
  const row = { isRequest: true, isArrow: true }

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
        <FormRow name="事由" value={cause?.name} edit={() => screen.dispatch(getBusinessFeeLabel(screen))} {...row} />
        <FormRow name={unit} value={fromCompany?.name} edit={() => screen.dispatch(getDatasetList(screen))} {...row} />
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
        <FormRow name={day} value={Tool.getDate(date, 'yyyy-MM-dd')} edit={() => dayMenu.current?.show()} {...row} />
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

      <FeeLabelPicker
        ref={screen.part('businessReason')}
        selectReason={(cause) => cause && screen.setState({ cause })}
      />
      <BottomListMenu
        ref={screen.part('companyFormMenu')}
        selectProgress={(fromCompany) => screen.setState({ fromCompany })}
      />
      <DateWheelPicker ref={dayMenu} selectDate={(date) => screen.setState({ date })} />
      <SubmitSuccessPopup
        ref={screen.part('submitSucMenu')}
        backWithSuc={() => screen.navigation.navigate('Approval', { mineApply: true })}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
})
