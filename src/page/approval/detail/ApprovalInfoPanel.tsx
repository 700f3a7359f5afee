import { ScrollView } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Screen } from '@/screen/useScreen'
import { codeText } from '@/service/codeText'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import { openDocumentOf } from '../documentOf'

const kind = codeText({
  [Constants.Progress_Business_Pay]: 'App业务付款审批',
  [Constants.Progress_Purchase_Pay]: '采购支付审批',
  [Constants.Progress_Purchase_Plan]: '采购预算审批',
  [Constants.Progress_Contract_Pay]: '合同支付审批',
  [Constants.Progress_Contract_Plan]: '合同（预算）审批',
  [Constants.Progress_Contract_New]: '合同（预算）审批',
  [Constants.Progress_Receipt]: '发票审批',
  [Constants.Progress_COMMON]: '行政审批',
  [Constants.Progress_STAMP]: '请章审批',
})

interface ApprovalInfoPanelProps {
  detail: ApprovalProcess
  noDetailItem?: boolean
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'state'>
}

/** What a run tells about itself. */
export function ApprovalInfoPanel({ detail, noDetailItem, screen }: ApprovalInfoPanelProps) {
  const { id, type, name, starter, startTime, refers, object } = detail
  const contract = type === Constants.Progress_Contract_New ? (object as ContractNames | null | undefined) : undefined
  return (
    <ScrollView>
      <FormRow name="审批编号" value={id} />
      <FormRow name="审批类型" value={kind(type)} />
      <FormRow name="审批流程" value={name} />
      <FormRow name="申请人" value={starter} />
      <FormRow name="创建时间" value={Tool.getDate(startTime, 'yyyy-MM-dd hh:mm:ss')} />
      <WrapFormRow name="抄送人" value={refers?.map(({ cc }) => cc).join('、')} />
      {contract && (
        <>
          <FormRow name="合同简称" value={contract.shortName} />
          <FormRow name="合同类型" value={contract.label} />
          <FormRow name="合同编号" value={contract.code} />
        </>
      )}
      {!noDetailItem && <FormRow name="查看详情" isArrow edit={() => openDocumentOf(detail, screen)} />}
    </ScrollView>
  )
}

interface ContractNames {
  shortName?: string
  label?: string
  code?: string
}
