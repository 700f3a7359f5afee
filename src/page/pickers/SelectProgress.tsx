import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { Page } from '@/component/page/Page'
import { WideButton } from '@/component/base/WideButton'
import { ApproverRows } from '@/page/approval/ApproverRows'
import { getProgressDetail, getProgressList } from '@/page/approval/ProcessSettingActions'
import type { ProcessPick } from '@/page/approval/ProcessSettingActions'
import { confirm, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Person, ProcessName } from '@/service/endpoints/approvalApi'
import type { PickerRoutes } from './routes'

type Params = PickerRoutes['SelectProgress']
type State = ProcessPick & { selectedCopy: Person[] }

const start = ({ item }: Params): State => ({
  progressItem: item ?? null,
  progressDetail: null,
  stepChargeArray: [],
  selectedCopy: [],
})

/** Chooses the approval of a document: a template, an approver for each of its nodes, and who receives a copy. */
export function SelectProgress() {
  const [{ progressItem, progressDetail }, screen] = useScreen<
    State,
    Params,
    { progressMenu: BottomListMenuHandle<ProcessName> }
  >(start, ({ params, dispatch, setState }) => {
    if (params.item) dispatch(getProgressDetail(params.item, { setState }))
  })
  const { type, selectCircuit } = screen.params

  const save = () => {
    const { progressDetail, stepChargeArray, selectedCopy } = screen.state
    const approvers = stepChargeArray.filter((person) => person !== null)
    const complete = passes([
      [!progressDetail, '请选择审批流程'],
      [approvers.length < stepChargeArray.length, `请选择节点${stepChargeArray.indexOf(null) + 2}的审批人`],
    ])
    if (!complete || !progressDetail) return
    selectCircuit(progressDetail, approvers, selectedCopy)
    screen.navigation.goBack()
  }
  const leave = () => confirm('所选流程未保存，确定返回吗？', screen.navigation.goBack)
  return (
    <Page
      title="审批流程"
      scrolls
      back={progressDetail ? leave : undefined}
      bottom={<WideButton title="确认" onPress={save} />}
    >
      <FormRow
        name="审批流程"
        isArrow
        value={progressItem?.name}
        placeHolder="请选择"
        edit={() => screen.dispatch(getProgressList(type, screen))}
      />
      {progressDetail && <ApproverRows screen={screen} />}
      <BottomListMenu
        ref={screen.part('progressMenu')}
        selectProgress={(template) => screen.dispatch(getProgressDetail(template, screen))}
      />
    </Page>
  )
}
