/*
 * Shows one repayment and, to those who may decide, the buttons to close or confirm it. The detail
 * comes with the route and is copied into the screen state, where the actions replace it after a
 * decision; the new status then takes the buttons away. Closing passes through a question,
 * confirming through the account popup, and both end in a dispatched action that gets the screen.
 */
import { useRef } from 'react'
import { AttachmentGrid } from '@/attachment/AttachmentGrid'
import { ButtonPair } from '@/component/base/ButtonPair'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { useEndInSight } from '@/component/list/useEndInSight'
import { FormScroll } from '@/component/page/FormScroll'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { RepaymentDetailData } from '@/service/endpoints/repaymentApi'
import type { CashAccount } from '@/service/endpoints/userApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { getPayAccountList } from '../account/PayPasswordActions'
import { OrderRows } from '../OrderRows'
import type { PaymentRoutes } from '../routes'
import { closeRepayment, confirmRepayment } from './RepaymentActions'
import { RepaymentConfirmPopup } from './RepaymentConfirmPopup'

interface State {
  detailData: RepaymentDetailData
  /**
   * Not shown here. It travels back in Repayment_Status_Changed, so that the page with the list
   * can tell which row changed.
   */
  index?: number
  /** The accounts on which the money may have come in. */
  companyData: CashAccount[]
}

/** Money that somebody gives back. Finance staff confirm here that it came in, or close the repayment. */
export function RepaymentDetail() {
  // The route parameters only seed the state. The accounts start empty, and confirmRepayment later
  // looks up the chosen one in companyData to compare its name with that of the order.
  const [{ detailData }, screen] = useScreen<
    State,
    PaymentRoutes['RepaymentDetail'],
    { poundageAlter: RecordWheelHandle<CashAccount> }
  >(({ detailData, index }) => ({ detailData, index, companyData: [] }))
  const question = useRef<TextPopupHandle>(null)
  const { repayment, order, payee, usePay } = detailData
  // The hook has to stay on the left of &&. On the right it would be skipped once the repayment is
  // decided, and React demands the same hooks on each render.
  const mayDecide = AuthTool.getWriteAuth(useUserAuthes(), 'order') && repayment.status === Constants.Repayment_Dealing
  const { dispatch } = screen
  // Runs when the question is answered with yes; the dialog goes first, so it doesn't cover the
  // message that follows.
  const close = () => {
    question.current?.hide()
    void dispatch(closeRepayment(repayment.id, screen))
  }
  // Confirming starts by fetching the accounts, not by sending anything: the confirmation itself
  // is dispatched by the popup at the bottom, with the id of the account picked there.
  const choose = () => void dispatch(getPayAccountList(Constants.Order_INCOME, screen, true))
  const total = toThousands(order?.totalAmount)
  // The same element is the first tab when there is an order and the whole page when there is
  // none. It needs its key because it stands in the array of tabs.
  const info = <RepaymentPanel key="info" detail={detailData} />
  return (
    <Page
      title="详情"
      white
      bottom={mayDecide && <ButtonPair other={['关闭', () => question.current?.show()]} main={['确认还款', choose]} />}
    >
      {order ? (
        <SwipeTabs
          tabs={[
            ['单据详情', info],
            [
              '订单详情',
              <OrderRows
                key="order"
                order={order}
                other={['付款方', payee]}
                amounts={
                  <>
                    <FormRow name="总金额(元)" value={total} valueColor={Color.themeColor} />
                    <FormRow name="含手续费(元)" value={total} />
                  </>
                }
                usePay={usePay}
              >
                <FormRow name="收款单位" value={order.payee} marginTop={8} />
                <FormRow name="收款账户" value={order.cashAccount} />
                <FormRow name="收款人" value={payee} />
              </OrderRows>,
            ],
          ]}
        />
      ) : (
        info
      )}
      <AlertView ref={question} message="您确定要关闭该还款单吗？" save={close} />
      <RepaymentConfirmPopup
        ref={screen.part('poundageAlter')}
        confirmRepayment={({ id }) => void dispatch(confirmRepayment(repayment.id, id, screen))}
      />
    </Page>
  )
}

/**
 * A component of its own, so that the scroller and the attachments that call bringEnd when
 * expanded belong to the same panel.
 */
function RepaymentPanel({ detail: { repayment, documents } }: { detail: RepaymentDetailData }) {
  const { scroller, bringEnd } = useEndInSight()
  const { creator, createTime, amount, remark } = repayment
  return (
    <FormScroll ref={scroller}>
      <FoldPanel title="基本信息" expanded>
        <FormRow name="还款人" value={creator} />
        <FormRow name="还款时间" value={Tool.getDate(createTime, 'yyyy-MM-dd hh:mm:ss')} />
        <FormRow name="还款金额" value={toThousands(amount)} valueColor={Color.themeColor} />
        <WrapFormRow name="备注" value={remark} />
        <AttachmentGrid documents={documents} expanded onExpanded={bringEnd} />
      </FoldPanel>
    </FormScroll>
  )
}
