/*
 * Shows one condition of a contract from the route parameters, and loads the payments and
 * collections under it separately. The approval run comes in through the route too and is copied
 * into the screen state, where the action bar reads it. Decisions made here are also dispatched to
 * the store, so the page underneath does not keep an outdated run.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { ApprovalActionBar } from '@/page/approval/ApprovalActionBar'
import { updateApprovalProgress } from '@/page/approval/ApprovalDetailActions'
import { useDecisions } from '@/page/approval/useDecisions'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { PlanBalance } from '@/service/endpoints/contractApi'
import { toThousands } from '@/service/money'
import { Push } from '@/service/push'
import { Tool } from '@/service/Tool'
import { AmountPanel } from './AmountPanel'
import { getContractGainDetail, getContractPayApprovalDetail } from './ContractDetailActions'
import type { ContractRoutes } from './routes'

/** One condition of a contract, and what was paid or collected under it. The contract can be approved here too. */
export function ContractPlanDetail() {
  const [{ records, approvalDetail }, screen] = useScreen(
    ({ approvalDetail }: ContractRoutes['ContractPlanDetail']) => ({ records: [] as PlanBalance[], approvalDetail }),
    (opened) => {
      // The condition itself is already in the parameters, so the page is usable before this
      // answer. A failed request is swallowed and leaves records as the empty list it began with.
      Api.contractPlanBalance(undefined, `${opened.params.planItem.id}/balancev2`).then(
        ({ data }) => {
          if (data) opened.setState({ records: data })
        },
        () => {},
      )
    },
  )
  // The value returned by the listener call serves as the cleanup of the effect, so the
  // subscription lasts as long as this screen object.
  useEffect(() => Push.addApprovalProcessChangeListener(screen), [screen])
  const { planItem, showPlanBalanceDetail } = screen.params
  // A contract without a process has no run. Then the action bar is not drawn and the decided
  // callback dispatches nothing.
  const run = approvalDetail.process
  const { bar, popups } = useDecisions(screen, run, {
    asks: false,
    // The contract's page below shows the run too.
    decided() {
      if (run) void screen.dispatch(updateApprovalProgress({ processType: run.type, objectId: run.objectId }))
    },
  })
  const openRecord = ({ id, type, title }: PlanBalance) => {
    // The record type picks the action that opens it. A type other than GAIN or PAY finds no
    // entry, and the press does nothing.
    const open = { GAIN: getContractGainDetail, PAY: getContractPayApprovalDetail }[type]
    if (open) screen.dispatch(open(id, Constants.Approval_Mine_Apply, title, false, screen))
  }
  return (
    <Page title="合同预算详情">
      <ScrollView style={styles.content}>
        <FormRow name="收付款条件" value={planItem.title} />
        <FormRow name="收付款金额（元）" value={toThousands(planItem.amount)} valueColor={Color.themeColor} />
        <FormRow name="计划收付款时间" value={Tool.getDate(planItem.planDate, 'yyyy-MM-dd')} />
        <WrapFormRow name="收付款条件详情" value={planItem.content} />
        <WrapFormRow name="备注" value={planItem.remark} />
        <AmountPanel title="收付款记录" data={records} itemDetail={showPlanBalanceDetail ? openRecord : undefined} />
      </ScrollView>
      {run && approvalDetail.contract?.status !== Constants.NO_NEED_AUDIT && <ApprovalActionBar {...bar} />}
      {popups}
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
})
