/*
 * Lays out the facts of a contract as rows and opens the pages behind them, while the page around
 * it supplies the data, the navigation and the handling of a pressed plan. It tolerates a detail
 * that is incomplete: missing parts become blank rows, empty lists or a toast. The two folding
 * panels report their opening through the same bringEnd callback.
 */
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ContractAuditDetail, ContractPlan } from '@/service/endpoints/contractApi'
import { moneyOrNothing } from '@/service/money'
import { Tool } from '@/service/Tool'
import { AmountPanel } from './AmountPanel'
import { ContractSettlePanel } from './ContractSettlePanel'

interface ContractRowsProps {
  detail: ContractAuditDetail
  /**
   * Navigation is the one thing needed here, so pages with different screen states can pass their
   * screen.
   */
  screen: Pick<Screen, 'navigation'>
  openPlan: (plan: ContractPlan) => void
  /** What the row says that leads to the people who may read it. */
  readers?: string
  /**
   * Called when the budget panel or the settlement panel, which stand near the end of the rows, is
   * unfolded.
   */
  bringEnd: () => void
}

/** A contract on every page that shows one. */
export function ContractRows({ detail, screen, openPlan, readers, bringEnd }: ContractRowsProps) {
  const { contract, plans, settle, process } = detail
  // The empty object keeps the destructuring from throwing when the detail has no contract.
  const { id, label, remark, restricts } = contract ?? {}
  // Decides both the arrow and the press of the summary row, so an arrow never appears on a row
  // that leads nowhere.
  const hasSummary = !Tool.isEmptyString(remark)
  const showReaders = () => {
    // A missing list of readers becomes two empty ones, which RestrictsDetail shows as open to all
    // departments. Entries with a target other than ORG or EMP would not be passed on.
    const whoAre = (target: string) => restricts?.filter((entry) => entry.target === target) ?? []
    screen.navigation.push('RestrictsDetail', { organizationData: whoAre('ORG'), personData: whoAre('EMP') })
  }
  const showProgress = () => {
    const settleProgressList = settle?.settleProgressList
    // A missing settlement, a missing list and an empty list end alike in the toast, so
    // SettleProgressDetail is opened from here with at least one entry.
    if (settleProgressList?.length) screen.navigation.push('SettleProgressDetail', { settleProgressList })
    else Tool.showToast('暂无明细进度')
  }
  return (
    <>
      <FormRow name="合同名称" value={contract?.name} />
      <FormRow name="合同简称" value={contract?.shortName} />
      <FormRow name="合同类型" value={label} />
      <FormRow name="合同编号" value={contract?.code} />

      <FormRow name="甲方单位" value={contract?.partya} marginTop={5} />
      <FormRow name="甲方代表" value={contract?.partyaPrincipal} />
      <FormRow name="乙方单位" value={contract?.partyb} />
      <FormRow name="乙方代表" value={contract?.partybPrincipal} />

      <FormRow
        name="合同金额（元）"
        value={moneyOrNothing(contract?.amount)}
        valueColor={Color.themeColor}
        marginTop={5}
      />
      <FormRow name="签订日期" value={Tool.getDate(contract?.signDate, 'yyyy-MM-dd')} />
      <FormRow name="所属项目" value={contract?.proj} />
      {process && <FormRow name="审批编号" value={process.id} />}
      <FormRow name="录入人" value={contract?.creator} />

      <FormRow
        name="合同概要"
        value={remark}
        numberOfLines={1}
        isArrow={hasSummary}
        edit={hasSummary ? () => screen.navigation.push('ContractRemark', { title: '合同概要', remark }) : undefined}
        marginTop={5}
      />
      <FormRow name="查阅权限" value={readers} isArrow edit={showReaders} marginTop={5} />
      <AmountPanel title="合同预算" data={plans ?? []} itemDetail={openPlan} onExpanded={bringEnd} />
      <ContractSettlePanel title="结算详情" data={settle} settlementStep={showProgress} onExpanded={bringEnd} />
      <FormRow
        name="变更记录"
        isArrow
        edit={() => {
          // Without an id there is no change log to ask for, and the press is ignored.
          if (id) screen.navigation.push('ChangeLogDetail', { contractId: id, labelName: label })
        }}
        marginTop={5}
        style={{ marginBottom: 5 }}
      />
    </>
  )
}
