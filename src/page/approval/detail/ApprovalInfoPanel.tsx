/*
 * Lists the facts of a run as rows, taking the type's caption and the way to its document from
 * `documentKinds`. Contracts get three rows more.
 */
import { ScrollView } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import { documentKinds } from '../documentKinds'

interface ApprovalInfoPanelProps {
  detail: ApprovalProcess
  /**
   * Drops the row "查看详情", for callers that don't want a way on to the document.
   */
  noDetailItem?: boolean
  /**
   * Only what `openDocument` needs, so a caller can pass less than a whole screen.
   */
  screen: Pick<Screen, 'navigation' | 'dispatch' | 'state'>
}

/** What a run tells about itself. */
export function ApprovalInfoPanel({ detail, noDetailItem, screen }: ApprovalInfoPanelProps) {
  const { id, type, name, starter, startTime, refers, objectId, object } = detail
  // Undefined for a type the table doesn't know: the type row then has no value, and pressing
  // "查看详情" does nothing.
  const kind = documentKinds[type]
  // The cast is bound to this one type, because `object` differs by kind: for a business payment
  // `documentKinds` compares it with plain labels.
  const contract = type === Constants.Progress_Contract_New ? (object as ContractNames | null | undefined) : undefined
  return (
    <ScrollView>
      <FormRow name="审批编号" value={id} />
      <FormRow name="审批类型" value={kind?.runType} />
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
      {!noDetailItem && <FormRow name="查看详情" isArrow edit={() => kind?.openDocument?.(objectId, screen, detail)} />}
    </ScrollView>
  )
}

interface ContractNames {
  shortName?: string
  label?: string
  code?: string
}
