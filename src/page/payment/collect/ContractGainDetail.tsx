/*
 * Renders one contract receipt read-only, from the `approvalDetail` that the opener puts into the
 * route's parameters. Nothing is loaded here: the parameter becomes the screen's state and the
 * rows read from it, `balance` holding the receipt and `documents` going to the attachment column.
 * The one way onward is the row that opens the contract, which needs both `showContract` in the
 * parameters and a `balance`.
 */
import { InfoColumn } from '@/attachment/InfoColumn'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { getContracDetail } from '@/page/contract/ContractDetailActions'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { moneyOrNothing, sub, toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { PaymentRoutes } from '../routes'

/** Money that came in by a contract. */
export function ContractGainDetail() {
  const [{ approvalDetail }, screen] = useScreen(({ approvalDetail }: PaymentRoutes['ContractGainDetail']) => ({
    approvalDetail,
  }))
  const { balance, dataSet, documents } = approvalDetail
  // `balance` may be absent, so the empty object keeps this from throwing and leaves both amounts
  // undefined. What is still to be written off is their difference: 500 received with 200 verified
  // shows 300.
  const { amount, verifiedAmount } = balance ?? {}
  // Takes the contract's id, `contrId`, and not the id of the receipt on show.
  const openContract = (id: Id) =>
    screen.dispatch(getContracDetail(id, Constants.Approval_Mine_Apply, '', false, screen))
  return (
    <Page title={balance?.title}>
      <InfoColumn
        documents={documents}
        after={
          screen.params.showContract &&
          balance && (
            <FormRow
              name="查看合同"
              nameColor={Color.themeColor}
              isArrow
              edit={() => openContract(balance.contrId)}
              marginTop={5}
            />
          )
        }
      >
        <FormRow name="提报时间" value={Tool.getDate(balance?.createTime, 'yyyy-MM-dd hh:mm:ss')} />
        <FormRow name="收款单位" value={dataSet} />
        <FormRow name="付款方全称" value={balance?.client} />
        <FormRow name="收款金额（元）" value={moneyOrNothing(amount)} />
        <FormRow name="待核销金额（元）" value={toDecimal2(sub(amount, verifiedAmount))} />
        <FormRow name="收付款方式" value={balance?.usePay ? 'Fenvora收款' : '人工收款'} />
        <WrapFormRow name="备注" value={balance?.title} />
      </InfoColumn>
    </Page>
  )
}
