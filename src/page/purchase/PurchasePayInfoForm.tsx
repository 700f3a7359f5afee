/*
 * Draws the payment side of the purchase form: payer and payee, amount and summary, project and
 * approval, and the attachments. Its values live in the state of the screen it is given, shared
 * with the list of items. The amount follows from those items and can't be typed. Submitting is
 * left to the `submit` of the parent, which knows how the form is sent.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { foot } from '@/component/base/card'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { FormScroll } from '@/component/page/FormScroll'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { DateWheelPicker } from '@/component/wheel/DateWheelPicker'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { DatasetRow } from '@/page/payment/form/DatasetRow'
import { PayeeBlock } from '@/page/payment/form/PayeeBlock'
import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { WriteOffSwitch } from '@/page/payment/form/WriteOffSwitch'
import type { Binds } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { costOf } from './purchase'
import type { PurchaseForm } from './purchase'

interface PurchasePayInfoFormProps {
  /**
   * The second half of the type adds `part`, by which the uploader is bound to the screen under
   * the name "files".
   */
  screen: ApprovedForm<PurchaseForm> & Binds<ApprovedFormParts>
  /**
   * Attachments that a stored purchase already has; a new one passes none.
   */
  documents?: readonly Attachment[] | null
  submit: () => void
}

/** Who pays for the materials, whom, and how. */
export function PurchasePayInfoForm({ screen, documents, submit }: PurchasePayInfoFormProps) {
  // `items` is read here only for the amount, so a change in the other tab shows up in this one.
  const { items, title, isWriteOff, needTime, remark } = screen.state
  // A handle to the date picker, which the row for the needed day opens. It is null until the
  // picker is mounted, hence the `?.` at the tap.
  const dayMenu = useRef<PopupHandle>(null)
  // The two belong together: `scroller` goes to the scroll view and `bringEnd` to the uploader.
  // The attachments are the last block, so when they expand, the new part would lie below the
  // visible area.
  const { scroller, bringEnd } = useEndInSight()
  // The amount is the cost of the items, worked out at each render. An unset day gives an empty
  // text and is not formatted. The uploader has to be mounted when the form is sent, because the
  // sending action takes the files from it through the screen. The button, the date picker and the
  // popup stand outside the scroll view, so they don't move with the rows.
  return (
    <View style={styles.tab}>
      <FormScroll ref={scroller}>
        <View style={styles.block}>
          <DatasetRow screen={screen} name="付款单位" />
          <PayeeBlock screen={screen} title="收款方" />
        </View>
        <View style={styles.block}>
          <FormRow name="付款金额（元）" value={toDecimal2(costOf(items))} />
          <TextInputRow
            name="付款摘要"
            isRequest
            words
            placeHolder="请输入"
            defaultValue={title}
            onChangeText={(title) => screen.setState({ title })}
          />
          <WriteOffSwitch value={isWriteOff} change={(isWriteOff) => screen.setState({ isWriteOff })} />
        </View>
        <View style={styles.block}>
          <ProjectRows screen={screen} required />
          <FormRow
            name="需用时间"
            isArrow
            value={needTime ? Tool.getDate(needTime, 'yyyy-MM-dd') : ''}
            edit={() => dayMenu.current?.show()}
          />
          <TextInputRow
            name="备注"
            words
            placeHolder="请输入"
            defaultValue={remark}
            onChangeText={(remark) => screen.setState({ remark })}
          />
          <ApprovalRow screen={screen} type={Constants.Progress_Purchase_Pay} menu />
        </View>
        <View style={styles.block}>
          <AttachmentUploader ref={screen.part('files')} documents={documents} onExpanded={bringEnd} />
        </View>
      </FormScroll>
      <View style={foot}>
        <WideButton title="提交审批" onPress={submit} />
      </View>

      <DateWheelPicker ref={dayMenu} selectDate={(needTime) => screen.setState({ needTime })} />
      <FiledPopup screen={screen} />
    </View>
  )
}

/**
 * `tab` fills the height it is given, which keeps the foot with the button below the scrolling
 * part.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  block: { marginBottom: 8 },
})
