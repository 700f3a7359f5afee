/*
 * Shows a charge-up bill with its documents and, while it waits for its order, a button to produce
 * that order at once. The button only opens the popup, handing it the bill's id; the order is
 * dispatched when the popup calls back with that id. A returned bill can also be opened in the
 * edit form.
 */
import { StyleSheet, View } from 'react-native'
import { InfoColumn } from '@/attachment/InfoColumn'
import { WideButton } from '@/component/base/WideButton'
import { DocumentPage } from '@/page/approval/DocumentPage'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { deepCopy } from '@/service/deepCopy'
import type { ChargeUpAuditDetail } from '@/service/endpoints/chargeUpApi'
import { Tool } from '@/service/Tool'
import { getProduceBillingOrder } from './BillingActions'
import { BillingBaseInfo } from './BillingBaseInfo'
import { EarlySettlementPopup } from './EarlySettlementPopup'
import type { EarlySettlementPopupHandle } from './EarlySettlementPopup'
import type { ChargeUpRoutes } from './routes'

/** A charge-up bill, which can be settled ahead of its day. */
export function BillingDetail() {
  // The state starts from the bill in the route params, under the name approvalDetail that
  // BillingBaseInfo reads.
  const [{ approvalDetail }, screen] = useScreen<
    { approvalDetail: ChargeUpAuditDetail },
    ChargeUpRoutes['BillingDetail'],
    { early: EarlySettlementPopupHandle }
  >(({ billingDetail }) => ({ approvalDetail: billingDetail }))
  const { chargeUpDetail, process, documents } = approvalDetail
  // The defaults let the page draw without a bill. The id 0 is falsy, and the popup produces no
  // order for such an id.
  const { id = 0, title, status, dealStatus } = chargeUpDetail?.chargeUp ?? {}
  // Three things must hold for the button: the caller did not hide it, the bill is accepted, and
  // no deal status has been set yet.
  const isWaiting = !screen.params.isHideBtn && status === Constants.ACCEPT && Tool.isEmptyString(dealStatus)
  const edit = () => screen.navigation.push('EditBilling', { detailData: deepCopy(approvalDetail) })
  return (
    <DocumentPage
      screen={screen}
      title={title}
      edit={isReturned(process) && edit}
      tabs={[
        [
          '基本信息',
          <View key="info" style={styles.tab}>
            <InfoColumn documents={documents}>
              <BillingBaseInfo screen={screen} payee="收款人" />
            </InfoColumn>
            {isWaiting && (
              <View style={styles.bar}>
                <WideButton title="立即生成订单" onPress={() => screen.early.show(id)} />
              </View>
            )}
          </View>,
        ],
      ]}
    >
      <EarlySettlementPopup
        ref={screen.part('early')}
        produceOrder={(id) => screen.dispatch(getProduceBillingOrder(id, screen))}
      />
    </DocumentPage>
  )
}

/**
 * The tab fills the page.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  bar: { flexDirection: 'row', backgroundColor: 'white' },
})
