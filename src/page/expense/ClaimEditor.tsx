/*
 * Draws the second step of changing a claim, in blocks for its purpose and amount, the payee, the
 * payment and approval, and the project with its files. All fields live in the claim's state,
 * which the rows read and update. The two buttons only call back: going to the previous step and
 * submitting are left to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { ButtonPair } from '@/component/base/ButtonPair'
import { useEndInSight } from '@/component/list/useEndInSight'
import { WizardStep } from '@/component/page/WizardPage'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { DayRow } from '@/component/wheel/DayRow'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import { CauseRow } from '@/page/payment/form/CauseRow'
import { DatasetRow } from '@/page/payment/form/DatasetRow'
import { PayeeBlock } from '@/page/payment/form/PayeeBlock'
import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { PaidDetailsRow } from '@/page/payment/pay/PaidDetailsRow'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import { moneyOrNothing, toDecimal2 } from '@/service/money'
import { offerOf } from './claim'
import type { ClaimHandle } from './ClaimActions'

interface ClaimEditorProps {
  screen: ClaimHandle
  /**
   * Goes to the uploader as it is and may be missing. The uploader itself is registered as the
   * part named files, which modifyExpense takes from the claim handle to build the body.
   */
  documents?: readonly Attachment[] | null
  preStep: () => void
  submit: () => void
}

/** The second step of a claim that is changed: all that it says beside its invoices. */
export function ClaimEditor({ screen, documents, preStep, submit }: ClaimEditorProps) {
  // The amount can be a number or a text. A number goes through moneyOrNothing before it fills the
  // input, while a text is passed unchanged, so what is already text is not formatted again.
  const { receipts, amount, date, remark } = screen.state
  // Follows the receipts of the first step: it is shown as the usable sum and is the upper limit
  // of the amount input.
  const offer = offerOf(receipts)
  // The two belong together: the scroller goes to the step, and bringEnd is called when the
  // uploader, the last thing on the page, expands.
  const { scroller, bringEnd } = useEndInSight()
  return (
    <WizardStep scroller={scroller} bottom={<ButtonPair other={['上一步', preStep]} main={['提交审批', submit]} />}>
      <View style={styles.block}>
        <CauseRow screen={screen} />
        <DatasetRow screen={screen} name="付款单位" />
        <FormRow name="发票可用金额(元)" value={toDecimal2(offer)} />
        <AmountInputRow
          name="金额"
          isRequest
          placeHolder="请输入金额"
          maxAmount={offer}
          defaultValue={typeof amount === 'number' ? moneyOrNothing(amount) : amount}
          onChangeText={(amount) => screen.setState({ amount })}
        />
      </View>
      <View style={styles.block}>
        <PayeeBlock screen={screen} title="报销人" />
      </View>
      <View style={styles.block}>
        <PaidDetailsRow screen={screen} type={Constants.Progress_EXPENSE} forgets />
        <DayRow name="报销日期" day={date} choose={(date) => screen.setState({ date })} />
        <ApprovalRow screen={screen} type={Constants.Progress_EXPENSE} />
        <TextAreaRow
          name="备注"
          placeHolder="请输入你要备注的内容"
          defaultValue={remark}
          onChangeText={(remark) => screen.setState({ remark })}
        />
      </View>
      <View style={styles.block}>
        <ProjectRows screen={screen} required />
        <AttachmentUploader ref={screen.part('files')} documents={documents} maxCount={50} onExpanded={bringEnd} />
      </View>
    </WizardStep>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
})
