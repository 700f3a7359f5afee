import { useRef } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import type { ProcessName } from '@/service/endpoints/approvalApi'
import type { ApprovalPick } from './approvalChoice'
import { getProgressList } from './ProcessSettingActions'

interface ApprovalRowProps {
  screen: Pick<Screen<ApprovalPick>, 'state' | 'setState' | 'dispatch' | 'navigation'>
  /** The kind of document: one of the `Progress_` values of `Constants`. */
  type: string
  /** The template is chosen here already, before the page for its approvers opens. */
  menu?: boolean
  marginTop?: number
}

/** "审批流程" of a form, and all that is behind it. */
export function ApprovalRow({ screen, type, menu, marginTop }: ApprovalRowProps) {
  const progressMenu = useRef<BottomListMenuHandle<ProcessName>>(null)
  const open = (item?: ProcessName) =>
    screen.navigation.navigate('SelectProgress', {
      type,
      item,
      selectCircuit: (progress, auditors, copy) => screen.setState({ progress, auditors, copy }),
    })
  const choose = () => (menu ? screen.dispatch(getProgressList(type, { progressMenu: progressMenu.current! })) : open())
  return (
    <>
      <FormRow
        name="审批流程"
        isRequest
        isArrow
        value={screen.state.progress?.name}
        edit={choose}
        marginTop={marginTop}
      />
      {menu && <BottomListMenu ref={progressMenu} selectProgress={open} />}
    </>
  )
}
