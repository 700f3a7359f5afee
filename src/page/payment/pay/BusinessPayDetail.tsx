/*
 * Shows one payment, either from a detail that came along in the route params or, with only an id
 * there, after reading it. From then on the detail lives in the screen's state, where a fresh read
 * or a changed repayment replaces it. The title, the tabs, the edit button and the repay bar are
 * derived from that state on each render, so replacing the detail is enough to bring the page up
 * to date.
 */
import { StyleSheet, View } from 'react-native'
import { InfoColumn } from '@/attachment/InfoColumn'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { DocumentPage } from '@/page/approval/DocumentPage'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { toThousands } from '@/service/money'
import { BorrowInfoPanel } from '../borrow/BorrowInfoPanel'
import { outstanding, withRepayment } from '../repay/repayable'
import { getRepaymentDetail } from '../repay/RepaymentActions'
import type { PaymentRoutes } from '../routes'
import { refreshBusinessDetail } from './BusinessPayActions'
import { PaymentOrderPanel } from './PaymentOrderPanel'
import { PaymentRows } from './PaymentRows'

/** A payment that somebody asked for, from its approval to its order and its repayments. */
export function BusinessPayDetail() {
  const [, { params }] = useScreen<object, PaymentRoutes['BusinessPayDetail']>({})
  // The params come in two shapes, and the presence of the key, not its value, decides between
  // them: the first branch reads progressId, the second businessPayId.
  if ('approvalDetail' in params) return <Payment id={params.progressId} detail={params.approvalDetail} />
  return <UnreadPayment id={params.businessPayId} />
}

function UnreadPayment({ id }: { id: Id }) {
  const { data, covers } = useLoaded(() => Api.businessApproval(undefined, `${id}/audit/v2`))
  // Payment is mounted only once there is data, because it takes the detail as the starting value
  // of its state.
  return data ? <Payment id={id} detail={data} /> : <Page white>{covers}</Page>
}

function Payment({ id, detail }: { id: Id; detail: BusinessPayDetailData }) {
  const [{ approvalDetail }, screen] = useScreen({ approvalDetail: detail, isRepaying: false }, (page) => {
    // A repayment that was filed from here changes what is left to repay.
    page.listen('Repayment_New', () => {
      // The flag is read when the event arrives, not when the listener is set up. For the same
      // reason refresh may be a const declared further down: it has its value by then.
      if (page.state.isRepaying) refresh()
    })
    page.listen('Repayment_Status_Changed', (change) =>
      page.setState({ approvalDetail: withRepayment(page.state.approvalDetail, change) }),
    )
  })
  const { dealing, process, documents, order, dataSet, payer } = approvalDetail
  const { label = '', title = '', amount } = dealing
  const isBorrowed = label === Constants.Label_Borrow
  // Counted for the signed-in user. The same number decides on the repay bar and goes along as
  // noVerifiedAmount, so with 0 left there is no way to file a repayment from here.
  const left = outstanding(approvalDetail, useUser().id)

  const refresh = () => screen.dispatch(refreshBusinessDetail(id, screen))
  const edit = () =>
    screen.navigation.navigate('EditBusinessPay', { label, detailData: approvalDetail, refreshDetail: refresh })
  const openRepayment = (repaymentId: Id, index: number) => {
    // A repayment opened to be looked at is not one filed from here, so a Repayment_New that
    // follows must not cause a refresh.
    screen.setState({ isRepaying: false })
    screen.dispatch(getRepaymentDetail(repaymentId, index, screen))
  }
  const repay = () => {
    // Set before the page for the repayment opens, so that Repayment_New finds it true and the
    // payment is read again.
    screen.setState({ isRepaying: true })
    screen.navigation.navigate('NewRepayment', {
      sheetId: dealing.id,
      detailData: approvalDetail,
      noVerifiedAmount: left,
    })
  }
  // Without an order the tabs array holds only the details, and alwaysTabs is false. With one it
  // gains the order's tab, and that of the approval only where process is missing.
  return (
    <DocumentPage
      screen={screen}
      white
      title={isBorrowed ? `借支-${title}-${toThousands(amount)}元` : title}
      edit={isReturned(process) && edit}
      alwaysTabs={!!order}
      tabs={[
        [
          '单据详情',
          isBorrowed ? (
            <BorrowInfoPanel key="info" detail={approvalDetail} openRepayment={openRepayment} />
          ) : (
            <InfoColumn key="info" documents={documents}>
              <PaymentRows screen={screen} otherwise={['业务对象', '业务时间']} />
            </InfoColumn>
          ),
        ],
        ...(order
          ? [['订单详情', <PaymentOrderPanel key="order" order={order} dataSet={dataSet} payer={payer} />] as const]
          : []),
        // The order of a payment without an approval has an empty tab beside it.
        ...(order && !process ? [['审批流程', null] as const] : []),
      ]}
    >
      {left > 0 && (
        <View style={styles.bar}>
          <WideButton title="去还款" onPress={repay} />
        </View>
      )}
    </DocumentPage>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white' },
})
