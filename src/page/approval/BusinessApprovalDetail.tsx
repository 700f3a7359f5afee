import { AccountRows } from '@/component/AccountRows'
import { FormRow } from '@/component/FormRow'
import { WrapFormRow } from '@/component/WrapFormRow'
import { getShopOrderDetail } from '@/page/shop/ShopActions'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { ApprovalPage } from './ApprovalPage'
import { InfoColumn } from './InfoColumn'
import type { ApprovalRoutes } from './routes'
import { mayEdit } from './standing'

const { add, sub, toDecimal2, toThousands } = ComputeUtils

/** What the person, the day and the unit are called, by the label of the payment. */
const captions: Record<string, readonly [person: string, day: string, unit: string]> = {
  [Constants.Label_Borrow]: ['借支人', '还款日期', '出借单位'],
  [Constants.Label_Expense]: ['报销人', '报销日期', '出借单位'],
  [Constants.Label_Receive]: ['收款方', '付款日期', '付款单位'],
}
const otherwise = ['收款方', '收款日期', '出借单位'] as const

/** A business payment with its approval. */
export function BusinessApprovalDetail() {
  const [{ approvalDetail }, screen] = useScreen((params: ApprovalRoutes['BusinessApprovalDetail']) => ({
    approvalDetail: params.approvalDetail,
  }))
  const { dealing, process, documents, dataSet, mallDetails } = approvalDetail
  const { label = '', verifiable, tradeType } = dealing
  const [person, day, unit] = captions[label] ?? otherwise
  const user = useUser()
  const edit = () =>
    screen.navigation.navigate('EditBusinessPay', { label, detailData: approvalDetail, refreshDetail: () => {} })
  const total = mallDetails?.reduce((sum, line) => add(sum, line.total), 0)
  const openOrder = () => mallDetails?.[0] && screen.dispatch(getShopOrderDetail(mallDetails[0].id, screen))

  return (
    <ApprovalPage
      screen={screen}
      title={dealing.title}
      edit={mayEdit(process, dealing.creatorId, user.id) && edit}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            <FormRow name="提报时间" value={Tool.getDate(dealing.createTime, 'yyyy-MM-dd hh:mm:ss')} />
            <FormRow name="业务事由" value={dealing.title} />
            {label === Constants.Label_Receive && (
              <>
                <FormRow name="关联合同" value={dealing.contr} />
                <FormRow name="合同条件" value={dealing.contrPlan} />
              </>
            )}
            <FormRow name="所属项目" value={dealing.proj} />
            <FormRow name="付款金额（元）" value={toThousands(dealing.amount)} valueColor={Color.themeColor} />
            {!!mallDetails?.length && (
              <FormRow name="明细" isArrow value={`合计:${toDecimal2(total)}`} edit={openOrder} />
            )}
            <FormRow name="是否需要核销" value={verifiable ? '是' : '否 '} />
            {verifiable && (
              <FormRow name="待核销金额（元）" value={toThousands(sub(dealing.amount, dealing.verifiedAmount))} />
            )}
            <FormRow name={person} value={dealing.client} />
            <FormRow name={unit} value={dataSet} />
            <FormRow name={day} value={Tool.getDate(dealing.day, 'yyyy-MM-dd') || '-'} />
            <FormRow name="申请人" value={dealing.creator} />
            {process && <FormRow name="审批编号" value={process.id} />}
            <FormRow name="支付方式" value={StatusTool.getTradeType(tradeType)} />
            <AccountRows
              tradeType={tradeType}
              account={dealing.payeeAccount}
              bank={dealing.payeeBank}
              branch={dealing.payeeBranch}
            />
            <WrapFormRow name="备注" value={dealing.remark} />
          </InfoColumn>,
        ],
      ]}
    />
  )
}
