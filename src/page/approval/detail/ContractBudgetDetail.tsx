/*
 * Loads one payment condition of a contract by the id in the route and lists it in rows.
 */
import { ScrollView } from 'react-native'
import { LoadedPage } from '@/component/page/LoadedPage'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { sub, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { ApprovalRoutes } from '../routes'

/** A condition of a contract. */
export function ContractBudgetDetail() {
  // No state is kept: the reply lives in `LoadedPage`, which hands it to the function below.
  const [, { params }] = useScreen<object, ApprovalRoutes['ContractBudgetDetail']>({})
  // `plan` may be missing, so each access is guarded. The open amount isn't read from the reply
  // but worked out: 1000 with 400 verified leaves 600.
  return (
    <LoadedPage title="合同预算详情" load={() => Api.contractBudgetDetail(undefined, params.contractBudgetId)}>
      {({ contract, plan }) => (
        <ScrollView>
          <FormRow name="所属合同" value={contract} />
          <FormRow name="收付款条件" value={plan?.title} />
          <FormRow name="收付款条件详情" value={plan?.content} />
          <FormRow name="收付款金额（元）" value={toThousands(plan?.amount)} />
          <FormRow name="待核销金额（元）" value={toThousands(sub(plan?.amount, plan?.verifiedAmount))} />
          <FormRow name="计划收付款时间" value={Tool.getDate(plan?.planDate, 'yyyy-MM-dd')} />
          <FormRow name="备注" value={plan?.remark} />
        </ScrollView>
      )}
    </LoadedPage>
  )
}
