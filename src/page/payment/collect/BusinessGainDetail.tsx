/*
 * Shows one business receipt with its documents and payment state, and lets the user bring up the
 * payment code while payment is pending. The page loads the detail and passes it down to the rows;
 * a tap on the state row travels back up and dispatches the request for the code. Closing the
 * popup loads the detail again, so that a payment made in the meantime becomes visible.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/payment'
import { InfoColumn } from '@/attachment/InfoColumn'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import { RowFrame } from '@/component/row/RowFrame'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessGain } from '@/service/endpoints/businessApi'
import { sub, toDecimal2, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { PaymentRoutes } from '../routes'
import { getBusinessGainUrl } from './BusinessGainActions'
import { PaymentCodePopup } from './PaymentCodePopup'
import type { PaymentCodeHandle } from './PaymentCodePopup'

/** Money that the company collects, and whether it has come in. */
export function BusinessGainDetail() {
  // The third type argument names the parts of the screen. The popup registers itself as
  // paymentCode through screen.part, and the dispatched action reaches it through the same screen.
  const [, screen] = useScreen<object, PaymentRoutes['BusinessGainDetail'], { paymentCode: PaymentCodeHandle }>({})
  const id = screen.params.businessGainId
  // The rows wait for data, while covers and the popup are rendered regardless of it.
  const { data, load, covers } = useLoaded(() => Api.businessPayDetail(undefined, id))
  const askCode = () => void screen.dispatch(getBusinessGainUrl(id, screen))
  /** The payer may have paid while the code was in sight. */
  const codeClosed = () =>
    unseen(() => {
      // Both are needed: load renews this page, and refreshList the list that opened it, if it
      // passed a callback.
      load()
      screen.params.refreshList?.()
    })
  return (
    <Page title="业务收款单详情">
      {data && (
        <InfoColumn documents={data.documents}>
          <GainRows gain={data.dealing} dataSet={data.dataSet} askCode={askCode} />
        </InfoColumn>
      )}
      <PaymentCodePopup ref={screen.part('paymentCode')} closed={codeClosed} />
      {covers}
    </Page>
  )
}

interface GainRowsProps {
  gain: BusinessGain
  /**
   * Shown as the collecting party. It comes from the detail itself and not from the dealing.
   */
  dataSet?: string
  askCode: () => void
}

function GainRows({ gain, dataSet, askCode }: GainRowsProps) {
  // The open amount is shown only for a verifiable receipt. A missing verifiedAmount counts as 0,
  // so 500 with nothing verified stays 500.
  const { amount, verifiable, verifiedAmount, dealStatus } = gain
  return (
    <>
      <FormRow name="提报时间" value={Tool.getDate(gain.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="业务事由" value={gain.title} />
      <FormRow name="收款单位" value={dataSet} />
      <FormRow name="付款方全称" value={gain.client} />
      <FormRow name="收款金额" value={toDecimal2(amount)} />
      <FormRow name="是否需要核销" value={verifiable ? '是' : '否 '} />
      {verifiable && <FormRow name="待核销金额（元）" value={toThousands(sub(amount, verifiedAmount ?? 0))} />}
      <FormRow name="关联合同" value={gain.contr} />
      <FormRow name="合同条件" value={gain.contrPlan} />
      <FormRow name="所属项目" value={gain.proj} />
      <FormRow name="收款方式" value={gain.usePay ? 'Fenvora收款' : '人工收款'} />
      <FormRow name="申请人" value={gain.creator} />
      <WrapFormRow name="备注" value={gain.remark} />
      <CollectionRow state={dealStatus} askCode={askCode} />
    </>
  )
}

/**
 * Text and colour for each payment state that the page can name.
 */
const states: Record<string, [text: string, color: string]> = {
  [Constants.DEALING]: ['待支付', '#ff031b'],
  [Constants.DONE]: ['支付完成', Color.themeColor],
  [Constants.CLOSED]: ['超时关闭', '#3db33d'],
}

/** As long as the payer has not paid, a tap shows the code again. */
function CollectionRow({ state, askCode }: { state?: string | null; askCode: () => void }) {
  // A state that is null, missing or not in the table gives an empty text, so the row stays but
  // says nothing.
  const [text, color] = states[state ?? ''] ?? ['', '']
  // Decides on both the tap and the code picture, so the picture appears only where a tap does
  // something. Done and closed receipts get no handler.
  const waits = state === Constants.DEALING
  return (
    <RowFrame name="支付状态" onPress={waits ? askCode : undefined}>
      <Text style={[styles.state, { color }]}>{text}</Text>
      {waits && <Picture name="payment_code" width={18} style={styles.code} />}
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  state: { ...bold, flex: 1, fontSize: 16, lineHeight: 22, textAlign: 'right' },
  code: { marginLeft: 8 },
})
