/*
 * Loads one contract payment by the id in the route and shows it read-only. A payment that has an
 * approval process gets two tabs, the facts and the timeline; one without gets the facts alone.
 * Until data arrives neither is drawn, and the page holds just the covers that useLoaded supplies.
 */
import { ScrollView } from 'react-native'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import { ApprovalTimeline } from '@/page/approval/ApprovalTimeline'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContractBalanceDetail } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { ContractRoutes } from './routes'

/** A payment under one condition of a contract, with the course of its approval. */
export function ContractPayDetail() {
  const [, { params }] = useScreen<object, ContractRoutes['ContractPayDetail']>({})
  // The id becomes part of the request path: contractPayId 12 asks for "12/auditv3".
  const { data, covers } = useLoaded(() => Api.contractPayDetail(undefined, `${params.contractPayId}/auditv3`))
  return (
    <Page title="合同付款单详情">
      {data?.process ? (
        <SwipeTabs
          tabs={[
            ['付款信息', <ContractPayInfoPanel key="info" detail={data} />],
            ['审批流程', <ApprovalTimeline key="run" detail={data.process} />],
          ]}
        />
      ) : (
        data && <ContractPayInfoPanel detail={data} />
      )}
      {covers}
    </Page>
  )
}

function ContractPayInfoPanel({ detail }: { detail: ContractBalanceDetail }) {
  // The balance may be missing, so its fields are read with optional chaining. The condition row
  // joins terms and termsAmount: terms "A" with 500 reads "A500", "A" without an amount reads "A",
  // and without terms the row says 无 even if an amount is there.
  const { balance, contract, terms, termsAmount } = detail
  return (
    <ScrollView tabIndex={0}>
      <FormRow name="提报时间" value={Tool.getDate(balance?.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      <FormRow name="所属合同" value={contract || '无'} />
      <FormRow name="对应条件" value={terms ? `${terms}${termsAmount ?? ''}` : '无'} />
      <FormRow name="付款金额" value={balance?.amount?.toLocaleString()} />
      <FormRow name="收款方全称" value={balance?.client} />
      <FormRow name="收款方账号" value={Tool.formatBankNo(balance?.payeeAccount)} />
      <FormRow name="开户行" value={balance?.payeeBank} />
      <FormRow name="开户行支行" value={balance?.payeeBranch} />
      <FormRow name="付款摘要" value={balance?.title} />
    </ScrollView>
  )
}
