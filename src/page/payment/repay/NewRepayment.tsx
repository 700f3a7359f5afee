/*
 * Collects amount, remark and attachments for giving money back and hands them to createRepayment
 * when the button is pressed. The typed values live in the screen state, while the files stay in
 * the uploader and are fetched through its handle at submission. After success createRepayment
 * opens the notice popup, and reading that leads back to the page before.
 */
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { PaymentRoutes } from '../routes'
import { createRepayment } from './RepaymentActions'
import { RepaymentNoticePopup } from './RepaymentNoticePopup'

/**
 * These keys must match the names given to screen.part below; createRepayment finds the notice
 * popup as screen.repaymentNotice.
 */
interface Parts {
  files: AttachmentUploaderHandle
  repaymentNotice: PopupHandle
}

/** Gives back money of the company, in parts or all at once. */
export function NewRepayment() {
  const [, screen] = useScreen<{ amount: string; remark: string }, PaymentRoutes['NewRepayment'], Parts>({
    amount: '',
    remark: '',
  })
  const { params, navigation } = screen
  const { scroller, bringEnd } = useEndInSight()
  const submit = useOnce(async () => {
    // Read at the time of the press, so the latest typed amount counts.
    const { amount } = screen.state
    const { sheetId, detailData } = screen.params
    // Negating the comparison also stops text that is no number: Number('abc') is NaN, NaN > 0 is
    // false, and the message shows. An amount <= 0 test would let NaN through.
    if (!passes([[!(Number(amount) > 0), '请输入金额且大于0']])) return
    await screen.dispatch(createRepayment(amount, sheetId, detailData, screen.files.getFiles(), screen))
  })
  return (
    <Page
      title="还款单"
      white
      scrolls
      scroller={scroller}
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="提交" onPress={submit} />}
    >
      <AmountInputRow
        name="还款金额（元）"
        isRequest
        placeHolder="请输入"
        maxAmount={params.noVerifiedAmount}
        onChangeText={(amount) => screen.setState({ amount })}
      />
      <TextAreaRow
        name="备注"
        maxNum={50}
        placeHolder="请输入备注内容（50个字以内）"
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <AttachmentUploader ref={screen.part('files')} onExpanded={bringEnd} />
      <RepaymentNoticePopup ref={screen.part('repaymentNotice')} backWithSuc={navigation.goBack} />
    </Page>
  )
}
