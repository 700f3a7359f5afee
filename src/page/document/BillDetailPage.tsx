import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { mayEdit } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Constants } from '@/service/Constants/Constants'
import { BillApprovalBar } from './BillApprovalBar'
import { BillApprovalTab } from './BillApprovalTab'
import { BillInfoTab } from './BillInfoTab'
import type { DocumentRoutes } from './routes'
import { getTradeInstanceDetail, getTradeInstanceOrderDetail } from './TradeInstanceActions'
import type { BillState } from './TradeInstanceActions'

type Params = DocumentRoutes['BillDetailPage']

function load(screen: Screen<BillState, Params>) {
  const { id, routeName, pushType } = screen.params
  const isOrder = routeName === 'MessageJump' || pushType === Constants.PUSH_ORDER
  screen.dispatch((isOrder ? getTradeInstanceOrderDetail : getTradeInstanceDetail)(id, screen))
}

/** A document of any kind: what it says, how its approval went, and what the user may do with it. */
export function BillDetailPage() {
  const [{ billData, isloading }, screen] = useScreen<BillState, Params>(
    { billData: null, isloading: true },
    (opened) => {
      load(opened)
      opened.listen('Notify_Refresh_Billing_Detail', () => load(opened))
    },
  )
  const { isWriteOff, routeName, pushType, refreshList } = screen.params
  const isApproved = !isWriteOff && routeName !== 'OrderCenterList' && pushType !== Constants.PUSH_ORDER
  const process = billData?.process
  const edit = () =>
    screen.navigation.navigate(billData?.type === 'BOTH' ? 'EditTransferBill' : 'EditBill', {
      billData,
      refreshList() {
        load(screen)
        refreshList?.()
      },
    })
  const button = mayEdit(process, billData?.creatorId, useUser().id) && (
    <NavBarButton white rightFunc={edit}>
      编辑
    </NavBarButton>
  )

  return (
    <Page white title={billData?.title} right={button}>
      {isloading ? (
        <Waiting />
      ) : (
        <SwipeTabs
          activeColor="#3D5EFF"
          underlined={false}
          tabs={[
            ['单据详情', <BillInfoTab key="info" billData={billData} />],
            ['审批流程', <BillApprovalTab key="approval" process={process} />],
          ]}
        />
      )}
      {isApproved && <BillApprovalBar screen={screen} progress={process} />}
    </Page>
  )
}

/** Turns in the middle of the screen: the progress of the request lies over it, and the two look like one. */
function Waiting() {
  const height = useWindowDimensions().height - 2 * Constants.navHeight
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color="#999999" style={{ height }} />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
})
