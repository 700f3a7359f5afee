import { useRef } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { passes } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import type { Person, ProcessName } from '@/service/endpoints/approvalApi'
import type { ApprovalPick } from './approvalChoice'
import { ApproverRows } from './ApproverRows'
import { getProgressDetail, getProgressList } from './ProcessSettingActions'
import type { ProcessPick } from './ProcessSettingActions'

/** What the rows keep in the state of their page. */
export type ProcessForm = ProcessPick & { selectedCopy: Person[] }

export const noProcess: ProcessForm = {
  progressItem: null,
  progressDetail: null,
  stepChargeArray: [],
  selectedCopy: [],
}

interface ProcessRowsProps {
  screen: Screen<ProcessForm>
  /** The kind of document: one of the `Progress_` values of `Constants`. */
  type: string
  isRequest?: boolean
}

/** The template of an approval, and who approves at each of its nodes. */
export function ProcessRows({ screen, type, isRequest }: ProcessRowsProps) {
  const { progressItem, progressDetail } = screen.state
  const progressMenu = useRef<BottomListMenuHandle<ProcessName>>(null)
  return (
    <>
      <FormRow
        name="审批流程"
        isRequest={isRequest}
        isArrow
        value={progressItem?.name}
        placeHolder="请选择"
        edit={() => screen.dispatch(getProgressList(type, { progressMenu: progressMenu.current! }))}
      />
      {progressDetail && <ApproverRows screen={screen} isRequest={isRequest} />}
      <BottomListMenu
        ref={progressMenu}
        selectProgress={(template) => screen.dispatch(getProgressDetail(template, screen))}
      />
    </>
  )
}

/** The choice once it is complete; else the user is told what is missing. */
export function completeProcess({ progressDetail, stepChargeArray, selectedCopy }: ProcessForm): ApprovalPick | null {
  const auditors = stepChargeArray.filter((person) => person !== null)
  const complete = passes([
    [!progressDetail, '请选择审批流程'],
    // The starter is the first of all.
    [auditors.length < stepChargeArray.length, `请选择节点${stepChargeArray.indexOf(null) + 2}的审批人`],
  ])
  return complete ? { progress: progressDetail, auditors, copy: selectedCopy } : null
}
